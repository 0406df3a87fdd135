#pragma once
#include <optional>
#include <string>

#include "platform/draw/Sprite.h"
#include "platform/net/HttpRequest.h"
#include "platform/object/Component.h"
#include "platform/object/Signal.h"

namespace Platform {

class AudioSource;
class VideoDecoder;

// Plays a short MP4 video from an http or https address. All decoding happens on other threads; where it can't keep
// up, pictures are left out.
class VideoPlayer : public Component {
public:
  void Fetch(std::string url);  // forgets the video before, and begins the download
  void Prepare();               // after Fetch; ends in OnPrepared or OnError. Later calls do nothing.
  void Stop();                  // forgets the video

  // The following do nothing until it is prepared.
  void Play();
  void Pause();
  void Seek(double time);  // is kept within the video

  bool IsPrepared() const { return decoder_ != nullptr; }
  bool IsPlaying() const { return isPlaying_; }
  double Time() const { return time_; }  // seconds
  double Length() const { return length_; }
  const Sprite::Ref& Picture() const { return picture_; }  // the same sprite throughout; it shows the current frame

  bool HasSound() const { return !samples_.empty(); }
  bool IsMuted() const { return isMuted_; }
  void SetMuted(bool);

  Signal<> OnPrepared;  // paused, on the first picture
  Signal<std::string_view /*why*/> OnError;
  Signal<> OnFinished;  // paused, at the end

protected:
  void EachFrame() override;
  void Disabled() override { Pause(); }

private:
  class FrameArt;

  Task<> Open();
  void ShowCurrentTime();
  Task<> CatchUp();
  void PlaySound();
  void Fail(std::string_view why);

  std::optional<Task<FinishedHttpRequest>> download_;
  std::optional<Task<>> opening_, catchingUp_;
  std::shared_ptr<VideoDecoder> decoder_;
  std::shared_ptr<FrameArt> art_;
  Sprite::Ref picture_;
  std::string samples_;
  Ref<AudioSource> speaker_;
  double time_ = 0, length_ = 0;
  bool isPlaying_ = false, isMuted_ = false;
};

}
