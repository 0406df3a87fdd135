#include "platform/video/FFmpeg.h"

#include <dlfcn.h>

namespace Platform {

FFmpeg::FFmpeg() { av_log_set_level(AV_LOG_QUIET); }

const FFmpeg& FFmpeg::Get() {
  static const FFmpeg loaded;
  return loaded;
}

// The library stays loaded until the program ends.
void* FFmpeg::Open(const char* library, int version) {
  auto file = fmt::format("lib{}.so.{}", library, version);
  if (auto* opened = ::dlopen(file.c_str(), RTLD_LAZY | RTLD_LOCAL)) return opened;
  throw std::runtime_error(fmt::format("{} can't be loaded.", file));
}

void* FFmpeg::Find(void* library, const char* function) {
  if (auto* found = ::dlsym(library, function)) return found;
  throw std::runtime_error(fmt::format("FFmpeg has no function {}.", function));
}

}
