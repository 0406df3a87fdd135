/*
 * Describes a question with the answers people gave to it, and what a player made of it.
 * BaseConsensusPlay holds the part that two forms of a play share: one adds the question's text,
 * the other the number of mistakes. The aliases at the end combine the first form with the
 * statistics and the puzzle. Each RECORD line names its struct's own fields, so a renamed field
 * has to be changed there too.
 */
#pragma once
#include "wire/puzzle/Completion.h"

namespace Wire {

struct ConsensusWordModel {
  std::string Resposta;
  std::string RespostaNormalizada;
};
RECORD(ConsensusWordModel, Resposta, RespostaNormalizada)

struct ConsensusResposta {
  ConsensusWordModel Resposta;
  // Optional, so a list that is missing can be told apart from one that is empty.
  std::optional<std::vector<std::string>> RespostasAlternativas;
  double Porcentagem = 0;  // percent of the people asked who gave this answer
};
RECORD(ConsensusResposta, Resposta, RespostasAlternativas, Porcentagem)

struct ConsensusModel {
  Guid Id;
  Guid Assinatura;
  std::string Language;
  std::string Country;
  std::string Pergunta;
  std::vector<ConsensusResposta> Respostas;
};
RECORD(ConsensusModel, Id, Assinatura, Language, Country, Pergunta, Respostas)

struct PlayerConsensusPlayResposta {
  std::string Resposta;
  bool Revealed = false;
  double Porcentagem = 0;
};
RECORD(PlayerConsensusPlayResposta, Resposta, Revealed, Porcentagem)

struct BaseConsensusPlay : BasePuzzlePlay {
  std::vector<PlayerConsensusPlayResposta> Respostas;
};
RECORD_FROM(BasePuzzlePlay, BaseConsensusPlay, Respostas)

struct PlayerConsensusPlay : BaseConsensusPlay {
  std::string Pergunta;
};
RECORD_FROM(BaseConsensusPlay, PlayerConsensusPlay, Pergunta)

struct PlayerConsensusPlayRequest : BaseConsensusPlay {
  // Only this form of the play has the count; PlayerConsensusPlay, which the results contain, does
  // not.
  int TotalMistakes = 0;
};
RECORD_FROM(BaseConsensusPlay, PlayerConsensusPlayRequest, TotalMistakes)

using PlayerConsensusPlayResult = BasePuzzleResultModel<PlayerConsensusPlay, PlayerConsensusStats, ConsensusModel>;
using PlayerConsensusCompleteDailyResult = BasePlayerCompleteResult<PlayerConsensusPlayResult>;
using PlayerConsensusCompleteUnlimitedResult =
    BasePlayerCompleteUnlimitedResult<PlayerConsensusPlayResult, ConsensusModel>;

}
