#pragma once
#include "platform/time/DateTime.h"
#include "wire/Record.h"
#include "wire/puzzle/PuzzleType.h"

namespace Wire {

// Each game occurs only once in a day.
struct GameMode {
  PuzzleType Type{};
  PuzzleStatus Status{};
  PuzzleStatus HardModeStatus{};
};
RECORD(GameMode, Type, Status, HardModeStatus)

struct CalendarioDiaModel {
  DateTime Date;                 // midnight in UTC
  int CurrentPuzzles = 0;        // the puzzles that the player has completed
  int TargetPuzzles = 0;         // the puzzles that the day's goal needs
  int TargetPuzzlesEstrela = 0;  // the puzzles that the day's star needs
  std::vector<GameMode> GameModes;
};
RECORD(CalendarioDiaModel, Date, CurrentPuzzles, TargetPuzzles, TargetPuzzlesEstrela, GameModes)

struct CalendarioModel {
  std::vector<CalendarioDiaModel> Days;
};
RECORD(CalendarioModel, Days)

// The results of all players in a day's puzzle.
struct DailyPuzzleStatisticsModel {
  int GamesPlayed = 0;
  int Wins = 0;
  double WinRate = 0;  // percent
};
RECORD(DailyPuzzleStatisticsModel, GamesPlayed, Wins, WinRate)

}
