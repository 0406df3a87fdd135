#pragma once
#include <map>
#include <optional>

#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Play {

struct AttemptsChart {
  struct Bar {
    std::string Label;  // such as "4-", "5" or "8+"
    int Wins = 0;
    float Length = 0;  // as a part of the longest bar
    bool Highlighted = false;
  };
  std::vector<Bar> Bars() const;

  Words Title;
  std::map<int, int> Wins;
  int First = 1, Last = 7;     // the last bar includes all higher numbers, and the first all lower ones
  bool OpenBelow = false;      // there can be lower numbers than First
  std::optional<int> JustWon;  // the attempts of the play that is shown; empty if it was lost
};

void AddAttemptsChart(Builder& column, const AttemptsChart&);

}
