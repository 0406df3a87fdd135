/*
 * Describes a puzzle about a single word, and a player's play of it. The play repeats the word in
 * both its forms, so it can be read without the puzzle. The request form adds Assinatura and
 * DataDoPlayer; the results are built from the plain play and have neither of them in it.
 */
#pragma once
#include "wire/puzzle/Completion.h"

namespace Wire {

struct PasswordModel {
  Guid Id;
  Guid Assinatura;
  std::string Language;
  std::string Country;
  std::string Palavra;
  std::string PalavraNormalizada;
};
RECORD(PasswordModel, Id, Assinatura, Language, Country, Palavra, PalavraNormalizada)

struct PlayerPasswordPlay {
  Guid Puzzle;
  DateTimeOffset Date;
  TimeSpan Elapsed;
  bool GaveUp = false;
  std::string Palavra;
  std::string PalavraNormalizada;
  std::vector<std::string> Tentativas;
};
RECORD(PlayerPasswordPlay, Puzzle, Date, Elapsed, GaveUp, Palavra, PalavraNormalizada, Tentativas)

struct PlayerPasswordPlayRequest : PlayerPasswordPlay {
  Guid Assinatura;
  DateTimeOffset DataDoPlayer;
};
RECORD_FROM(PlayerPasswordPlay, PlayerPasswordPlayRequest, Assinatura, DataDoPlayer)

using PlayerPasswordPlayResult = BasePuzzleResultModel<PlayerPasswordPlay, PasswordStatisticsModel, PasswordModel>;
using PlayerPasswordCompleteDailyResult = BasePlayerCompleteResult<PlayerPasswordPlayResult>;
using PlayerPasswordCompleteUnlimitedResult =
    BasePlayerCompleteUnlimitedResult<PlayerPasswordPlayResult, PasswordModel>;

}
