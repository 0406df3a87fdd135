#include <benchmark/benchmark.h>

#include <iostream>

#include "mirel/Memory.h"

// `--memory-of GAME` prints that one figure. The benchmark of the memory starts the program so for each game.
int main(int count, char** values) {
  if (count == 3 && std::string_view(values[1]) == "--memory-of") {
    std::cout << Drive::MegabytesAboveBareWindow(values[2]) << std::endl;
    return 0;
  }
  benchmark::Initialize(&count, values);
  if (benchmark::ReportUnrecognizedArguments(count, values)) return 1;
  benchmark::RunSpecifiedBenchmarks();
  benchmark::Shutdown();
}
