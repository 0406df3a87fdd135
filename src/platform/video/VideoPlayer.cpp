/*
 * Downloads an MP4, decodes it in the background and plays it as a sprite with sound. Fetch starts
 * the download; Prepare runs Open, which fills decoder_, samples_ and the sprite and then emits
 * OnPrepared. While the video plays, EachFrame advances time_ and CatchUp brings the picture after
 * it. The sound doesn't follow time_: PlaySound starts it at the matching sample when playing
 * begins, after a seek and when muting changes. A non-null decoder_ is what counts as prepared, so
 * Stop and Fail both drop it.
 */
#include "platform/video/VideoPlayer.h"

#include "platform/draw/gpu/Artwork.h"
#include "platform/frame/Engine.h"
#include "platform/frame/Wait.h"
#include "platform/object/Node.h"
#include "platform/sound/AudioSource.h"
#include "platform/video/VideoDecoder.h"

namespace Platform {

namespace {

struct OpenedVideo {
  std::shared_ptr<VideoDecoder> Decoder;
  Pixels FirstPicture;
  std::string Samples;
};

OpenedVideo OpenVideo(std::string mp4) {
  auto decoder = std::make_shared<VideoDecoder>(std::move(mp4));
  // Braces evaluate from left to right, so the picture is decoded before the sound. value() finds
  // a picture because a new decoder hasn't returned one before.
  return {decoder, decoder->PictureAt(0).value(), decoder->DecodeSound()};
}

Task<FinishedHttpRequest> Download(std::string url) {
  if (!url.starts_with("http://") && !url.starts_with("https://"))
    return Ready(FinishedHttpRequest{.Error = "The address is neither http nor https."});

  auto patience = TimeSpan::FromSeconds(20);
  return Send(
      {.Url = std::move(url), .FirstByteTimeout = patience, .BetweenBytesTimeout = patience, .MostBytes = 64 << 20});
}

std::string WaveFileOf(std::string_view samples) {
  std::string file;
  auto append = [&](auto number) { file.append(reinterpret_cast<const char*>(&number), sizeof number); };
  file += "RIFF";
  // Counts all bytes after this number: 4 for "WAVE", 24 for the format chunk and 8 for the head
  // of the data chunk make 36.
  append(std::uint32_t(36 + samples.size()));
  file += "WAVEfmt ";
  append(std::uint32_t(16));  // the size of this chunk
  append(std::uint16_t(1));   // not compressed
  append(std::uint16_t(2));   // channels
  append(std::uint32_t(VideoDecoder::SampleRate));
  append(std::uint32_t(VideoDecoder::SampleRate * VideoDecoder::SampleBytes));
  append(std::uint16_t(VideoDecoder::SampleBytes));
  append(std::uint16_t(16));  // bits for each channel
  file += "data";
  append(std::uint32_t(samples.size()));
  file += samples;
  return file;
}

}

// One texture is used for all frames. A frame is copied to the graphics card only if it is drawn.
class VideoPlayer::FrameArt : public Artwork {
public:
  // Replaces a frame that still waits, so one that was never drawn costs no copy to the graphics
  // card.
  void Set(Pixels frame) {
    waiting_ = std::move(frame);
    Stage::Redraw();
  }

