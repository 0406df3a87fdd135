#pragma once
#include "wire/puzzle/Completion.h"

namespace Wire {

enum class ConnectedTileColor { Purple = 1, Blue = 2, Green = 3, Yellow = 4 };

struct ConnectedGroupModel {
  int Numero = 0;  // from 1
  ConnectedTileColor Cor{};
  std::string Tema;  // what its words have in common
  std::vector<std::string> Palavras;
};
RECORD(ConnectedGroupModel, Numero, Cor, Tema, Palavras)

struct ConnectedWordModel {
  std::string Palavra;
  int Grupo = 0;
  int X = 0;  // where it lies at the start
  int Y = 0;  // from the bottom
};
RECORD(ConnectedWordModel, Palavra, Grupo, X, Y)

struct ConnectedModel {
  Guid Id;
  Guid Assinatura;
  std::string Language;
  std::string Country;
  std::vector<ConnectedGroupModel> Grupos;
  std::vector<ConnectedWordModel> Palavras;
};
RECORD(ConnectedModel, Id, Assinatura, Language, Country, Grupos, Palavras)

struct PlayerConnectedPlay : BasePuzzlePlay {
  std::vector<int> Moves;  // the group that each attempt found, 0 for none
};
RECORD_FROM(BasePuzzlePlay, PlayerConnectedPlay, Moves)

using PlayerConnectedPlayResult = BasePuzzleResultModel<PlayerConnectedPlay, ConnectedStatisticsModel, ConnectedModel>;
using PlayerConnectedCompleteDailyResult = BasePlayerCompleteResult<PlayerConnectedPlayResult>;
using PlayerConnectedCompleteUnlimitedResult =
    BasePlayerCompleteUnlimitedResult<PlayerConnectedPlayResult, ConnectedModel>;

}
