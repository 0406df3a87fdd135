#include "server/flame/Streak.h"

namespace Server {

namespace {

constexpr int Strongest = 3;
constexpr int DaysToRecover = 3;
constexpr int ShortestRunToRecover = 2;

// A day counts as missed only when it is over.
int DaysMissed(const Streak& streak, Day day) { return std::max(day - streak.LastPlayed - 1, 0); }
int StrengthOn(const Streak& streak, Day day) { return std::max(streak.Strength - DaysMissed(streak, day), 0); }

int DaysOut(const Streak& streak, Day day) {
  if (streak.Run == 0) return 0;
  return std::max(DaysMissed(streak, day) - streak.Strength + 1, 0);
}

Wire::FlameState StateOf(int strength) {
  using enum Wire::FlameState;
  return std::array{Apagada, Fraca, Media, Forte}.at(strength);
}

}

void Streak::Correct(Day today) {
  if (LastPlayed < Ahead.LastPlayed && Ahead.LastPlayed < today) CatchUp();
  if (LastPlayed <= today) return;
  Ahead = {.Run = Run, .Strength = Strength, .LastPlayed = LastPlayed};
  if (!CanTakeBack(today)) {
    LastPlayed = today - 1;
    return;
  }
  TakeBack();
  Play(today - 1);
}

void Streak::PlaySinceYesterday(Day today) {
  if (LastPlayed == today && CanTakeBack(today - 2)) TakeBack();
  Play(today - 1);
  Play(today);
}

void Streak::TakeBack() {
  Run = Before.Run;
  Strength = Before.Strength;
  LastPlayed = Before.LastPlayed;
}

void Streak::CatchUp() {
  Run = std::max(Run, Ahead.Run);
  Strength = std::max(Strength, Ahead.Strength);
  LastPlayed = Ahead.LastPlayed;
}

void Streak::Play(Day day) {
  if (day <= LastPlayed) return;
  Before = {.Run = Run, .Strength = Strength, .LastPlayed = LastPlayed};
  StrengthBefore = StrengthOn(*this, day);
  Strength = std::min(StrengthBefore + 1, Strongest);
  Run = StrengthBefore > 0 ? Run + 1 : 1;
  if (Run == 1) Ahead = {};
  NewRecord = Run > BestRun;
  BestRun = std::max(BestRun, Run);
  LastPlayed = day;
  RecoveryDeclined = false;
}

// The flame is as it was after the last puzzle, as if that had been yesterday.
void Streak::Recover(Day day) {
  LastPlayed = day - 1;
  RecoveredOn = day;
}

void Streak::DeclineRecovery(Day day) {
  if (CanRecover(day)) RecoveryDeclined = true;
}

bool Streak::CanRecover(Day day) const {
  int daysOut = DaysOut(*this, day);
  return daysOut > 0 && daysOut <= DaysToRecover && Run >= ShortestRunToRecover && !RecoveryDeclined;
}

Wire::PlayerFlameModel Streak::On(Day day) const {
  bool played = day <= LastPlayed;
  int now = StrengthOn(*this, day);
  int before = StrengthOn(*this, day - 1);
  if (played)
    before = StrengthBefore;
  else if (day == RecoveredOn)
    before = 0;

  return {
      .Atual = StateOf(now),
      .Anterior = StateOf(before),
      .DiasAcesa = now > 0 ? Run : 0,
      .MelhorSequencia = BestRun,
      .NewRecord = played && NewRecord,
      .Recuperavel = CanRecover(day),
      .SequenciaRecuperavel = CanRecover(day) ? Run : 0,
      .DiasApagada = DaysOut(*this, day),
  };
}

}
