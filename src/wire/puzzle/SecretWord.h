#pragma once
#include "wire/TextMap.h"
#include "wire/puzzle/Completion.h"

namespace Wire {

struct SecretWordWordModel {
  std::string R;   // the word as it is shown
  std::string Rn;  // normalised
};
RECORD(SecretWordWordModel, R, Rn)

struct SecretWordModel {
  Guid Id;
  Guid Assinatura;
  std::string Language;
  std::string Country;
  std::string Tema;
  SecretWordWordModel PalavraSecreta;
  // The distance between a guess and the secret word is counted in this list.
  std::vector<SecretWordWordModel> Palavras;
  TextMap PalavrasAlternativas;  // for each other form of a word, the word in the list
};
RECORD(SecretWordModel, Id, Assinatura, Language, Country, Tema, PalavraSecreta, Palavras, PalavrasAlternativas)

enum class DistanceStatus { Unknown, Far, OnTheWay, Near, Correct };

struct SecretWordAttempt {
  std::string Word;  // normalised
  int Distance = 0;
  Wire::DistanceStatus DistanceStatus{};
};
RECORD(SecretWordAttempt, Word, Distance, DistanceStatus)

struct PlayerSecretWordPlay {
  Guid Puzzle;
  DateTimeOffset Date;
  TimeSpan Elapsed;
  bool GaveUp = false;
  std::vector<SecretWordAttempt> Attempts;
};
RECORD(PlayerSecretWordPlay, Puzzle, Date, Elapsed, GaveUp, Attempts)

struct PlayerSecretWordPlayRequest : PlayerSecretWordPlay {
  Guid Assinatura;
  DateTimeOffset DataDoPlayer;
};
RECORD_FROM(PlayerSecretWordPlay, PlayerSecretWordPlayRequest, Assinatura, DataDoPlayer)

using PlayerSecretWordPlayResult =
    BasePuzzleResultModel<PlayerSecretWordPlay, SecretWordStatisticsModel, SecretWordModel>;
using PlayerSecretWordCompleteDailyResult = BasePlayerCompleteResult<PlayerSecretWordPlayResult>;
using PlayerSecretWordCompleteUnlimitedResult =
    BasePlayerCompleteUnlimitedResult<PlayerSecretWordPlayResult, SecretWordModel>;

}
