/*
 * Describes a quotation whose letters are replaced by numbers, and a player's play of it. The
 * puzzle and the play both consist of CryptogramCell, so one type carries the solution as well as
 * the state of each cell. The request form extends the play with Assinatura and the mistakes,
 * while the results use the plain play.
 */
#pragma once
#include "wire/puzzle/Completion.h"

namespace Wire {

enum class CryptogramLetterType { Unknown, Letter, Space, Punctuation };

struct CryptogramCell {
  int Index = 0;
  CryptogramLetterType Type{};
  // A string and not a char, because a letter with an accent takes more than one byte in UTF-8.
  std::string Character;
  std::string NormalizedChar;
  int Number = 0;  // the number that replaces the letter
  bool Revealed = false;
  bool Locked = false;
};
RECORD(CryptogramCell, Index, Type, Character, NormalizedChar, Number, Revealed, Locked)

struct CryptogramModel {
  Guid Id;
  Guid Assinatura;
  std::string Language;
  std::string Country;
  std::vector<CryptogramCell> Cells;  // the characters of the quotation
  std::string Author;
  std::string AuthorTitle;  // says who the author was
};
RECORD(CryptogramModel, Id, Assinatura, Language, Country, Cells, Author, AuthorTitle)

struct PlayerCryptogramPlay {
  Guid Puzzle;
  DateTimeOffset Date;
  DateTimeOffset DataDoPlayer;
  TimeSpan Elapsed;
  bool GaveUp = false;
  // These have the same type as the puzzle's cells, so Revealed and Locked travel with the play.
  std::vector<CryptogramCell> Cells;
};
RECORD(PlayerCryptogramPlay, Puzzle, Date, DataDoPlayer, Elapsed, GaveUp, Cells)

struct PlayerCryptogramPlayRequest : PlayerCryptogramPlay {
  Guid Assinatura;
  int TotalMistakes = 0;
};
RECORD_FROM(PlayerCryptogramPlay, PlayerCryptogramPlayRequest, Assinatura, TotalMistakes)

using PlayerCryptogramPlayResult =
    BasePuzzleResultModel<PlayerCryptogramPlay, CryptogramStatisticsModel, CryptogramModel>;
using PlayerCryptogramCompleteDailyResult = BasePlayerCompleteResult<PlayerCryptogramPlayResult>;
using PlayerCryptogramCompleteUnlimitedResult =
    BasePlayerCompleteUnlimitedResult<PlayerCryptogramPlayResult, CryptogramModel>;

}
