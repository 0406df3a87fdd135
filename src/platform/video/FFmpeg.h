#pragma once
extern "C" {
#include <libavcodec/avcodec.h>
#include <libavformat/avformat.h>
#include <libswresample/swresample.h>
#include <libswscale/swscale.h>
}

namespace Platform {

// Linking FFmpeg's libraries would slow down every start, so they are loaded when the first video needs them.
class FFmpeg {
public:
  // Any thread may call this. The first call takes long. Throws if the libraries aren't installed.
  static const FFmpeg& Get();

private:
  FFmpeg();

  static void* Open(const char* library, int version);
  static void* Find(void* library, const char* function);

  void* util_ = Open("avutil", LIBAVUTIL_VERSION_MAJOR);
  void* codec_ = Open("avcodec", LIBAVCODEC_VERSION_MAJOR);
  void* format_ = Open("avformat", LIBAVFORMAT_VERSION_MAJOR);
  void* scale_ = Open("swscale", LIBSWSCALE_VERSION_MAJOR);
  void* resample_ = Open("swresample", LIBSWRESAMPLE_VERSION_MAJOR);

public:
#define FROM(library, name) decltype(&::name) name = reinterpret_cast<decltype(&::name)>(Find(library, #name))
  FROM(util_, av_frame_alloc);
  FROM(util_, av_frame_free);
  FROM(util_, av_freep);
  FROM(util_, av_log_set_level);
  FROM(util_, av_malloc);

  FROM(codec_, av_packet_alloc);
  FROM(codec_, av_packet_free);
  FROM(codec_, av_packet_unref);
  FROM(codec_, avcodec_alloc_context3);
  FROM(codec_, avcodec_flush_buffers);
  FROM(codec_, avcodec_free_context);
  FROM(codec_, avcodec_open2);
  FROM(codec_, avcodec_parameters_to_context);
  FROM(codec_, avcodec_receive_frame);
  FROM(codec_, avcodec_send_packet);

  FROM(format_, av_find_best_stream);
  FROM(format_, av_find_input_format);
  FROM(format_, av_read_frame);
  FROM(format_, av_seek_frame);
  FROM(format_, avformat_alloc_context);
  FROM(format_, avformat_close_input);
  FROM(format_, avformat_open_input);
  FROM(format_, avio_alloc_context);
  FROM(format_, avio_context_free);

  FROM(scale_, sws_freeContext);
  FROM(scale_, sws_getCachedContext);
  FROM(scale_, sws_scale);

  FROM(resample_, swr_alloc);
  FROM(resample_, swr_convert_frame);
  FROM(resample_, swr_free);
#undef FROM
};

}
