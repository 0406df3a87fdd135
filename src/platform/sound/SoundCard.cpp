/*
 * Keeps voices by the engine's clock and, apart from that, plays them on the mixer, so a voice
 * lasts its time even if nobody hears it. The first Play() opens the device on another thread; a
 * function posted back to the engine then starts the voices that wait. A repeated check closes the
 * device after silence, and the next Play() opens it again.
 */
#include "platform/sound/SoundCard.h"

#include <SDL.h>

#include "platform/frame/Engine.h"
#include "platform/log/Log.h"
#include "platform/time/WallClock.h"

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

void CloseMixer() {
  Mix_CloseAudio();
  SDL_QuitSubSystem(SDL_INIT_AUDIO);
}

Uint8 Loudness(float volume) { return Uint8(std::lround(std::clamp(volume, 0.0f, 1.0f) * MIX_MAX_VOLUME)); }

}

SoundCard::SoundCard() : engine_(Engine::Current()) {}

SoundCard::~SoundCard() {
  // The mixer reads the samples of the voices, so it is closed before they are destroyed.
  if (opening_.valid() && opening_.get()) CloseMixer();
}

int SoundCard::Play(AudioClip::Ref clip, float volume, bool loop) {
  // A voice that is over may still be heard for a moment, and the mixer then reads its Samples, so
  // it must stay in the map.
  std::erase_if(voices_, [this](auto& voice) { return IsOver(voice.second) && !IsHeard(voice.second); });

  // The end is computed before the clip is moved away.
  double end = engine_.Time.RealTime() + clip->Seconds;
  // Entries of a map keep their address, which the mixer and IsHeard() rely on.
  auto& voice = voices_.emplace(++lastVoice_, Voice{std::move(clip), volume, loop, end}).first->second;
  if (isOpen_)
    Start(voice);
  else
    Open();
  return lastVoice_;
}

void SoundCard::SetVolume(int voice, float volume) {
  auto found = voices_.find(voice);
  if (found == voices_.end()) return;
  found->second.Volume = volume;
  if (IsHeard(found->second)) Mix_VolumeChunk(&found->second.Samples, Loudness(volume));
}

void SoundCard::Stop(int voice) {
  // The extracted voice lives until the end of this method, so its samples outlast the halt.
  auto stopped = voices_.extract(voice);
  if (stopped && IsHeard(stopped.mapped())) Mix_HaltChannel(stopped.mapped().Channel);
}

bool SoundCard::Sounds(int voice) const {
  auto found = voices_.find(voice);
  return found != voices_.end() && !IsOver(found->second);
}

int SoundCard::Heard() const {
  return int(std::ranges::count_if(voices_, [this](auto& voice) { return IsHeard(voice.second); }));
}

void SoundCard::Open() {
  // After a failure opening_ stays valid, so the device isn't tried again with each sound.
  if (opening_.valid()) return;
  opening_ = std::async(std::launch::async, [this, closing = std::move(closing_)] {
    // An earlier closing must end first, or it would close the newly opened mixer.
    if (closing.valid()) closing.wait();
    bool open = OpenMixer();
    if (open)
      engine_.Waits.Post([this] {
        isOpen_ = true;
        WatchForSilence();
        for (auto& [number, voice] : voices_)
          if (!IsOver(voice)) Start(voice);
      });
    return open;
  });
}

void SoundCard::WatchForSilence() {
  constexpr int SecondsBetweenChecks = 30;
  // The device closes only if nothing is heard and no voice was begun since the last check. A
  // short sound between two checks thus puts off the closing.
  silenceAlarm_.emplace(WallClock::UtcNow() + TimeSpan::FromSeconds(SecondsBetweenChecks), [this, last = lastVoice_] {
    if (Heard() == 0 && last == lastVoice_)
      Close();
    else
      WatchForSilence();
  });
}

void SoundCard::Close() {
  isOpen_ = false;
  // The channel numbers belong to the mixer that is about to close.
  for (auto& [number, voice] : voices_) voice.Channel = -1;
  opening_ = {};
  closing_ = std::async(std::launch::async, CloseMixer);
}

void SoundCard::Start(Voice& voice) {
  auto* samples = voice.Clip->Samples();
  if (!samples) return;
  // Each voice has its own copy of the chunk, for its own volume and as its mark on the channel.
  // The copy shares the clip's samples, and allocated = 0 says that it doesn't own them.
  voice.Samples = *samples;
  voice.Samples.allocated = 0;
  voice.Samples.volume = Loudness(voice.Volume);
  // Gives -1 if all channels are busy; the voice then stays silent until its end.
  voice.Channel = Mix_PlayChannel(-1, &voice.Samples, voice.Loop ? -1 : 0);
}

bool SoundCard::IsHeard(const Voice& voice) const {
  // The mixer reuses channels, so the number alone doesn't prove that this voice still plays
  // there.
  return voice.Channel >= 0 && Mix_GetChunk(voice.Channel) == &voice.Samples && Mix_Playing(voice.Channel);
}

bool SoundCard::IsOver(const Voice& voice) const { return !voice.Loop && engine_.Time.RealTime() >= voice.End; }

}
