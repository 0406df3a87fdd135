/*
 * Applies a single audio setting to both music and sounds, and supplies the blip clip that the
 * base class asks for.
 */
#include "mirel/widgets/sound/AudioManager.h"

#include "mirel/services/settings/SettingsService.h"
#include "platform/assets/Assets.h"

namespace Mirel::Sound {

void AudioManager::LoadSettings() { SetupTunes(services_.GetService<Settings::SettingsService>().AudioOn()); }

void AudioManager::SetupTunes(bool audioOn) {
  UpdateMusicState(audioOn);
  UpdateSoundState(audioOn);
}

AudioClip::Ref AudioManager::BlipClip() const { return Assets::Current().Get<AudioClip>("sounds/blip.ogg"); }

}
