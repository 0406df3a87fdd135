#pragma once
#include <SDL_mixer.h>

#include <future>
#include <map>

#include "platform/device/Alarm.h"
#include "platform/sound/AudioClip.h"

namespace Platform {

class Engine;

// The card is closed after a minute of silence. On a machine without one, sounds are silent but last as long as usual.
class SoundCard {
public:
  SoundCard();
  ~SoundCard();

  int Play(AudioClip::Ref, float volume, bool loop);  // returns the number of the voice
  void SetVolume(int voice, float);
  void Stop(int voice);
  bool Sounds(int voice) const;
  int Heard() const;  // the number of voices that can be heard

private:
  struct Voice {
    AudioClip::Ref Clip;
    float Volume;
    bool Loop;
    double End;  // the engine's real time
    Mix_Chunk Samples{};
    int Channel = -1;  // negative if the voice can't be heard
  };

  void Open();
  void WatchForSilence();
  void Close();
  void Start(Voice&);
  bool IsHeard(const Voice&) const;
  bool IsOver(const Voice&) const;

  Engine& engine_;
  std::map<int, Voice> voices_;
  int lastVoice_ = 0;
  std::future<bool> opening_;
  std::future<void> closing_;
  bool isOpen_ = false;
  std::optional<Alarm> silenceAlarm_;
};

}
