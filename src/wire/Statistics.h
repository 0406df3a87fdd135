/*
 * Describes a player's results in the puzzles. BaseStatisticsModel holds the counts, times and
 * streaks that the games share, and every game but Hashtag derives from it to add its own values.
 * PlayerHashtagStats names its streaks differently and converts to the common record on request.
 * PlayerStatisticsModel joins the records of all these games with two totals.
 */
#pragma once
#include <map>

#include "platform/time/TimeSpan.h"
#include "wire/Record.h"

namespace Wire {

// The flags are about the play that has just ended.
struct BaseStatisticsModel {
  int GamesPlayed = 0;
  // Stored, not computed: code that changes GamesPlayed must set this and AverageTime anew.
  double WinPercent = 0;
  TimeSpan AverageTime;
  TimeSpan BestTime;
  bool NewBestTime = false;
  int Streak = 0;  // the number of games won in a row
  int BestStreak = 0;
  bool NewBestStreak = false;
};
RECORD(BaseStatisticsModel, GamesPlayed, WinPercent, AverageTime, BestTime, NewBestTime, Streak, BestStreak,
       NewBestStreak)

struct CrosswordStatisticsModel : BaseStatisticsModel {
  int Tiles = 0;
  int Words = 0;
};
RECORD_FROM(BaseStatisticsModel, CrosswordStatisticsModel, Tiles, Words)

struct SudokuStatisticsModel : BaseStatisticsModel {
  int NumerosPreenchidos = 0;
  int NumerosAnotados = 0;
};
RECORD_FROM(BaseStatisticsModel, SudokuStatisticsModel, NumerosPreenchidos, NumerosAnotados)

struct PermutoStatisticsModel : BaseStatisticsModel {
  // The common record has a percentage but no count of wins, so the games that have the count add
  // it themselves.
  int Wins = 0;
  int TotalWords = 0;
  // Nothing here derives it from TotalWords, so the two must be set together.
  double AverageWords = 0;
  int TotalBonusWords = 0;
  double AverageBonusWords = 0;
};
RECORD_FROM(BaseStatisticsModel, PermutoStatisticsModel, Wins, TotalWords, AverageWords, TotalBonusWords,
            AverageBonusWords)

struct ConnectedStatisticsModel : BaseStatisticsModel {
  int Wins = 0;
  double AverageMoves = 0;
  // An entry {4, 3} stands for three wins in four moves. The map may be null, so test it before
  // use.
  std::optional<std::map<int, int>> WinsByMoves;
};
RECORD_FROM(BaseStatisticsModel, ConnectedStatisticsModel, Wins, AverageMoves, WinsByMoves)

struct PlayerSearchStats : BaseStatisticsModel {
  int TotalWords = 0;
};
RECORD_FROM(BaseStatisticsModel, PlayerSearchStats, TotalWords)

struct CryptogramStatisticsModel : BaseStatisticsModel {
  // Four games add just this count, yet each has its own type, so one can gain a member without
  // changing the JSON of the others.
  int Wins = 0;
};
RECORD_FROM(BaseStatisticsModel, CryptogramStatisticsModel, Wins)

struct WordChainStatisticsModel : BaseStatisticsModel {
  int Wins = 0;
};
RECORD_FROM(BaseStatisticsModel, WordChainStatisticsModel, Wins)

struct SecretWordStatisticsModel : BaseStatisticsModel {
  int Wins = 0;
  double AverageAttempts = 0;
  // Starts as an empty map, whereas WinsByMoves starts as null. It is still optional, so a JSON
  // text can make it null.
  std::optional<std::map<int, int>> WinsByAttempts = std::map<int, int>();
};
RECORD_FROM(BaseStatisticsModel, SecretWordStatisticsModel, Wins, AverageAttempts, WinsByAttempts)

struct PlayerConsensusStats : BaseStatisticsModel {
  int Wins = 0;
};
RECORD_FROM(BaseStatisticsModel, PlayerConsensusStats, Wins)

struct PasswordStatisticsModel : BaseStatisticsModel {
  int Wins = 0;
  // Not optional, unlike the maps of the other games, so the JSON text must not hold null here.
  std::map<int, int> JogadasByTentativas;  // the number of games, by the number of guesses they took
};
RECORD_FROM(BaseStatisticsModel, PasswordStatisticsModel, Wins, JogadasByTentativas)

struct TangleStatisticsModel : BaseStatisticsModel {
  int OptimalSolutions = 0;
  int TotalWords = 0;
  double WordsAveragePerGame = 0;
};
RECORD_FROM(BaseStatisticsModel, TangleStatisticsModel, OptimalSolutions, TotalWords, WordsAveragePerGame)

struct RungleStatisticsModel : BaseStatisticsModel {
  int Wins = 0;
};
RECORD_FROM(BaseStatisticsModel, RungleStatisticsModel, Wins)

// Contains the values of BaseStatisticsModel under other names, and statistics about the moves.
struct PlayerHashtagStats {
  // Explicit, because the common record has no place for Wins, the moves and the map, which are
  // lost. Callers write static_cast<BaseStatisticsModel>(stats).
  explicit operator BaseStatisticsModel() const;

  int GamesPlayed = 0;
  int Wins = 0;
  double WinPercent = 0;
  TimeSpan AverageTime;
  TimeSpan BestTime;
  bool NewBestTime = false;
  int CurrentWinSequence = 0;
  int BestWinSequence = 0;
  bool NewBestWinSequence = false;
  int TotalMoves = 0;
  double AverageMoves = 0;
  // The keys mean something else than in PasswordStatisticsModel: 5 is five moves to spare here,
  // but five guesses used there.
  std::optional<std::map<int, int>> JogadasByTentativas;  // the number of games, by the number of moves that were left
};
RECORD(PlayerHashtagStats, GamesPlayed, Wins, WinPercent, AverageTime, BestTime, NewBestTime, CurrentWinSequence,
       BestWinSequence, NewBestWinSequence, TotalMoves, AverageMoves, JogadasByTentativas)

struct PlayerStatisticsModel {
  CrosswordStatisticsModel CrosswordTradicional;
  CrosswordStatisticsModel CrosswordMini;
  SudokuStatisticsModel Sudoku;
  PermutoStatisticsModel Permuto;
  ConnectedStatisticsModel Connected;
  PlayerSearchStats WordSearch;
  CryptogramStatisticsModel Cryptogram;
  WordChainStatisticsModel WordChain;
  SecretWordStatisticsModel SecretWord;
  PlayerConsensusStats Consensus;
  // The one game here that isn't a BaseStatisticsModel: code that treats the games alike must
  // convert it first.
  PlayerHashtagStats Hashtag;
  PasswordStatisticsModel Password;
  TangleStatisticsModel Tangle;
  RungleStatisticsModel Rungle;
  // A value of its own, which nothing here sums from the GamesPlayed of the games.
  int TotalGamesPlayed = 0;
  int TotalHardModeGamesPlayed = 0;
};
RECORD(PlayerStatisticsModel, CrosswordTradicional, CrosswordMini, Sudoku, Permuto, Connected, WordSearch, Cryptogram,
       WordChain, SecretWord, Consensus, Hashtag, Password, Tangle, Rungle, TotalGamesPlayed, TotalHardModeGamesPlayed)

}
