/*
 * Replaces the whole stored flame with the values of the server's model and stamps it with the
 * caller's day, so no field keeps an earlier value.
 */
#include "mirel/flame/FlameService.h"

namespace Mirel::Flame {

void FlameService::SetFlame(const Wire::PlayerFlameModel& flame, DateTime today) {
  PlayerFlame = {
      .PreviousState = flame.Anterior,
      .CurrentState = flame.Atual,
      .Streak = flame.DiasAcesa,
      .BestStreak = flame.MelhorSequencia,
      .NewRecord = flame.NewRecord,
      .Date = today,
      .Recuperavel = flame.Recuperavel,
      .SequenciaRecuperavel = flame.SequenciaRecuperavel,
      .QuantidadeDiasApagada = flame.DiasApagada,
  };
}

}
