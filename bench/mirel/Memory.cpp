/*
 * Measures how much resident memory a game adds to that of an empty window. The benchmark starts
 * this program anew for each game and reads the figure from a pipe, so that no earlier game
 * counts. In the new process, MegabytesAboveBareWindow measures the window first and then the
 * opened game.
 */
#include "Memory.h"

#include <fcntl.h>
#include <malloc.h>
#include <sys/wait.h>
#include <unistd.h>

#include "Measuring.h"
#include "platform/draw/Screen.h"

namespace Drive {

namespace {

// Hands freed heap pages back to the system first, so that they don't count. The second number in
// statm is in pages: 25,000 of 4,096 bytes are 102.4 MB.
double ResidentMegabytes() {
  ::malloc_trim(0);
  double size = 0, resident = 0;
  std::ifstream("/proc/self/statm") >> size >> resident;
  return resident * double(::getpagesize()) / 1e6;
}

double BareWindowMegabytes() {
  Engine engine(Screen::Open({.Title = "Mirel", .Width = 600, .Height = 1080, .Hidden = true}));
  engine.Frame(0);
  engine.Screen->Read();
  return ResidentMegabytes();
}

// What this program prints when it is started anew for one game.
std::string OutputOfNewProcess(const std::string& game) {
  int ends[2];
  // The child's copy on standard output survives the exec, while both original ends close.
  if (::pipe2(ends, O_CLOEXEC) != 0) throw std::system_error(errno, std::generic_category());
  auto child = ::fork();
  if (child == 0) {
    ::dup2(ends[1], STDOUT_FILENO);
    ::execl("/proc/self/exe", "measure", "--memory-of", game.c_str(), nullptr);
    ::_exit(1);
  }
  ::close(ends[1]);

  std::string output;
  char part[256];
  // Reading ends when no process holds the writing end, which is why the parent closes its own
  // first.
  for (ssize_t size; (size = ::read(ends[0], part, sizeof part)) > 0;) output.append(part, std::size_t(size));
  ::close(ends[0]);
  ::waitpid(child, nullptr, 0);
  return output;
}

// At most 60 MB, the server included.
void MemoryAboveBareWindow(benchmark::State& state, const GamePlayer& game) {
  for (auto _ : state) {
    auto output = OutputOfNewProcess(std::string(game.Name));
    // Text that isn't a number gives 0, and the output then serves as the error message.
    double megabytes = std::atof(output.c_str());
    if (megabytes <= 0) return state.SkipWithError(output.c_str());
    state.counters["MB"] = megabytes;
  }
}
const ForEachGame Memory("MemoryAboveBareWindow", MemoryAboveBareWindow);

}

double MegabytesAboveBareWindow(const std::string& game) {
  double bare = BareWindowMegabytes();
  Player player;
  player.Shoot("/dev/null");
  player.Must(fmt::format("open {}", game));
  player.Shoot("/dev/null");
  return ResidentMegabytes() - bare;
}

}
