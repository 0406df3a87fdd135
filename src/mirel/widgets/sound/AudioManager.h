/*
 * An audio manager that takes its on/off state from the settings. It keeps a reference to the
 * service provider, which must outlive it.
 */
#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/audio/BaseAudioManager.h"
#include "pelto/boot/IBootable.h"

namespace Mirel::Sound {

class AudioManager : public BaseAudioManager, public IBootable {
public:
  explicit AudioManager(const IServiceProvider& services) : services_(services) {}

  void LoadSettings();
  void SetupTunes(bool audioOn);

protected:
  AudioClip::Ref BlipClip() const override;

private:
  const IServiceProvider& services_;
};

}
