#pragma once
#include <memory>
#include <string_view>

#include "platform/video/FFmpeg.h"

namespace Platform {

struct FFmpegDeleter {
  void operator()(AVCodecContext*) const;
  void operator()(AVFormatContext*) const;
  void operator()(AVFrame*) const;
  void operator()(AVIOContext*) const;
  void operator()(AVPacket*) const;
  void operator()(SwrContext*) const;
  void operator()(SwsContext*) const;
};
template <class T>
using FFmpegOwned = std::unique_ptr<T, FFmpegDeleter>;

// Decodes the pictures or the sound of an MP4 file in memory. It reads no other format, and opens no file or address.
class Mp4Track {
public:
  // The bytes must outlive the track. Throws if they are no MP4 file.
  Mp4Track(std::string_view bytes, AVMediaType);
  Mp4Track(const Mp4Track&) = delete;

  bool Exists() const { return decoder_ != nullptr; }  // if false, the functions below must not be called
  double Length() const;                               // all times here are in seconds
  double TimeOf(const AVFrame&) const;

  FFmpegOwned<AVFrame> NextFrame();  // null at the end, or where the file is broken
  void SeekBefore(double time);      // goes to the last frame at which decoding can begin

private:
  static int Read(void* self, std::uint8_t* buffer, int size);
  static std::int64_t Seek(void* self, std::int64_t offset, int whence);

  void OpenFile();
  void OpenDecoder(AVMediaType);
  bool FeedDecoder();

  const FFmpeg& av_ = FFmpeg::Get();
  std::string_view bytes_;
  std::size_t position_ = 0;
  FFmpegOwned<AVIOContext> input_;
  FFmpegOwned<AVFormatContext> file_;
  FFmpegOwned<AVCodecContext> decoder_;
  const AVStream* stream_ = nullptr;
};

}
