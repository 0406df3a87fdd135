#include "pelto/audio/BaseAudioManager.h"

#include "platform/frame/Wait.h"
#include "platform/object/Node.h"

namespace Pelto {

void BaseAudioManager::Created() {
  Owner().Name = "AudioManager";
  for (auto* track : {&MainMusicTrack, &AuxMusicTrack, &SfxTrack}) *track = Owner().Add<AudioSource>();
  MainMusicTrack->Loop = AuxMusicTrack->Loop = true;
}

void BaseAudioManager::PlaySound(AudioSource& source, const AudioClip::Ref& sound) {
  if (!sound) throw std::invalid_argument("AudioClip can't be null!");
  if (SoundOn) source.PlayOneShot(sound);
}

Task<> BaseAudioManager::PlaySfxAndWait(AudioClip::Ref sfx, TimeSpan interval) {
  PlaySfx(sfx);
  co_await RealSeconds(interval.TotalSeconds());
}

Task<> BaseAudioManager::PlaySfxsInSequence(AudioClip::Ref first, AudioClip::Ref second) {
  co_await PlaySfxAndWait(first, TimeSpan::FromSeconds(first->Seconds / 2));
  PlaySfx(second);
}

void BaseAudioManager::UpdateSoundState(bool on) {
  if (std::exchange(SoundOn, on) == on) return;
  if (on)
    PlaySfx(BlipClip());
  else
    SfxTrack->Stop();
}

void BaseAudioManager::UpdateMusicState(bool on) {
  if (std::exchange(MusicOn, on) == on) return;
  if (!on) {
    AuxMusicTrack->Stop();
    MainMusicTrack->Stop();
  } else if (MainMusicTrack->Clip) {
    MainMusicTrack->SetVolume(MusicVolume);
    MainMusicTrack->Play();
  }
}

Task<> BaseAudioManager::PlayMusic(AudioClip::Ref music, float timeToFade) {
  bool plays = MainMusicTrack->IsPlaying();
  if (MusicOn && plays && MainMusicTrack->Clip == music) co_return;
  if (!MusicOn || !plays) {
    MainMusicTrack->Clip = music;  // heard when music is on again
    if (MusicOn) co_await FadeIn(MainMusicTrack, timeToFade);
    co_return;
  }
  std::swap(MainMusicTrack, AuxMusicTrack);
  MainMusicTrack->Clip = music;
  co_await WhenAll({FadeIn(MainMusicTrack, 1), FadeOut(AuxMusicTrack, 1)});
}

Task<> BaseAudioManager::StopMusic() {
  AuxMusicTrack->Stop();
  co_await FadeOut(MainMusicTrack, 1);
}

Task<> BaseAudioManager::StopTrack(Ref<AudioSource> track) {
  co_await FadeOut(track, 1);
  track->SetVolume(1);
}

Task<> BaseAudioManager::FadeIn(Ref<AudioSource> track, float seconds) {
  track->SetVolume(0);
  track->Play();
  return track->FadeTo(MusicVolume, seconds);
}

Task<> BaseAudioManager::FadeOut(Ref<AudioSource> track, float seconds) {
  co_await track->FadeTo(0, seconds);
  track->Stop();
}

}
