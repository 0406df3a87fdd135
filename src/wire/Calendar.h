#pragma once
#include "platform/time/DateTime.h"
#include "wire/Record.h"
#include "wire/puzzle/PuzzleType.h"

namespace Wire {

// A game of a day. No day has a game twice.
struct GameMode {
  PuzzleType Type{};
  PuzzleStatus Status{};
  PuzzleStatus HardModeStatus{};
};
RECORD(GameMode, Type, Status, HardModeStatus)

struct CalendarioDiaModel {
  DateTime Date;                 // midnight in UTC
  int CurrentPuzzles = 0;        // completed by the player
  int TargetPuzzles = 0;         // to complete for the day's goal
  int TargetPuzzlesEstrela = 0;  // to complete for the day's star
  std::vector<GameMode> GameModes;
};
RECORD(CalendarioDiaModel, Date, CurrentPuzzles, TargetPuzzles, TargetPuzzlesEstrela, GameModes)

// Every day of a month.
struct CalendarioModel {
  std::vector<CalendarioDiaModel> Days;
};
RECORD(CalendarioModel, Days)

// How all players did in a day's puzzle.
struct DailyPuzzleStatisticsModel {
  int GamesPlayed = 0;
  int Wins = 0;
  double WinRate = 0;  // percent
};
RECORD(DailyPuzzleStatisticsModel, GamesPlayed, Wins, WinRate)

}
