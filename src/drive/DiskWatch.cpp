#include "drive/DiskWatch.h"

#include <sys/syscall.h>
#include <unistd.h>

namespace Drive {

static thread_local int Flushes = 0;

int FlushesOfThisThread() { return Flushes; }

static int Flush(long call, int file) {
  Flushes++;
  return int(::syscall(call, file));
}

}

// These functions replace the C library's in the whole program.
extern "C" int fsync(int file) { return Drive::Flush(SYS_fsync, file); }
extern "C" int fdatasync(int file) { return Drive::Flush(SYS_fdatasync, file); }
