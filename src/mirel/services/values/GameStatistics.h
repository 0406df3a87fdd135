#pragma once
#include <map>
#include <optional>

#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/time/TimeSpan.h"
#include "wire/Statistics.h"

namespace Mirel {

// The flags for new records are about the play that has just ended.
struct IGameStatistic {
  // Pure, so that only the record of a game can be created, although the base has no other virtual
  // function. Being virtual, it also lets code that holds a base pointer find the concrete record
  // with dynamic_cast.
  virtual ~IGameStatistic() = 0;

  int GamesPlayed = 0;
  int CurrentWinSequence = 0;  // games won in a row
  int BestWinSequence = 0;
  double WinPercent = 0;
  TimeSpan BestTime;
  TimeSpan AverageTime;
  bool NewBestTime = false;
};
// A new field must be added to this list too, or code that reads the description won't see it. The
// derived records name IGameStatistic as their base, so they list only their own fields.
BOOST_DESCRIBE_STRUCT(IGameStatistic, (),
                      (GamesPlayed, CurrentWinSequence, BestWinSequence, WinPercent, BestTime, AverageTime,
                       NewBestTime))

using GamesByCount = std::map<int, int>;  // such as how many games took each number of guesses

// Mini has the value 1, as it follows Unknown; the other sizes have explicit numbers.
enum class CrosswordStatisticType { Unknown, Mini, Easy = 10, Medium = 20, Hard = 30 };

struct CrosswordsStatistics final : IGameStatistic {
  bool NewBestStreak = false;
  CrosswordStatisticType StatisticType = CrosswordStatisticType::Unknown;
  int Tiles = 0;
  int Words = 0;
};
BOOST_DESCRIBE_STRUCT(CrosswordsStatistics, (IGameStatistic), (NewBestStreak, StatisticType, Tiles, Words))

struct RungleStatistics final : IGameStatistic {
  // Some records call this flag NewBestWinSequence and others NewBestStreak. Both are filled from
  // NewBestStreak of the model, and since the names are part of the description, renaming one
  // changes what its readers see.
  bool NewBestWinSequence = false;
  int Wins = 0;
};
BOOST_DESCRIBE_STRUCT(RungleStatistics, (IGameStatistic), (NewBestWinSequence, Wins))

struct PasswordStatistics final : IGameStatistic {
  // Takes all values of the record. If one is invalid, it throws an exception and changes nothing.
  void SetParams(const PasswordStatistics&);
  // Gives 0 if no game was played or if the map is missing.
  int AttemptAvg() const;  // the average number of guesses, rounded down

