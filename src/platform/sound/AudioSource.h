#pragma once
#include <vector>

#include "platform/object/Component.h"
#include "platform/sound/AudioClip.h"

namespace Platform {

// Plays its clip, and any number of other sounds over it. All fall silent with it.
class AudioSource : public Component {
public:
  AudioClip::Ref Clip;
  bool Loop = false;

  void Play();  // from the start
  void PlayOneShot(AudioClip::Ref);
  void Stop();
  bool IsPlaying() const;  // its clip

  float Volume() const { return volume_; }
  void SetVolume(float);
  // Evenly, a step each frame. Ends when it is there or the clip is over.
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
