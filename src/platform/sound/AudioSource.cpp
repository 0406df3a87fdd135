#include "platform/sound/AudioSource.h"

#include "platform/frame/Engine.h"
#include "platform/frame/Wait.h"
#include "platform/sound/SoundCard.h"

namespace Platform {

namespace {

SoundCard& Card() { return Engine::Current().Only<SoundCard>(); }

}

void AudioSource::Play() {
  if (!Clip) return;
  Card().Stop(Main);
  Main = Begin(Clip, Loop);
}

void AudioSource::PlayOneShot(AudioClip::Ref clip) {
  if (clip) Begin(std::move(clip), false);
}

int AudioSource::Begin(AudioClip::Ref clip, bool loop) {
  std::erase_if(Voices, [](int voice) { return !Card().Sounds(voice); });
  return Voices.emplace_back(Card().Play(std::move(clip), Loudness, loop));
}

void AudioSource::Stop() {
  for (int voice : std::exchange(Voices, {})) Card().Stop(voice);
}

bool AudioSource::IsPlaying() const { return Main && Card().Sounds(Main); }

void AudioSource::SetVolume(float volume) {
  Loudness = std::clamp(volume, 0.0f, 1.0f);
  for (int voice : Voices) Card().SetVolume(voice, Loudness);
}

Task<> AudioSource::FadeTo(float volume, float seconds) {
  float target = std::clamp(volume, 0.0f, 1.0f), change = target - Loudness;
  while (!Gone() && IsPlaying() && Loudness != target) {
    float step = seconds > 0 ? change * Engine::Current().Time.Delta() / seconds : change;
    SetVolume(change > 0 ? std::min(Loudness + step, target) : std::max(Loudness + step, target));
    if (Loudness != target) co_await NextFrame();
  }
}

}