  bool NewBestWinSequence = false;
  int Wins = 0;
  std::optional<GamesByCount> JogadasByTentativas;  // how many games took each number of guesses
};
BOOST_DESCRIBE_STRUCT(PasswordStatistics, (IGameStatistic), (NewBestWinSequence, Wins, JogadasByTentativas))

struct HashtagStatistics final : IGameStatistic {
  bool NewBestWinSequence = false;
  int Wins = 0;
  // How many games ended with each number of moves left.
  std::optional<GamesByCount> JogadasByTentativas = GamesByCount();
  double AverageMoves = 0;
  int TotalMoves = 0;
};
BOOST_DESCRIBE_STRUCT(HashtagStatistics, (IGameStatistic),
                      (NewBestWinSequence, Wins, JogadasByTentativas, AverageMoves, TotalMoves))

struct TangleStatistics final : IGameStatistic {
  bool NewBestStreak = false;
  int OptimalSolutions = 0;
  int TotalWords = 0;
  double WordsAveragePerGame = 0;
};
BOOST_DESCRIBE_STRUCT(TangleStatistics, (IGameStatistic),
                      (NewBestStreak, OptimalSolutions, TotalWords, WordsAveragePerGame))

struct SearchStatistics final : IGameStatistic {
  bool NewBestStreak = false;
  int TotalWords = 0;
};
BOOST_DESCRIBE_STRUCT(SearchStatistics, (IGameStatistic), (NewBestStreak, TotalWords))

struct SudokuStatistics final : IGameStatistic {
  bool NewBestStreak = false;
  int NumerosPreenchidos = 0;  // how many numbers the player has filled in
  int NumerosAnotados = 0;     // how many notes the player has made
};
BOOST_DESCRIBE_STRUCT(SudokuStatistics, (IGameStatistic), (NewBestStreak, NumerosPreenchidos, NumerosAnotados))

struct PermutoStatistics final : IGameStatistic {
  bool NewBestStreak = false;
  int TotalWords = 0;
  double AverageWords = 0;
  int TotalBonusWords = 0;
  double AverageBonusWords = 0;
  int Wins = 0;
};
BOOST_DESCRIBE_STRUCT(PermutoStatistics, (IGameStatistic),
                      (NewBestStreak, TotalWords, AverageWords, TotalBonusWords, AverageBonusWords, Wins))

struct ConnectedStatistics final : IGameStatistic {
  bool NewBestStreak = false;
  int Wins = 0;
  double AverageMoves = 0;
  std::optional<GamesByCount> WinsByMoves = GamesByCount();
};
BOOST_DESCRIBE_STRUCT(ConnectedStatistics, (IGameStatistic), (NewBestStreak, Wins, AverageMoves, WinsByMoves))

struct SecretWordStatistics final : IGameStatistic {
  bool NewBestWinSequence = false;
  int Wins = 0;
  // Filled from WinsByAttempts of the model. Unlike in PasswordStatistics, nothing checks that it
  // is set, so test it before use.
  std::optional<GamesByCount> JogadasByTentativas;  // how many games took each number of guesses
};
BOOST_DESCRIBE_STRUCT(SecretWordStatistics, (IGameStatistic), (NewBestWinSequence, Wins, JogadasByTentativas))

struct CryptogramStatistics final : IGameStatistic {
  bool NewBestStreak = false;
  int Wins = 0;
};
BOOST_DESCRIBE_STRUCT(CryptogramStatistics, (IGameStatistic), (NewBestStreak, Wins))

struct ConsensusStatistics final : IGameStatistic {
  bool NewBestStreak = false;
  int Wins = 0;
};
BOOST_DESCRIBE_STRUCT(ConsensusStatistics, (IGameStatistic), (NewBestStreak, Wins))

struct WordChainStatistics final : IGameStatistic {
  bool NewBestStreak = false;
  int Wins = 0;
};
BOOST_DESCRIBE_STRUCT(WordChainStatistics, (IGameStatistic), (NewBestStreak, Wins))

CrosswordsStatistics ToDomain(const Wire::CrosswordStatisticsModel&,
                              CrosswordStatisticType = CrosswordStatisticType::Medium);
RungleStatistics ToDomain(const Wire::RungleStatisticsModel&);
// Throws std::logic_error if a count or the win percentage is negative or the map of guesses is
// missing.
PasswordStatistics ToDomain(const Wire::PasswordStatisticsModel&);
HashtagStatistics ToDomain(const Wire::PlayerHashtagStats&);
TangleStatistics ToDomain(const Wire::TangleStatisticsModel&);
SearchStatistics ToDomain(const Wire::PlayerSearchStats&);
SudokuStatistics ToDomain(const Wire::SudokuStatisticsModel&);
PermutoStatistics ToDomain(const Wire::PermutoStatisticsModel&);
ConnectedStatistics ToDomain(const Wire::ConnectedStatisticsModel&);
SecretWordStatistics ToDomain(const Wire::SecretWordStatisticsModel&);
CryptogramStatistics ToDomain(const Wire::CryptogramStatisticsModel&);
ConsensusStatistics ToDomain(const Wire::PlayerConsensusStats&);
// A further game needs its own overload here, since the table of game facts finds the conversion
// by the type of the model.
WordChainStatistics ToDomain(const Wire::WordChainStatisticsModel&);

}
