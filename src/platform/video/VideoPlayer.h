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

// Plays a short MP4 video from an http or https address. Pictures for which decoding is too slow are left out.
class VideoPlayer : public Component {
public:
  void Fetch(std::string url);  // begins the download, and forgets the previous video
  void Prepare();  // must follow Fetch; ends with OnPrepared or OnError, and does nothing when called again
  void Stop();     // forgets the video

  // The following functions do nothing until the video is prepared.
  void Play();
  void Pause();
  void Seek(double time);  // times outside of the video are moved into it

  bool IsPrepared() const { return decoder_ != nullptr; }
  bool IsPlaying() const { return isPlaying_; }
  double Time() const { return time_; }  // seconds
  double Length() const { return length_; }
  // The sprite stays the same and always shows the current frame.
  const Sprite::Ref& Picture() const { return picture_; }

  bool HasSound() const { return !samples_.empty(); }
  bool IsMuted() const { return isMuted_; }
  void SetMuted(bool);

  Signal<> OnPrepared;  // the video is paused at its first picture
  Signal<std::string_view /*why*/> OnError;
  Signal<> OnFinished;  // the video is paused at its end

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
