#include "mirel/services/values/GameStatistics.h"

namespace Mirel {

namespace {

template <std::derived_from<IGameStatistic> Record>
Record Common(const Wire::BaseStatisticsModel& model) {
  Record record;
  record.GamesPlayed = model.GamesPlayed;
  record.CurrentWinSequence = model.Streak;
  record.BestWinSequence = model.BestStreak;
  record.WinPercent = model.WinPercent;
  record.BestTime = model.BestTime;
  record.AverageTime = model.AverageTime;
  record.NewBestTime = model.NewBestTime;
  // The records name this flag in two ways, NewBestStreak or NewBestWinSequence. The choice is
  // made at compile time from the fields of Record, so a record with neither name does not
  // compile.
  if constexpr (requires { record.NewBestStreak; })
    record.NewBestStreak = model.NewBestStreak;
  else
    record.NewBestWinSequence = model.NewBestStreak;
  return record;
}

// For models and records that both have Wins. Model is a template parameter because Common sees
// only the base model, which is not used for Wins.
template <std::derived_from<IGameStatistic> Record, class Model>
Record WithWins(const Model& model) {
  auto record = Common<Record>(model);
  record.Wins = model.Wins;
  return record;
}

}

// A pure virtual destructor still needs a body, because the destructors of the derived records
// call it.
IGameStatistic::~IGameStatistic() = default;

void PasswordStatistics::SetParams(const PasswordStatistics& values) {
  // The list uses double so that WinPercent fits in with the whole numbers.
  const std::pair<double, const char*> counts[] = {
      {values.GamesPlayed, "gamesPlayed"},
      {values.Wins, "wins"},
      {values.CurrentWinSequence, "currentWinSequence"},
      {values.BestWinSequence, "bestWinSequence"},
      {values.WinPercent, "winPercent"},
  };
  for (auto [count, name] : counts)
    if (count < 0) throw std::logic_error(fmt::format("Value cannot be lower than zero {}", name));
  // The map must be present but may be empty. This is the last check before the assignment, so a
  // throw leaves the record untouched.
  if (!values.JogadasByTentativas) throw std::logic_error("Value cannot be null jogadasByTentativas");
  *this = values;
}

int PasswordStatistics::AttemptAvg() const {
  // Avoids a division by zero and reading a missing map.
  if (GamesPlayed == 0 || !JogadasByTentativas) return 0;
  int total = 0;
  // Weights each number of guesses by its games: two games with 3 guesses and one with 4 give 10,
  // and 10 / 3 is returned as 3.
  for (auto [attempts, games] : *JogadasByTentativas) total += attempts * games;
  return total / GamesPlayed;
}

CrosswordsStatistics ToDomain(const Wire::CrosswordStatisticsModel& model, CrosswordStatisticType type) {
  auto record = Common<CrosswordsStatistics>(model);
  record.StatisticType = type;
  record.Tiles = model.Tiles;
  record.Words = model.Words;
  return record;
}

PasswordStatistics ToDomain(const Wire::PasswordStatisticsModel& model) {
  auto values = WithWins<PasswordStatistics>(model);
  values.JogadasByTentativas = model.JogadasByTentativas;
  // The returned record is filled only through SetParams, so invalid values end in an exception
  // and never reach the caller.
  PasswordStatistics record;
  record.SetParams(values);
  return record;
}

HashtagStatistics ToDomain(const Wire::PlayerHashtagStats& model) {
  auto record = Common<HashtagStatistics>(Wire::BaseStatisticsModel(model));
  record.Wins = model.Wins;
  record.JogadasByTentativas = model.JogadasByTentativas;
  record.AverageMoves = model.AverageMoves;
  record.TotalMoves = model.TotalMoves;
  return record;
}

TangleStatistics ToDomain(const Wire::TangleStatisticsModel& model) {
  auto record = Common<TangleStatistics>(model);
  record.OptimalSolutions = model.OptimalSolutions;
  record.TotalWords = model.TotalWords;
  record.WordsAveragePerGame = model.WordsAveragePerGame;
  return record;
}

SearchStatistics ToDomain(const Wire::PlayerSearchStats& model) {
  auto record = Common<SearchStatistics>(model);
  record.TotalWords = model.TotalWords;
  return record;
}

SudokuStatistics ToDomain(const Wire::SudokuStatisticsModel& model) {
  auto record = Common<SudokuStatistics>(model);
  record.NumerosPreenchidos = model.NumerosPreenchidos;
  record.NumerosAnotados = model.NumerosAnotados;
  return record;
}

PermutoStatistics ToDomain(const Wire::PermutoStatisticsModel& model) {
  auto record = WithWins<PermutoStatistics>(model);
  record.TotalWords = model.TotalWords;
  record.AverageWords = model.AverageWords;
  record.TotalBonusWords = model.TotalBonusWords;
  record.AverageBonusWords = model.AverageBonusWords;
  return record;
}

ConnectedStatistics ToDomain(const Wire::ConnectedStatisticsModel& model) {
  auto record = WithWins<ConnectedStatistics>(model);
  record.AverageMoves = model.AverageMoves;
  record.WinsByMoves = model.WinsByMoves;
  return record;
}

SecretWordStatistics ToDomain(const Wire::SecretWordStatisticsModel& model) {
  auto record = WithWins<SecretWordStatistics>(model);
  record.JogadasByTentativas = model.WinsByAttempts;
  return record;
}

RungleStatistics ToDomain(const Wire::RungleStatisticsModel& model) { return WithWins<RungleStatistics>(model); }
CryptogramStatistics ToDomain(const Wire::CryptogramStatisticsModel& model) {
  return WithWins<CryptogramStatistics>(model);
}
ConsensusStatistics ToDomain(const Wire::PlayerConsensusStats& model) { return WithWins<ConsensusStatistics>(model); }
WordChainStatistics ToDomain(const Wire::WordChainStatisticsModel& model) {
  return WithWins<WordChainStatistics>(model);
}

}
