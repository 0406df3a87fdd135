#pragma once
#include <span>

#include "server/Server.h"
#include "wire/Statistics.h"

namespace Server {

struct Score {
  bool Won = false;
  TimeSpan Elapsed;
};

// The statistics that all games have. Times are those of the games won.
struct Tally : Wire::BaseStatisticsModel {
  int Wins = 0;
};

// The scores come oldest first. The flags for new records speak of the last one.
Tally TallyOf(std::span<const Score>);

// Adds a figure that the game has reported. A total never falls and never overflows.
void AddTo(int& total, int amount);

// The average of figures that are given with how often each occurred. There is at least one.
double AverageOf(const std::map<int, int>& counts);

}
