#pragma once
#include "platform/time/DateTime.h"
#include "wire/Record.h"
#include "wire/puzzle/PuzzleType.h"

// The limits of each game, and what the player gets for buying more. If a limit is 0, the puzzle is lost at once.
namespace Wire {

struct PowerUpLetterBombConfigModel {
  bool Enabled = false;
  int DefaultSize = 0;  // the number of letters that it reveals
  int MiniSize = 0;     // the number of letters in a mini crossword
};
RECORD(PowerUpLetterBombConfigModel, Enabled, DefaultSize, MiniSize)

struct PuzzleConfigCrosswordModel {
  // In seconds. This is a constant of the game, not a setting of the server.
  static constexpr float GameNotFinishedAnimationCooldown = 0.1F;

  bool ShowTileNumbers = false;
  PowerUpLetterBombConfigModel PowerUpLetterBomb;
};
RECORD(PuzzleConfigCrosswordModel, ShowTileNumbers, PowerUpLetterBomb)

struct PuzzleConfigSudokuModel {
  int LimiteDeErros = 0;
  int MoreMistakes = 0;
};
RECORD(PuzzleConfigSudokuModel, LimiteDeErros, MoreMistakes)

struct PermutoConfigModel {
  bool CoinsPerBonusEnabled = false;
  int CoinsPerBonusAmount = 0;
};
RECORD(PermutoConfigModel, CoinsPerBonusEnabled, CoinsPerBonusAmount)

struct ConnectedConfigModel {
  int MaxMoves = 0;
  int MoreMoves = 0;
};
RECORD(ConnectedConfigModel, MaxMoves, MoreMoves)

struct CryptogramConfigModel {
  int MaxMistakes = 0;
  int MoreMistakes = 0;
};
RECORD(CryptogramConfigModel, MaxMistakes, MoreMistakes)

struct WordChainConfigModel {
  int MaxMistakes = 0;
  int MoreMistakes = 0;
  int LettersToShowByMistake = 0;
};
RECORD(WordChainConfigModel, MaxMistakes, MoreMistakes, LettersToShowByMistake)

struct SecretWordConfigModel {
  int MaxMoves = 0;
  int MoreMoves = 0;
  double MinSimilarityPercentage = 0;  // 0 to 1: the similarity that a misspelt word needs
  bool ShowPossibleLetters = false;
};
RECORD(SecretWordConfigModel, MaxMoves, MoreMoves, MinSimilarityPercentage, ShowPossibleLetters)

struct ConsensusConfigModel {
  int MaxMistakes = 0;
  int MoreMistakes = 0;
  double MinSimilarityPercentage = 0;  // 0 to 1: the similarity that a misspelt word needs
  int LettersToShowByCorrectAnswer = 0;
  int LettersToShowByMistake = 0;
};
RECORD(ConsensusConfigModel, MaxMistakes, MoreMistakes, MinSimilarityPercentage, LettersToShowByCorrectAnswer,
       LettersToShowByMistake)

struct ConsensusSurveyConfigModel {
  bool Enabled = false;
};
RECORD(ConsensusSurveyConfigModel, Enabled)

struct PuzzleConfigHashtagModel {
  int MaxMoves = 0;
  int MoreMoves = 0;
};
RECORD(PuzzleConfigHashtagModel, MaxMoves, MoreMoves)

struct PuzzleConfigPasswordModel {
  DateTime UltimaAtualizacaoDicionarioUtc;  // the time of the dictionary's last change
};
RECORD(PuzzleConfigPasswordModel, UltimaAtualizacaoDicionarioUtc)

struct PuzzleConfigRungleModel {
  TimeSpan TempoLimite;
  TimeSpan MoreTime;
  TimeSpan CooldownLetraTrocada;  // time without input before the letter to change is shown
  int SkipLimit = 0;
  TimeSpan SkipPenalty;
};
RECORD(PuzzleConfigRungleModel, TempoLimite, MoreTime, CooldownLetraTrocada, SkipLimit, SkipPenalty)

// Settings of Rungle with a limited number of mistakes instead of the time limit.
struct PuzzleConfigRungleNewModel {
  bool Enabled = false;
  int MaxMistakes = 0;
  int MoreMistakes = 0;
};
RECORD(PuzzleConfigRungleNewModel, Enabled, MaxMistakes, MoreMistakes)

// Settings of rewarded ads that the player watches instead of paying coins.
struct AdsControlConfigModel {
  bool Enabled = false;
  int MinPuzzlesCompleted = 0;
};
RECORD(AdsControlConfigModel, Enabled, MinPuzzlesCompleted)

// A game that isn't listed is not shown.
struct PuzzleDisplayOrderConfigModel {
  std::vector<PuzzleType> Order;
};
RECORD(PuzzleDisplayOrderConfigModel, Order)

struct PuzzleConfigModel {
  PuzzleConfigCrosswordModel Crossword;
  PuzzleConfigSudokuModel Sudoku;
  PermutoConfigModel Permuto;
  ConnectedConfigModel Connected, ConnectedHard;
  CryptogramConfigModel Cryptogram, CryptogramHard;
  WordChainConfigModel WordChain, WordChainHard;
  SecretWordConfigModel SecretWord, SecretWordHard;
  ConsensusConfigModel Consensus, ConsensusHard;
  ConsensusSurveyConfigModel ConsensusSurvey;
  PuzzleConfigHashtagModel Hashtag, HashtagHard;
  PuzzleConfigPasswordModel Password;
  PuzzleConfigRungleModel Rungle, RungleHard;
  PuzzleConfigRungleNewModel RungleNew;

  PuzzleDisplayOrderConfigModel PuzzleDisplayOrder;
  AdsControlConfigModel AdsControl;
  TimeSpan ShopOfferCooldown;
  bool ShopOfferBeforeAd = false;
  TimeSpan GiveUpOfferCooldown;
  int DailyPuzzleStatisticsMininimoJogos = 0;  // statistics of a daily puzzle are shown after this many plays
};
RECORD(PuzzleConfigModel, Crossword, Sudoku, Permuto, Connected, ConnectedHard, Cryptogram, CryptogramHard, WordChain,
       WordChainHard, SecretWord, SecretWordHard, Consensus, ConsensusHard, ConsensusSurvey, Hashtag, HashtagHard,
       Password, Rungle, RungleHard, RungleNew, PuzzleDisplayOrder, AdsControl, ShopOfferCooldown, ShopOfferBeforeAd,
       GiveUpOfferCooldown, DailyPuzzleStatisticsMininimoJogos)

}
