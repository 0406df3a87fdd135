#pragma once
#include <benchmark/benchmark.h>

#include "drive/GamePlayer.h"
#include "platform/net/HttpLine.h"

// Times are processor times, which other programs on the machine hardly change.
namespace Drive {

double ThreadMilliseconds();
double ProcessMilliseconds();  // with the workers and the server

// A new player who has come to the home tab.
struct Player : Play {
  Player();
  void Must(const std::string& step);
};

// The main thread's part of every frame while it exists. The pictures are rasterised on other threads. Calls to the
// server don't count: only the driver waits for them on this thread.
class FrameTimes {
public:
  explicit FrameTimes(Play&);
  ~FrameTimes();

  void Report(benchmark::State&);  // the time is that of the slowest frame

private:
  Play& play_;
  std::function<void()> previous_;
  HttpLine::Sender line_;
  std::vector<double> milliseconds_;
  double begun_ = 0;
  const int flushesBefore_;
};

// Announces a measurement that is taken once for each game, as "Name/sudoku".
struct ForEachGame {
  ForEachGame(const std::string& name, void (*measure)(benchmark::State&, const GamePlayer&));
};

void Once(benchmark::internal::Benchmark*);  // one run, which sets its own time

}
