#pragma once
#include <map>
#include <optional>

#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Play {

// How many games the player has won with each number of attempts: one bar for each number from First to Last.
struct AttemptsChart {
  struct Bar {
    std::string Label;  // "4-", "5", "8+"
    int Wins = 0;
    float Length = 0;  // a part of the longest bar; one without wins is a stub
    bool Highlighted = false;
  };
  std::vector<Bar> Bars() const;

  Words Title;
  std::map<int, int> Wins;     // the number of wins for each number of attempts
  int First = 1, Last = 7;     // the last bar takes all higher numbers too, and the first all lower ones
  bool OpenBelow = false;      // lower numbers than First can occur, and its label says so
  std::optional<int> JustWon;  // the attempts of the play that is shown; none if it was lost
};

// Adds the chart as a card.
void AddAttemptsChart(Builder& column, const AttemptsChart&);

}
