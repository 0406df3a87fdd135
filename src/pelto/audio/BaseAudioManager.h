#pragma once
#include "pelto/app/Providers.h"
#include "platform/sound/AudioSource.h"
#include "platform/time/TimeSpan.h"

namespace Pelto {

// Plays any number of sound effects at once, and one piece of music. A new piece fades in while the old one fades out.
class BaseAudioManager : public Component, public IManager {
public:
  void PlaySfx(const AudioClip::Ref& sfx) { PlaySound(*sfxTrack_, sfx); }
  Task<> PlaySfxAndWait(AudioClip::Ref sfx, TimeSpan interval);
  // The second sound starts halfway through the first.
  Task<> PlaySfxsInSequence(AudioClip::Ref first, AudioClip::Ref second);
  Task<> PlayMusic(AudioClip::Ref, float timeToFade = 1);
  Task<> StopMusic();

protected:
  void Created() override;

  virtual AudioClip::Ref BlipClip() const = 0;  // played when sound is switched on

  void UpdateSoundState(bool on);
  void UpdateMusicState(bool on);
  void PlaySound(AudioSource&, const AudioClip::Ref&);
  static Task<> StopTrack(Ref<AudioSource>);  // fades the track out, so that it can play another clip

  float MusicVolume = 1;

private:
  Task<> FadeIn(Ref<AudioSource>, float seconds);
  static Task<> FadeOut(Ref<AudioSource>, float seconds);

  bool soundOn_ = true, musicOn_ = true;
  Ref<AudioSource> mainMusicTrack_, auxMusicTrack_, sfxTrack_;
};

}
