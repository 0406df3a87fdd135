#pragma once
#include <sys/resource.h>

#include <csignal>

namespace Platform {

// While it lives, this program can't write to any file, as if the disk were full. New files stay empty.
class FullDisk {
public:
  FullDisk() {
    signal_ = std::signal(SIGXFSZ, SIG_IGN);
    getrlimit(RLIMIT_FSIZE, &limit_);
    rlimit none{.rlim_cur = 0, .rlim_max = limit_.rlim_max};
    setrlimit(RLIMIT_FSIZE, &none);
  }
  ~FullDisk() {
    setrlimit(RLIMIT_FSIZE, &limit_);
    std::signal(SIGXFSZ, signal_);
  }
  FullDisk(const FullDisk&) = delete;

private:
  rlimit limit_{};
  void (*signal_)(int);
};

}
