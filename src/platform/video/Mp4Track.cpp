#include "platform/video/Mp4Track.h"

namespace Platform {

void FFmpegDeleter::operator()(AVCodecContext* decoder) const { FFmpeg::Get().avcodec_free_context(&decoder); }
void FFmpegDeleter::operator()(AVFormatContext* file) const { FFmpeg::Get().avformat_close_input(&file); }
void FFmpegDeleter::operator()(AVFrame* frame) const { FFmpeg::Get().av_frame_free(&frame); }
void FFmpegDeleter::operator()(AVPacket* packet) const { FFmpeg::Get().av_packet_free(&packet); }
void FFmpegDeleter::operator()(SwrContext* resampler) const { FFmpeg::Get().swr_free(&resampler); }
void FFmpegDeleter::operator()(SwsContext* converter) const { FFmpeg::Get().sws_freeContext(converter); }

void FFmpegDeleter::operator()(AVIOContext* input) const {
  FFmpeg::Get().av_freep(static_cast<void*>(&input->buffer));
  FFmpeg::Get().avio_context_free(&input);
}

Mp4Track::Mp4Track(std::string_view bytes, AVMediaType type) : bytes_(bytes) {
  OpenFile();
  OpenDecoder(type);
}

void Mp4Track::OpenFile() {
  constexpr int BufferSize = 16 << 10;
  auto* buffer = static_cast<std::uint8_t*>(av_.av_malloc(BufferSize));
  input_.reset(av_.avio_alloc_context(buffer, BufferSize, /*write_flag=*/0, this, Read, nullptr, Seek));

  auto* file = av_.avformat_alloc_context();
  file->pb = input_.get();
  // This function frees `file` if it fails.
  if (av_.avformat_open_input(&file, "", av_.av_find_input_format("mp4"), nullptr) < 0)
    throw std::runtime_error("It is no MP4 file.");
  file_.reset(file);
}

void Mp4Track::OpenDecoder(AVMediaType type) {
  constexpr int MostPixels = 3840 * 2160;
  const AVCodec* codec = nullptr;
  int index = av_.av_find_best_stream(file_.get(), type, /*wanted=*/-1, /*related=*/-1, &codec, /*flags=*/0);
  if (index < 0) return;

  stream_ = file_->streams[index];
  FFmpegOwned<AVCodecContext> decoder(av_.avcodec_alloc_context3(codec));
  if (av_.avcodec_parameters_to_context(decoder.get(), stream_->codecpar) < 0) return;
  decoder->max_pixels = MostPixels;
  decoder->pkt_timebase = stream_->time_base;
  if (av_.avcodec_open2(decoder.get(), codec, nullptr) == 0) decoder_ = std::move(decoder);
}

double Mp4Track::Length() const { return double(stream_->duration) * av_q2d(stream_->time_base); }

double Mp4Track::TimeOf(const AVFrame& frame) const {
  return double(frame.best_effort_timestamp) * av_q2d(stream_->time_base);
}

FFmpegOwned<AVFrame> Mp4Track::NextFrame() {
  FFmpegOwned<AVFrame> frame(av_.av_frame_alloc());
  while (true) {
    int result = av_.avcodec_receive_frame(decoder_.get(), frame.get());
    if (result == 0) return frame;
    if (result != AVERROR(EAGAIN) || !FeedDecoder()) return nullptr;
  }
}

// After the last packet this sends null, so that the decoder returns the frames that it has held back.
bool Mp4Track::FeedDecoder() {
  FFmpegOwned<AVPacket> packet(av_.av_packet_alloc());
  while (av_.av_read_frame(file_.get(), packet.get()) == 0) {
    if (packet->stream_index == stream_->index) return av_.avcodec_send_packet(decoder_.get(), packet.get()) == 0;
    av_.av_packet_unref(packet.get());
  }
  return av_.avcodec_send_packet(decoder_.get(), nullptr) == 0;
}

void Mp4Track::SeekBefore(double time) {
  av_.av_seek_frame(file_.get(), stream_->index, std::llround(time / av_q2d(stream_->time_base)), AVSEEK_FLAG_BACKWARD);
  av_.avcodec_flush_buffers(decoder_.get());
}

int Mp4Track::Read(void* self, std::uint8_t* buffer, int size) {
  auto& track = *static_cast<Mp4Track*>(self);
  auto count = track.bytes_.copy(reinterpret_cast<char*>(buffer), std::size_t(size), track.position_);
  track.position_ += count;
  return count > 0 ? int(count) : AVERROR_EOF;
}

std::int64_t Mp4Track::Seek(void* self, std::int64_t offset, int whence) {
  auto& track = *static_cast<Mp4Track*>(self);
  if (whence == AVSEEK_SIZE) return std::ssize(track.bytes_);
  if (whence != SEEK_SET || offset < 0 || offset > std::ssize(track.bytes_)) return AVERROR(EINVAL);
  track.position_ = std::size_t(offset);
  return offset;
}

}
