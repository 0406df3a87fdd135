#pragma once
#include <map>

#include "wire/puzzle/Completion.h"
#include "wire/puzzle/Position.h"

namespace Wire {

struct PermutoWordModel {
  std::string Resposta;
  std::string RespostaNormalizada;
  int Length = 0;
  PositionModel Posicao;
};
RECORD(PermutoWordModel, Resposta, RespostaNormalizada, Length, Posicao)

struct PermutoModel {
  Guid Id;
  Guid Assinatura;
  std::string Language;
  std::string Country;
  std::string Seed;  // the letters of which all words consist
  std::vector<PermutoWordModel> Respostas;
};
RECORD(PermutoModel, Id, Assinatura, Language, Country, Seed, Respostas)

struct PlayerPermutoPlay : BasePuzzlePlay {
  std::vector<std::string> Words;  // the answers that are filled in, normalised
  std::vector<std::string> BonusWords;
  std::map<std::string, int> NonValidatedWords;  // for each input that is no word, how often the player tried it
  bool CompletedInOrder = false;
};
RECORD_FROM(BasePuzzlePlay, PlayerPermutoPlay, Words, BonusWords, NonValidatedWords, CompletedInOrder)

using PlayerPermutoPlayResult = BasePuzzleResultModel<PlayerPermutoPlay, PermutoStatisticsModel, PermutoModel>;
using PlayerPermutoCompleteDailyResult = BasePlayerCompleteResult<PlayerPermutoPlayResult>;
using PlayerPermutoCompleteUnlimitedResult = BasePlayerCompleteUnlimitedResult<PlayerPermutoPlayResult, PermutoModel>;

}
