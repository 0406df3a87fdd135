#pragma once
#include "wire/Wallet.h"

namespace Wire {

// The strength of the flame, which the player keeps alight by playing every day: out, weak, medium or strong.
enum class FlameState { Unknown = 0, Apagada = 10, Fraca = 20, Media = 30, Forte = 40 };

struct PlayerFlameModel {
  FlameState Atual{};
  FlameState Anterior{};    // the state before the last change
  int DiasAcesa = 0;        // the number of days in a row for which the flame has been alight
  int MelhorSequencia = 0;  // the longest series of days so far
  bool NewRecord = false;
  bool Recuperavel = false;      // whether a lost series can be bought back
  int SequenciaRecuperavel = 0;  // the length of the series after that
  int DiasApagada = 0;           // the number of days for which the flame has been out
};
RECORD(PlayerFlameModel, Atual, Anterior, DiasAcesa, MelhorSequencia, NewRecord, Recuperavel, SequenciaRecuperavel,
       DiasApagada)

struct RecuperarChamaResultModel {
  PlayerFlameModel Chama;
  WalletModel Carteira;
};
RECORD(RecuperarChamaResultModel, Chama, Carteira)

}
