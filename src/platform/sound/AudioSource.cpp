/*
 * Keeps the numbers of the voices it has begun on the sound card, so that stopping and volume
 * reach all of them. The clip's own voice is also kept apart, because only that one is restarted
 * by Play() and watched by IsPlaying().
 */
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
  // Before the first Play() the number is 0, which no voice has, so nothing is stopped.
  Card().Stop(clipVoice_);
  clipVoice_ = Begin(Clip, Loop);
}

void AudioSource::PlayOneShot(AudioClip::Ref clip) {
  if (clip) Begin(std::move(clip), false);
}

int AudioSource::Begin(AudioClip::Ref clip, bool loop) {
  // Forgets finished voices, or the list would grow with each sound.
  std::erase_if(voices_, [](int voice) { return !Card().Sounds(voice); });
  return voices_.emplace_back(Card().Play(std::move(clip), volume_, loop));
}

void AudioSource::Stop() {
  for (int voice : std::exchange(voices_, {})) Card().Stop(voice);
}

bool AudioSource::IsPlaying() const { return clipVoice_ && Card().Sounds(clipVoice_); }

void AudioSource::SetVolume(float volume) {
  volume_ = std::clamp(volume, 0.0f, 1.0f);
  for (int voice : voices_) Card().SetVolume(voice, volume_);
}

Task<> AudioSource::FadeTo(float volume, float seconds) {
  float target = std::clamp(volume, 0.0f, 1.0f), change = target - volume_;
  while (!Gone() && IsPlaying() && volume_ != target) {
    // From 1 to 0 in 2 seconds, a frame of 0.1 seconds changes the volume by -0.05. The limits
    // below make it meet the target exactly, which ends the loop.
    float step = seconds > 0 ? change * Engine::Current().Time.Delta() / seconds : change;
    SetVolume(change > 0 ? std::min(volume_ + step, target) : std::max(volume_ + step, target));
    if (volume_ != target) co_await NextFrame();
  }
}

}
