/*
 * Describes a chain of words in which neighbours form expressions, and a player's play of it. The
 * play records for each answer whether it was revealed, and sums up how the player got there in
 * two flags. The results combine play, statistics and puzzle, while WordChainPlayTestRecord stands
 * apart and carries a puzzle for testing.
 */
#pragma once
#include "wire/puzzle/Completion.h"

namespace Wire {

struct WordChainWordModel {
  std::string Resposta;
  std::string RespostaNormalizada;
};
RECORD(WordChainWordModel, Resposta, RespostaNormalizada)

// The expression that a word and the next one form together.
struct WordChainExpressionModel {
  std::string FirstPart;
  std::string SecondPart;
};
RECORD(WordChainExpressionModel, FirstPart, SecondPart)

struct WordChainModel {
  Guid Id;
  Guid Assinatura;
  std::string Language;
  std::string Country;
  std::vector<WordChainWordModel> Steps;
  // Three steps A, B and C make two expressions, A with B and B with C.
  std::vector<WordChainExpressionModel> Expressions;
};
RECORD(WordChainModel, Id, Assinatura, Language, Country, Steps, Expressions)

struct PlayerWordChainPlayResposta {
  std::string Resposta;
  bool Revealed = false;
};
RECORD(PlayerWordChainPlayResposta, Resposta, Revealed)

struct PlayerWordChainPlay : BasePuzzlePlay {
  std::vector<PlayerWordChainPlayResposta> Respostas;
  bool NoMistakes = false;
  bool OnlyPowerUps = false;
};
RECORD_FROM(BasePuzzlePlay, PlayerWordChainPlay, Respostas, NoMistakes, OnlyPowerUps)

using PlayerWordChainPlayResult = BasePuzzleResultModel<PlayerWordChainPlay, WordChainStatisticsModel, WordChainModel>;
using PlayerWordChainCompleteDailyResult = BasePlayerCompleteResult<PlayerWordChainPlayResult>;
using PlayerWordChainCompleteUnlimitedResult =
    BasePlayerCompleteUnlimitedResult<PlayerWordChainPlayResult, WordChainModel>;

struct WordChainPlayTestRecord {
  // Can be absent, so it must be checked before it is read; Left has a value either way.
  std::optional<WordChainModel> Puzzle;
  int Left = 0;  // the number of puzzles that the player may still test
};
RECORD(WordChainPlayTestRecord, Puzzle, Left)

}
