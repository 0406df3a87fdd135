#include "platform/sound/SoundCard.h"

#include <SDL.h>

#include "platform/frame/Engine.h"
#include "platform/log/Log.h"

namespace Platform {

namespace {

constexpr int AtOnce = 32;

bool OpenMixer() {
  if (Mix_OpenAudioDevice(44100, MIX_DEFAULT_FORMAT, 2, 1024, nullptr, 0) == 0) {
    Mix_AllocateChannels(AtOnce);
    return true;
  }
  Log::Info("There is no sound: {}", Mix_GetError());
  return false;
}

Uint8 Loudness(float volume) { return Uint8(std::lround(std::clamp(volume, 0.0f, 1.0f) * MIX_MAX_VOLUME)); }

}

SoundCard::SoundCard() : Runs(Engine::Current()) {}

SoundCard::~SoundCard() {
  if (!Opening.valid() || !Opening.get()) return;
  Mix_CloseAudio();  // before the voices go that it reads from
  SDL_QuitSubSystem(SDL_INIT_AUDIO);
}

int SoundCard::Play(AudioClip::Ref clip, float volume, bool loop) {
  std::erase_if(Voices, [this](auto& voice) { return IsOver(voice.second) && !IsHeard(voice.second); });

  double end = Runs.Time.RealTime() + clip->Seconds;
  auto& voice = Voices.emplace(++LastVoice, Voice{std::move(clip), volume, loop, end}).first->second;
  if (IsOpen)
    Start(voice);
  else
    Open();
  return LastVoice;
}

void SoundCard::SetVolume(int voice, float volume) {
  auto found = Voices.find(voice);
  if (found == Voices.end()) return;
  found->second.Volume = volume;
  if (IsHeard(found->second)) Mix_VolumeChunk(&found->second.Samples, Loudness(volume));
}

void SoundCard::Stop(int voice) {
  auto stopped = Voices.extract(voice);
  if (stopped && IsHeard(stopped.mapped())) Mix_HaltChannel(stopped.mapped().Channel);
}

bool SoundCard::Sounds(int voice) const {
  auto found = Voices.find(voice);
  return found != Voices.end() && !IsOver(found->second);
}

int SoundCard::Heard() const {
  return int(std::ranges::count_if(Voices, [this](auto& voice) { return IsHeard(voice.second); }));
}

void SoundCard::Open() {
  if (Opening.valid()) return;
  Opening = std::async(std::launch::async, [this] {
    bool open = OpenMixer();
    if (open)
      Runs.Waits.Post([this] {
        IsOpen = true;
        for (auto& [number, voice] : Voices)
          if (!IsOver(voice)) Start(voice);
      });
    return open;
  });
}

void SoundCard::Start(Voice& voice) {
  auto* samples = voice.Clip->Samples();
  if (!samples) return;
  voice.Samples = *samples;
  voice.Samples.allocated = 0;
  voice.Samples.volume = Loudness(voice.Volume);
  voice.Channel = Mix_PlayChannel(-1, &voice.Samples, voice.Loop ? -1 : 0);
}

bool SoundCard::IsHeard(const Voice& voice) const {
  return voice.Channel >= 0 && Mix_GetChunk(voice.Channel) == &voice.Samples && Mix_Playing(voice.Channel);
}

bool SoundCard::IsOver(const Voice& voice) const { return !voice.Loop && Runs.Time.RealTime() >= voice.End; }

}
