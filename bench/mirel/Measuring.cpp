/*
 * Takes the processor time of single frames by hooking into a Play, and registers measurements for
 * each game. FrameTimes notes the thread's clock before a frame, takes the difference after it and
 * leaves out the time spent in server calls. It must end before its Play does, since its
 * destructor puts the old hooks back.
 */
#include "Measuring.h"

#include "drive/DiskWatch.h"
#include "mirel/services/values/GameFacts.h"

namespace Drive {

static double Milliseconds(clockid_t clock) {
  timespec time{};
  ::clock_gettime(clock, &time);
  return double(time.tv_sec) * 1e3 + double(time.tv_nsec) / 1e6;
}

double ThreadMilliseconds() { return Milliseconds(CLOCK_THREAD_CPUTIME_ID); }
double ProcessMilliseconds() { return Milliseconds(CLOCK_PROCESS_CPUTIME_ID); }

Player::Player() : Play(Arguments({"measure", "--size", "600x1080"})) { Must("home"); }

void Player::Must(const std::string& step) {
  if (!Do(step)) Fail("\"{}\" failed.", step);
}

FrameTimes::FrameTimes(Play& play) : play_(play), previous_(play.AfterFrame), flushesBefore_(FlushesOfThisThread()) {
  play.DrawsEveryFrame = true;
  Stage::Redraw();
  play.Frames(10);  // the driver has drawn nothing so far, so these pictures make every glyph on the screen
  play.BeforeFrame = [this] { begun_ = ThreadMilliseconds(); };
  // What SendWith returns is kept as the line to pass requests on to, and the destructor hands it
  // back.
  line_ = HttpLine::SendWith([this](HttpRequest request) {
    double sent = ThreadMilliseconds();
    auto answer = line_(std::move(request));
    // Moving the start forward takes the call out of the frame: begun at 100, a call from 103 to
    // 108 and an end at 110 give 5 ms.
    begun_ += ThreadMilliseconds() - sent;
    return answer;
  });
  play.AfterFrame = [this] {
    milliseconds_.push_back(ThreadMilliseconds() - begun_);
    previous_();
  };
}

FrameTimes::~FrameTimes() {
  HttpLine::SendWith(line_);
  play_.DrawsEveryFrame = false;
  play_.BeforeFrame = nullptr;
  play_.AfterFrame = previous_;
}

void FrameTimes::Report(benchmark::State& state) {
  // Sorting puts the slowest frame last. At least one frame must have run, or back() has nothing
  // to return.
  std::ranges::sort(milliseconds_);
  state.SetIterationTime(milliseconds_.back() / 1e3);
  state.counters["frames"] = double(milliseconds_.size());
  state.counters["median_ms"] = milliseconds_[milliseconds_.size() / 2];
  state.counters["above_8_ms"] = double(milliseconds_.end() - std::ranges::upper_bound(milliseconds_, 8.0));
  state.counters["disk_waits"] = FlushesOfThisThread() - flushesBefore_;
}

ForEachGame::ForEachGame(const std::string& name, void (*measure)(benchmark::State&, const GamePlayer&)) {
  for (auto& facts : AllGameFacts()) {
    auto run = [measure, game = facts.Name](benchmark::State& state) {
      measure(state, *std::ranges::find(AllGamePlayers(), game, &GamePlayer::Name));
    };
    benchmark::RegisterBenchmark(fmt::format("{}/{}", name, facts.Name).c_str(), run)->Apply(Once);
  }
}

void Once(benchmark::internal::Benchmark* benchmark) {
  benchmark->Iterations(1)->UseManualTime()->Unit(benchmark::kMillisecond);
}

}
