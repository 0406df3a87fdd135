/*
 * Keeps running totals of calls, for which each NewCall needs exactly one EndCall, or
 * ConcurrentCalls drifts.
 */
#pragma once
#include <limits>

#include "pelto/Pelto.h"

namespace Pelto {

// Times are in milliseconds.
struct ApiCallerStatistics {
  // Calls under way don't count: ended calls of 100 and 300 give 200.
  float AverageDuration() const { return TotalCalls < 1 ? 0 : float(TotalDuration) / float(TotalCalls); }

  int TotalCalls = 0;
  int SuccessfulCalls = 0;
  int FailedCalls = 0;
  int ConcurrentCalls = 0;
  int TotalDuration = 0;
  // Holds this limit until the first call ends.
  int MinDuration = std::numeric_limits<int>::max();
  int MaxDuration = 0;

  void NewCall() { ++ConcurrentCalls; }
  void EndCall(bool success, int duration) {
    --ConcurrentCalls;
    ++TotalCalls;
    ++(success ? SuccessfulCalls : FailedCalls);
    TotalDuration += duration;
    MinDuration = std::min(MinDuration, duration);
    MaxDuration = std::max(MaxDuration, duration);
  }
};

}
