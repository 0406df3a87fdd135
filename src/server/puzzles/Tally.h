#pragma once
#include <span>

#include "server/Server.h"
#include "wire/Statistics.h"

namespace Server {

struct Score {
  bool Won = false;
  TimeSpan Elapsed;
};

// The statistics that all games have. The times are those of the games that were won.
struct Tally : Wire::BaseStatisticsModel {
  int Wins = 0;
};

// Takes the scores from the oldest to the newest. The flags for new records are about the last one.
Tally TallyOf(std::span<const Score>);

// Adds a number that the game has sent. The total never becomes smaller and never overflows.
void AddTo(int& total, int amount);

// Returns the average of the keys. Each value says how often its key occurred, and there must be at least one.
double AverageOf(const std::map<int, int>& counts);

}
