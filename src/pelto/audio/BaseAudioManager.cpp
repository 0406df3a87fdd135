#include "pelto/audio/BaseAudioManager.h"

#include "platform/frame/Wait.h"
#include "platform/object/Node.h"

namespace Pelto {

void BaseAudioManager::Created() {
  Owner().Name = "AudioManager";
  for (auto* track : {&mainMusicTrack_, &auxMusicTrack_, &sfxTrack_}) *track = Owner().Add<AudioSource>();
  mainMusicTrack_->Loop = auxMusicTrack_->Loop = true;
}

void BaseAudioManager::PlaySound(AudioSource& source, const AudioClip::Ref& sound) {
  if (!sound) throw std::invalid_argument("AudioClip can't be null!");
  if (soundOn_) source.PlayOneShot(sound);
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
  if (std::exchange(soundOn_, on) == on) return;
  if (on)
    PlaySfx(BlipClip());
  else
    sfxTrack_->Stop();
}

void BaseAudioManager::UpdateMusicState(bool on) {
  if (std::exchange(musicOn_, on) == on) return;
  if (!on) {
    auxMusicTrack_->Stop();
    mainMusicTrack_->Stop();
  } else if (mainMusicTrack_->Clip) {
    mainMusicTrack_->SetVolume(MusicVolume);
    mainMusicTrack_->Play();
  }
}

Task<> BaseAudioManager::PlayMusic(AudioClip::Ref music, float timeToFade) {
  bool plays = mainMusicTrack_->IsPlaying();
  if (musicOn_ && plays && mainMusicTrack_->Clip == music) co_return;
  if (!musicOn_ || !plays) {
    mainMusicTrack_->Clip = music;  // is played when music is switched on again
    if (musicOn_) co_await FadeIn(mainMusicTrack_, timeToFade);
    co_return;
  }
  std::swap(mainMusicTrack_, auxMusicTrack_);
  mainMusicTrack_->Clip = music;
  co_await WhenAll({FadeIn(mainMusicTrack_, 1), FadeOut(auxMusicTrack_, 1)});
}

Task<> BaseAudioManager::StopMusic() {
  auxMusicTrack_->Stop();
  co_await FadeOut(mainMusicTrack_, 1);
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
