#include "server/flame/Streak.h"

namespace Server {

namespace {

constexpr int Strongest = 3;
constexpr int ShortestRunToRecover = 2;
constexpr int DaysToRecover = 3;

Wire::FlameState StateOf(int strength) {
  using enum Wire::FlameState;
  return std::array{Apagada, Fraca, Media, Forte}.at(strength);
}

}

// The flame at the end of a day.
struct Streak::State {
  void Weaken(Day today);
  void LightAgain();
  void Feed();

  int DaysOut(Day today) const { return OutSince > 0 ? today - OutSince + 1 : 0; }
  bool CanRecover(Day today, int mostDaysOut) const { return LostRun > 0 && DaysOut(today) <= mostDaysOut; }

  int Run = 0, BestRun = 0;
  int Strength = 0;
  // The strength before the last change on this day.
  int StrengthBefore = 0;
  int LostRun = 0;   // the length of the run that was lost; 0 again on the second day of a new run
  Day OutSince = 0;  // the first day on which the lost flame was out, or 0
  bool IsRecord = false;
};

void Streak::State::Weaken(Day today) {
  if (Strength == 0) return;
  --Strength;
  if (Strength > 0) return;
  if (LostRun == 0) OutSince = today;
  // A run of one day isn't worth recovering.
  if (Run >= ShortestRunToRecover) LostRun = std::exchange(Run, 0);
}

void Streak::State::LightAgain() {
  Run += std::exchange(LostRun, 0);
  OutSince = 0;
  Strength = std::min(Run, Strongest);
  StrengthBefore = 0;
}

void Streak::State::Feed() {
  Run = Strength > 0 ? Run + 1 : 1;
  if (Run > 1) LostRun = 0;
  if (LostRun == 0) OutSince = 0;
  StrengthBefore = Strength;
  Strength = std::min(Strength + 1, Strongest);
}

Streak::State Streak::After(Day today) const {
  State state{.BestRun = BestRun};
  for (Day day = Played.empty() ? today : *Played.begin(); day <= today; ++day) {
    state.StrengthBefore = state.Strength;
    if (!Played.contains(day - 1)) state.Weaken(day);
    if (Recovered.contains(day)) state.LightAgain();
    if (DeclinedOn == day) state.LostRun = 0;
    if (Played.contains(day)) state.Feed();
    state.IsRecord = state.Run > state.BestRun;
    state.BestRun = std::max(state.Run, state.BestRun);
  }
  return state;
}

void Streak::PlaySinceYesterday(Day today) {
  Play(today - 1);
  Play(today);
}

bool Streak::TakesRecovery(Day day) const { return After(day).CanRecover(day, DaysToRecover + 7); }

Wire::PlayerFlameModel Streak::On(Day day) const {
  auto state = After(day);
  bool canRecover = state.CanRecover(day, DaysToRecover);
  return {
      .Atual = StateOf(state.Strength),
      .Anterior = StateOf(state.StrengthBefore),
      .DiasAcesa = state.Strength > 0 ? state.Run : 0,
      .MelhorSequencia = state.BestRun,
      .NewRecord = state.IsRecord,
      .Recuperavel = canRecover,
      .SequenciaRecuperavel = canRecover ? state.LostRun : 0,
      .DiasApagada = state.DaysOut(day),
  };
}

}