  Patch Show(Atlas&, Vec2) override {
    // Taking the frame out lets later redraws reuse the texture unchanged. The first Show needs a
    // frame from Set, or texture_ would be null below; Open sees to that.
    if (auto frame = std::exchange(waiting_, std::nullopt)) {
      bool fits = texture_ && texture_->Width == frame->Width && texture_->Height == frame->Height;
      if (!fits) texture_ = std::make_shared<Texture>(frame->Width, frame->Height);
      texture_->Write(*frame);
    }
    return {.Sheet = texture_, .Area = {0, 0, float(texture_->Width), float(texture_->Height)}};
  }

private:
  std::optional<Pixels> waiting_;
  std::shared_ptr<Texture> texture_;
};

void VideoPlayer::Fetch(std::string url) {
  Stop();
  download_ = Download(std::move(url));
}

void VideoPlayer::Prepare() {
  if (!download_ || opening_) return;
  // Kept in a member before it runs, so that Stop can end it. It stays set after a failure too:
  // another try needs Fetch first.
  opening_ = Open();
  Run(*opening_);
}

Task<> VideoPlayer::Open() {
  auto answer = co_await *download_;
  co_await NextFrame();  // so that Prepare itself calls no listener
  if (!answer.Data) co_return Fail(answer.Error);

  OpenedVideo video;
  try {
    video = co_await InBackground([mp4 = std::move(*answer.Data)]() mutable { return OpenVideo(std::move(mp4)); });
  } catch (const std::runtime_error& error) { co_return Fail(error.what()); }

  Vec2 size{float(video.FirstPicture.Width), float(video.FirstPicture.Height)};
  art_ = std::make_shared<FrameArt>();
  art_->Set(std::move(video.FirstPicture));
  picture_ = std::make_shared<Sprite>("Video", size, art_);
  samples_ = std::move(video.Samples);
  decoder_ = video.Decoder;
  length_ = decoder_->Length();
  OnPrepared.Emit();
}

void VideoPlayer::Fail(std::string_view why) {
  Pause();
  decoder_.reset();
  OnError.Emit(why);
}

void VideoPlayer::Stop() {
  Pause();
  // The tasks end before the download, decoder and samples that they use are dropped.
  if (auto routine = std::exchange(opening_, std::nullopt)) routine->Stop();
  if (auto routine = std::exchange(catchingUp_, std::nullopt)) routine->Stop();
  download_.reset();
  decoder_.reset();
  samples_.clear();
  time_ = length_ = 0;
}

void VideoPlayer::Play() {
  if (!IsPrepared() || isPlaying_) return;
  isPlaying_ = true;
  WantFrames(true);
  PlaySound();
}

void VideoPlayer::Pause() {
  isPlaying_ = false;
  if (speaker_) speaker_->Stop();
}

void VideoPlayer::Seek(double time) {
  if (!IsPrepared()) return;
  time_ = std::clamp(time, 0.0, length_);
  ShowCurrentTime();
  if (isPlaying_) PlaySound();
}

void VideoPlayer::EachFrame() {
  if (!isPlaying_) return WantFrames(false);

  time_ = std::min(time_ + Engine::Current().Time.RealDelta(), length_);
  ShowCurrentTime();
  // time_ stays at the end, so a listener that wants a repeat must call Seek before Play.
  if (time_ < length_ || !isPlaying_) return;
  Pause();
  OnFinished.Emit();
}

void VideoPlayer::ShowCurrentTime() {
  // A CatchUp under way reads time_ again after each picture, so this request isn't lost.
  if (catchingUp_ && !catchingUp_->Done()) return;
  catchingUp_ = CatchUp();
  Run(*catchingUp_);
}

// Only one CatchUp runs at a time, because the decoder allows one user.
Task<> VideoPlayer::CatchUp() {
  // No time is -1, so at least one picture is asked for. If time_ moves from 2.0 to 2.1 during
  // decoding, another round shows 2.1, and the times between are skipped.
  for (double shown = -1; shown != time_;) {
    shown = time_;
    std::optional<Pixels> frame;
    try {
      // The lambda's own pointer keeps the decoder alive if Stop drops decoder_ meanwhile.
      frame = co_await InBackground([decoder = decoder_, shown] { return decoder->PictureAt(shown); });
    } catch (const std::runtime_error& error) { co_return Fail(error.what()); }
    if (frame) art_->Set(std::move(*frame));
  }
}

void VideoPlayer::SetMuted(bool muted) {
  isMuted_ = muted;
  if (isPlaying_) PlaySound();
}

void VideoPlayer::PlaySound() {
  if (!speaker_) speaker_ = Owner().Add<AudioSource>();
  speaker_->Stop();

  // Cuts to a whole sample before multiplying, or the channels could be swapped or torn: 1.5
  // seconds give sample 66150 and byte 264600. The check below also covers sound that is missing
  // or shorter than the video.
  auto start = std::size_t(time_ * VideoDecoder::SampleRate) * VideoDecoder::SampleBytes;
  if (isMuted_ || start >= samples_.size()) return;
  speaker_->Clip = AudioClip::FromBytes(WaveFileOf(std::string_view(samples_).substr(start)), "Video");
  speaker_->Play();
}

}
