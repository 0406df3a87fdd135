#pragma once
#include <vector>

#include "platform/object/Component.h"
#include "platform/sound/AudioClip.h"

namespace Platform {

// Plays its clip, and any number of other sounds at the same time. Disabling the component stops all of them.
class AudioSource : public Component {
public:
  AudioClip::Ref Clip;
  bool Loop = false;

  void Play();  // from the start
  void PlayOneShot(AudioClip::Ref);
  void Stop();
  bool IsPlaying() const;  // true while the clip is playing

  float Volume() const { return volume_; }
  void SetVolume(float);
  // Changes the volume evenly in every frame. Ends when the volume is reached or the clip is over.
  Task<> FadeTo(float volume, float seconds);

protected:
  void Disabled() override { Stop(); }

private:
  int Begin(AudioClip::Ref, bool loop);

  float volume_ = 1;
  int clipVoice_ = 0;
  std::vector<int> voices_;
};

}
