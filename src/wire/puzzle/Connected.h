#pragma once
#include "wire/puzzle/Completion.h"

namespace Wire {

enum class ConnectedTileColor { Purple = 1, Blue = 2, Green = 3, Yellow = 4 };

struct ConnectedGroupModel {
  int Numero = 0;  // from 1
  ConnectedTileColor Cor{};
  std::string Tema;  // what the group's words have in common
  std::vector<std::string> Palavras;
};
RECORD(ConnectedGroupModel, Numero, Cor, Tema, Palavras)

struct ConnectedWordModel {
  std::string Palavra;
  int Grupo = 0;
  int X = 0;  // the word's column at the start
  int Y = 0;  // the word's row at the start, counted from the bottom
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
  std::vector<int> Moves;  // for each attempt the number of the group that it found, or 0
};
RECORD_FROM(BasePuzzlePlay, PlayerConnectedPlay, Moves)

using PlayerConnectedPlayResult = BasePuzzleResultModel<PlayerConnectedPlay, ConnectedStatisticsModel, ConnectedModel>;
using PlayerConnectedCompleteDailyResult = BasePlayerCompleteResult<PlayerConnectedPlayResult>;
using PlayerConnectedCompleteUnlimitedResult =
    BasePlayerCompleteUnlimitedResult<PlayerConnectedPlayResult, ConnectedModel>;

}
