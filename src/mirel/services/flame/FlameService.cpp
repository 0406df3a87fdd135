#include "mirel/services/flame/FlameService.h"

namespace Mirel::Flame {

namespace {

Wire::FlameState Known(Wire::FlameState state) {
  using enum Wire::FlameState;
  constexpr Wire::FlameState known[] = {Apagada, Fraca, Media, Forte};
  return std::ranges::count(known, state) ? state : Unknown;
}

}

void FlameService::SetFlame(const Wire::PlayerFlameModel& flame, DateTime today) {
  PlayerFlame = {
      .PreviousState = Known(flame.Anterior),
      .CurrentState = Known(flame.Atual),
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
