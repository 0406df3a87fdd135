#pragma once
#include <algorithm>
#include <map>
#include <span>
#include <vector>

namespace Server {

// Remembers the days on which each theme, word or pair of words is used. After its last day the plan begins again.
template <class Part>
class Turns {
public:
  explicit Turns(int days) : days_(days) {}

  void Add(const Part& part, int day) { turns_[part].push_back(day % days_); }

  int CountOf(const Part& part) const { return int(TurnsOf(part).size()); }

  int RestAround(const Part& part, int day) const {
    int rest = days_;
    for (int turn : TurnsOf(part)) rest = std::min({rest, DaysFrom(turn, day), DaysFrom(day, turn)});
    return rest;
  }

  int RestBefore(const Part& part, int day) const {
    int rest = days_;
    for (int turn : TurnsOf(part)) rest = std::min(rest, DaysFrom(turn, day));
    return rest;
  }

private:
  int DaysFrom(int first, int second) const { return (second % days_ - first % days_ + days_) % days_; }
  std::span<const int> TurnsOf(const Part& part) const {
    auto found = turns_.find(part);
    return found == turns_.end() ? std::span<const int>() : found->second;
  }

  int days_ = 0;
  std::map<Part, std::vector<int>> turns_;
};

}
