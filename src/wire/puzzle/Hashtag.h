#pragma once
#include "wire/puzzle/Completion.h"
#include "wire/puzzle/Position.h"

namespace Wire {

// A row or a column of the board.
struct HashtagWordModel {
  std::string RespostaNormalizada;
  int Length = 0;
  PositionModel Posicao;  // X is 0 for a row, Y is 0 for a column
};
RECORD(HashtagWordModel, RespostaNormalizada, Length, Posicao)

struct HashtagModel {
  Guid Id;
  Guid Assinatura;
  std::string Language;
  std::string Country;
  std::vector<HashtagWordModel> Respostas;
  std::vector<HashtagWordModel> RespostasEmbaralhadas;  // the scrambled board at the start
};
RECORD(HashtagModel, Id, Assinatura, Language, Country, Respostas, RespostasEmbaralhadas)

struct PlayerHashtagPlay {
  Guid Puzzle;
  DateTimeOffset Date;
  TimeSpan Elapsed;
  bool GaveUp = false;
  int MovimentosRestantes = 0;  // the number of moves that are left
  std::vector<HashtagWordModel> Respostas;
  std::vector<HashtagWordModel> EstadoFinal;  // the board at the end, in the order of the answers
};
RECORD(PlayerHashtagPlay, Puzzle, Date, Elapsed, GaveUp, MovimentosRestantes, Respostas, EstadoFinal)

struct PlayerHashtagComplete : PlayerHashtagPlay {
  Guid Assinatura;
  DateTimeOffset DataDoPlayer;
};
RECORD_FROM(PlayerHashtagPlay, PlayerHashtagComplete, Assinatura, DataDoPlayer)

using PlayerHashtagPlayResult = BasePuzzleResultModel<PlayerHashtagPlay, PlayerHashtagStats, HashtagModel>;
using PlayerHashtagCompleteDailyResult = BasePlayerCompleteResult<PlayerHashtagPlayResult>;
using PlayerHashtagCompleteUnlimitedResult = BasePlayerCompleteUnlimitedResult<PlayerHashtagPlayResult, HashtagModel>;

}
