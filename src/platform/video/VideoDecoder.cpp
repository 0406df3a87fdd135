#include "platform/video/VideoDecoder.h"

namespace Platform {

VideoDecoder::VideoDecoder(std::string mp4) : mp4_(std::move(mp4)), pictures_(mp4_, AVMEDIA_TYPE_VIDEO) {
  if (pictures_.Exists() && Length() > 0) current_ = pictures_.NextFrame();
  if (!current_) throw std::runtime_error("It has no pictures.");
  next_ = pictures_.NextFrame();
}

std::optional<Pixels> VideoDecoder::PictureAt(double time) {
  constexpr double WorthAJump = 2;  // seconds; a longer way forward is faster with a jump
  bool isFarAhead = next_ && time > pictures_.TimeOf(*next_) + WorthAJump;
  if (isFarAhead || time < pictures_.TimeOf(*current_)) JumpTo(time);
  while (next_ && pictures_.TimeOf(*next_) <= time) current_ = std::exchange(next_, pictures_.NextFrame());

  double due = pictures_.TimeOf(*current_);
  if (std::exchange(givenTime_, due) == due) return {};
  return ToPixels(*current_);
}

void VideoDecoder::JumpTo(double time) {
  pictures_.SeekBefore(time);
  if (auto first = pictures_.NextFrame()) current_ = std::move(first);
  next_ = pictures_.NextFrame();
}

Pixels VideoDecoder::ToPixels(const AVFrame& frame) {
  auto& av = FFmpeg::Get();
  int width = frame.width, height = frame.height;
  converter_.reset(av.sws_getCachedContext(converter_.release(), width, height, AVPixelFormat(frame.format), width,
                                           height, AV_PIX_FMT_RGBA, SWS_BILINEAR | SWS_ACCURATE_RND, nullptr, nullptr,
                                           nullptr));
  if (!converter_) throw std::runtime_error("Its pictures can't be converted.");

  // The converter writes whole blocks of pixels, so its rows must be a little longer than the picture is wide.
  constexpr int Block = 32;
  Pixels padded((width / Block + 1) * Block, height);
  std::uint8_t* planes[4] = {padded.Data.front().data()};
  int strides[4] = {padded.Width * int(sizeof(Pixels::Pixel))};
  av.sws_scale(converter_.get(), frame.data, frame.linesize, 0, height, planes, strides);

  Pixels bottomUp(width, height);
  for (int y = 0; y < height; y++) std::copy_n(&padded.At(0, y), width, &bottomUp.At(0, height - 1 - y));
  return bottomUp;
}

std::string VideoDecoder::DecodeSound() const {
  constexpr std::size_t MostBytes = std::size_t(5 * 60) * SampleRate * SampleBytes;
  Mp4Track sound(mp4_, AVMEDIA_TYPE_AUDIO);
  if (!sound.Exists()) return {};

  auto& av = FFmpeg::Get();
  FFmpegOwned<SwrContext> resampler(av.swr_alloc());
  std::string samples;
  for (auto frame = sound.NextFrame(); frame && samples.size() < MostBytes; frame = sound.NextFrame()) {
    FFmpegOwned<AVFrame> converted(av.av_frame_alloc());
    converted->format = AV_SAMPLE_FMT_S16;
    converted->sample_rate = SampleRate;
    converted->ch_layout = AV_CHANNEL_LAYOUT_STEREO;
    if (av.swr_convert_frame(resampler.get(), converted.get(), frame.get()) < 0) break;
    samples.append(reinterpret_cast<const char*>(converted->data[0]), std::size_t(converted->nb_samples) * SampleBytes);
  }
  return samples;
}

}
