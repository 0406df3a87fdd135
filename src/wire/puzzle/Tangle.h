#pragma once
#include "wire/puzzle/Completion.h"

namespace Wire {

// A step from one word to the next.
struct TangleEtapa {
  std::string Palavra;
  int IndiceLetraTrocada = -1;  // the index of the letter that has changed
};
RECORD(TangleEtapa, Palavra, IndiceLetraTrocada)

struct TangleModel {
  Guid Id;
  Guid Assinatura;
  std::string Language;
  std::string Country;
  std::string PalavraInicial;
  std::string PalavraFinal;
  std::vector<TangleEtapa> CaminhoOtimo;  // the shortest way to the final word, which is included
};
RECORD(TangleModel, Id, Assinatura, Language, Country, PalavraInicial, PalavraFinal, CaminhoOtimo)

struct PlayerTanglePlay {
  Guid Puzzle;
  DateTimeOffset Date;
  DateTimeOffset DataDoPlayer;
  TimeSpan Elapsed;
  std::string PalavraInicial;
  std::string PalavraFinal;
  std::vector<TangleEtapa> Tentativas;
  std::vector<TangleEtapa> CaminhoOtimo;
  bool SolucaoOtima = false;  // true if there is no shorter way than the player's
};
RECORD(PlayerTanglePlay, Puzzle, Date, DataDoPlayer, Elapsed, PalavraInicial, PalavraFinal, Tentativas, CaminhoOtimo,
       SolucaoOtima)

struct PlayerTanglePlayRequest : PlayerTanglePlay {
  Guid Assinatura;
  bool GaveUp = false;
};
RECORD_FROM(PlayerTanglePlay, PlayerTanglePlayRequest, Assinatura, GaveUp)

using PlayerTanglePlayResult = BasePuzzleResultModel<PlayerTanglePlay, TangleStatisticsModel, TangleModel>;
using PlayerTangleCompleteDailyResult = BasePlayerCompleteResult<PlayerTanglePlayResult>;
using PlayerTangleCompleteUnlimitedResult = BasePlayerCompleteUnlimitedResult<PlayerTanglePlayResult, TangleModel>;

}
