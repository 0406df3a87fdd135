#pragma once
#include "platform/time/DateTime.h"
#include "wire/Record.h"
#include "wire/puzzle/PuzzleType.h"

// The limits of each game, and what the player gets when they buy more. A limit of 0 loses a puzzle at once.
namespace Wire {

struct PowerUpLetterBombConfigModel {
  bool Enabled = false;
  int DefaultSize = 0;  // letters that it reveals
  int MiniSize = 0;     // in a mini crossword
};
RECORD(PowerUpLetterBombConfigModel, Enabled, DefaultSize, MiniSize)

struct PuzzleConfigCrosswordModel {
  static constexpr float GameNotFinishedAnimationCooldown = 0.1F;  // seconds; not the server's to say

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
  double MinSimilarityPercentage = 0;  // 0 to 1: how well a misspelt word must fit
  bool ShowPossibleLetters = false;
};
RECORD(SecretWordConfigModel, MaxMoves, MoreMoves, MinSimilarityPercentage, ShowPossibleLetters)

struct ConsensusConfigModel {
  int MaxMistakes = 0;
  int MoreMistakes = 0;
  double MinSimilarityPercentage = 0;  // 0 to 1, as above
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
  DateTime UltimaAtualizacaoDicionarioUtc;  // when the dictionary last changed
};
RECORD(PuzzleConfigPasswordModel, UltimaAtualizacaoDicionarioUtc)

// Rungle against the clock.
struct PuzzleConfigRungleModel {
  TimeSpan TempoLimite;  // the time limit
  TimeSpan MoreTime;
  TimeSpan CooldownLetraTrocada;  // idle, until the letter to change is shown
  int SkipLimit = 0;
  TimeSpan SkipPenalty;
};
RECORD(PuzzleConfigRungleModel, TempoLimite, MoreTime, CooldownLetraTrocada, SkipLimit, SkipPenalty)

// Rungle with a number of mistakes in place of the clock.
struct PuzzleConfigRungleNewModel {
  bool Enabled = false;
  int MaxMistakes = 0;
  int MoreMistakes = 0;
};
RECORD(PuzzleConfigRungleNewModel, Enabled, MaxMistakes, MoreMistakes)

// Rewarded ads in place of coins.
struct AdsControlConfigModel {
  bool Enabled = false;
  int MinPuzzlesCompleted = 0;
};
RECORD(AdsControlConfigModel, Enabled, MinPuzzlesCompleted)

// A game that isn't in it is not shown.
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
  int DailyPuzzleStatisticsMininimoJogos = 0;  // plays of a daily puzzle before its statistics are shown
};
RECORD(PuzzleConfigModel, Crossword, Sudoku, Permuto, Connected, ConnectedHard, Cryptogram, CryptogramHard, WordChain,
       WordChainHard, SecretWord, SecretWordHard, Consensus, ConsensusHard, ConsensusSurvey, Hashtag, HashtagHard,
       Password, Rungle, RungleHard, RungleNew, PuzzleDisplayOrder, AdsControl, ShopOfferCooldown, ShopOfferBeforeAd,
       GiveUpOfferCooldown, DailyPuzzleStatisticsMininimoJogos)

}
