#pragma once
#include "wire/puzzle/Completion.h"

namespace Wire {

// A word of the ladder, and the index of the letter that differs from the word before.
struct RungleFase {
  int Numero = 0;  // from 1
  std::string Dica;
  std::string Resposta;
  int LetraTrocadaIndice = 0;
  std::string LetraTrocada;
};
RECORD(RungleFase, Numero, Dica, Resposta, LetraTrocadaIndice, LetraTrocada)

struct RungleModel {
  Guid Id;
  Guid Assinatura;
  std::string Language;
  std::string Country;
  int Tamanho = 0;  // the number of letters in each word
  std::string StarterWord;
  std::vector<RungleFase> Fases;
};
RECORD(RungleModel, Id, Assinatura, Language, Country, Tamanho, StarterWord, Fases)

struct PlayerRunglePlay : BasePuzzlePlay {
  int WordsCompleted = 0;
  int Skips = 0;
  int TotalMistakes = 0;  // the number of mistakes that were allowed
  int MovesLeft = 0;
  bool UsedHints = false;
};
RECORD_FROM(BasePuzzlePlay, PlayerRunglePlay, WordsCompleted, Skips, TotalMistakes, MovesLeft, UsedHints)

using PlayerRunglePlayResult = BasePuzzleResultModel<PlayerRunglePlay, RungleStatisticsModel, RungleModel>;
using PlayerRungleCompleteDailyResult = BasePlayerCompleteResult<PlayerRunglePlayResult>;
using PlayerRungleCompleteUnlimitedResult = BasePlayerCompleteUnlimitedResult<PlayerRunglePlayResult, RungleModel>;

}
