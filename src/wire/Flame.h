#pragma once
#include "wire/Wallet.h"

namespace Wire {

// How strong the flame burns that the player keeps alight by playing every day: out, weak, medium, strong.
enum class FlameState { Unknown = 0, Apagada = 10, Fraca = 20, Media = 30, Forte = 40 };

struct PlayerFlameModel {
  FlameState Atual{};
  FlameState Anterior{};    // before the last change
  int DiasAcesa = 0;        // days in a row that it has been alight
  int MelhorSequencia = 0;  // the most days in a row ever
  bool NewRecord = false;
  bool Recuperavel = false;      // a lost streak can be bought back …
  int SequenciaRecuperavel = 0;  // … and is then this long again
  int DiasApagada = 0;           // days that it has been out
};
RECORD(PlayerFlameModel, Atual, Anterior, DiasAcesa, MelhorSequencia, NewRecord, Recuperavel, SequenciaRecuperavel,
       DiasApagada)

// The answer to buying the flame back.
struct RecuperarChamaResultModel {
  PlayerFlameModel Chama;
  WalletModel Carteira;
};
RECORD(RecuperarChamaResultModel, Chama, Carteira)

}
