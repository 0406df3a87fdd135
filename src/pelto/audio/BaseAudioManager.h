#pragma once
#include "pelto/app/Providers.h"
#include "platform/sound/AudioSource.h"
#include "platform/time/TimeSpan.h"

namespace Pelto {

// Plays effects, any number at once, and one piece of music that fades over into the next.
class BaseAudioManager : public Component, public IManager {
public:
  void PlaySfx(const AudioClip::Ref& sfx) { PlaySound(*sfxTrack_, sfx); }
  Task<> PlaySfxAndWait(AudioClip::Ref sfx, TimeSpan interval);
  Task<> PlaySfxsInSequence(AudioClip::Ref first, AudioClip::Ref second);  // the second comes in half-way
  Task<> PlayMusic(AudioClip::Ref, float timeToFade = 1);
  Task<> StopMusic();

protected:
  void Created() override;

  virtual AudioClip::Ref BlipClip() const = 0;  // tells that sound is on again

  void UpdateSoundState(bool on);
  void UpdateMusicState(bool on);
  void PlaySound(AudioSource&, const AudioClip::Ref&);
  static Task<> StopTrack(Ref<AudioSource>);  // fades it out; then it can play another clip

  float MusicVolume = 1;

private:
  Task<> FadeIn(Ref<AudioSource>, float seconds);
  static Task<> FadeOut(Ref<AudioSource>, float seconds);

  bool soundOn_ = true, musicOn_ = true;
  Ref<AudioSource> mainMusicTrack_, auxMusicTrack_, sfxTrack_;
};

}
