#include "server/flame/Streak.h"

namespace Server {

namespace {

constexpr int Strongest = 3;
constexpr int ShortestRunToRecover = 2;
constexpr int LongestTimeAhead = 14;  // in days; what is missing before a longer run is an absence

Wire::FlameState StateOf(int strength) {
  using enum Wire::FlameState;
  return std::array{Apagada, Fraca, Media, Forte}.at(strength);
}

// One day less is missing if the clock was changed after that day's puzzle.
bool Explains(int wrongBy, int daysMissing) { return daysMissing == wrongBy || daysMissing == wrongBy - 1; }

}

// The flame after the last day that was played.
struct Streak::State {
  // A day counts as missed only when it is over.
  int DaysMissed(Day day) const { return std::max(day - LastPlayed - 1, 0); }
  int StrengthOn(Day day) const { return std::max(Strength - DaysMissed(day), 0); }
  bool IsNew() const { return Run == 1; }
  int DaysOut(Day day) const { return Run > 0 ? std::max(DaysMissed(day) - Strength + 1, 0) : 0; }

  int Run = 0;
  int Strength = 0, StrengthBefore = 0;  // after and before that day's first puzzle
  Day LastPlayed = 0;
};

Streak::State Streak::After(Day today) const {
  State state;
  auto recovery = Recovered.begin();
  auto recoverUntil = [&](Day day) {  // the flame is as it was after the last puzzle, as if that had been yesterday
    for (; recovery != Recovered.end() && *recovery <= day; ++recovery)
      state.LastPlayed = std::max(state.LastPlayed, *recovery - 1);
  };
  for (Day day : std::set(Played.begin(), Played.end())) {
    if (day > today) break;
    recoverUntil(day + 1);  // yesterday's puzzle may end after the flame was lit again
    int before = state.StrengthOn(day);
    state = {.Run = before > 0 ? state.Run + 1 : 1,
             .Strength = std::min(before + 1, Strongest),
             .StrengthBefore = before,
             .LastPlayed = day};
  }
  recoverUntil(today);
  return state;
}

void Streak::Correct(Day today) {
  if (Played.empty() || CorrectRepeatedDays(today)) return;
  auto playedBy = [today](Day day) { return day <= today ? day : 0; };
  auto last = std::ranges::max_element(Played, {}, playedBy);
  if (*last > today) return CorrectFirstDays(today);
  if (*last == today || Played.back() == today - 1) return;  // the clock goes on as it was

  Day missing = *last + 1;
  int byWrongClock = int(Played.end() - last) - 1;
  if (byWrongClock == 0) byWrongClock = ClockBehind;
  if (byWrongClock == 0 && Explains(ClockSetBack, today - missing)) byWrongClock = ClockSetBack;
  ClockBehind = ClockSetBack = 0;
  for (Day end = std::min(missing + byWrongClock, today); missing < end; ++missing) Played.push_back(missing);
}

// All days lie ahead. A few days are a journey to the west, and come again soon.
void Streak::CorrectFirstDays(Day today) {
  if (std::ranges::min(Played) - today <= Strongest) return;
  auto daysBefore = std::views::iota(today - int(Played.size()), today);
  Played.insert(Played.begin(), daysBefore.begin(), daysBefore.end());
}

// The clock was set back into days that were played. If it was ahead until now, as many days are missing before them.
// If it is behind now, as many will be missing once it is right.
bool Streak::CorrectRepeatedDays(Day today) {
  int wrongBy = Played.back() + 1 - today;
  if (wrongBy < Strongest) return false;

  std::set days(Played.begin(), Played.end());
  auto first = days.find(Played.back());  // day since the flame was last out
  while (first != days.begin() && *first - *std::prev(first) <= Strongest) --first;
  if (*first > today) {
    ClockSetBack = wrongBy;
    return false;
  }

  int missing = first == days.begin() ? 0 : *first - *std::prev(first) - 1;
  bool wasAhead = Explains(wrongBy, missing) && Played.back() - *first < LongestTimeAhead;
  if (wasAhead) {
    auto daysBefore = std::views::iota(*first - missing, *first);
    Played.insert(Played.begin(), daysBefore.begin(), daysBefore.end());
  } else {
    ClockBehind = wrongBy;
  }
  return true;
}

void Streak::Play(Day day) {
  std::erase(Played, day);
  Played.push_back(day);
  NoteBest(day);
}

void Streak::PlayLate(Day day) {
  if (std::ranges::count(Played, day)) return;
  auto earlier = std::find_if(Played.rbegin(), Played.rend(), [day](Day played) { return played < day; });
  Played.insert(earlier.base(), day);
  NoteBest(Played.back());
}

void Streak::NoteBest(Day day) {
  int run = RunOn(day);
  if (run <= BestRun) return;
  BestRun = run;
  BestOn = day;
}

void Streak::PlaySinceYesterday(Day today) {
  Play(today - 1);
  Play(today);
}

void Streak::Recover(Day day) {
  if (auto state = After(day); state.IsNew()) Recovered.insert(state.LastPlayed);  // both runs become one
  Recovered.insert(day);
  NoteBest(day);
}

void Streak::DeclineRecovery(Day day) {
  if (CanRecover(day)) DeclinedOn = day;
}

int Streak::RunOn(Day day) const { return After(day).Run; }

// The flame that can be lit again. Who comes back to an open puzzle ends that before he is asked, and has a new one.
Streak::State Streak::Lost(Day day) const {
  auto state = After(day);
  return state.IsNew() ? After(state.LastPlayed - 1) : state;
}

bool Streak::CanRecover(Day day, int longest) const {
  auto state = Lost(day);
  int daysOut = state.DaysOut(day);
  bool declined = DeclinedOn > state.LastPlayed;
  return daysOut > 0 && daysOut <= longest && state.Run >= ShortestRunToRecover && !declined;
}

Wire::PlayerFlameModel Streak::On(Day day) const {
  auto state = After(day);
  bool played = std::ranges::count(Played, day) > 0;
  auto lost = Lost(day);
  bool canRecover = CanRecover(day);
  int now = state.StrengthOn(day);
  int before = state.StrengthOn(day - 1);
  if (played)
    before = state.StrengthBefore;
  else if (Recovered.contains(day))
    before = 0;

  return {
      .Atual = StateOf(now),
      .Anterior = StateOf(before),
      .DiasAcesa = now > 0 ? state.Run : 0,
      .MelhorSequencia = std::max(BestRun, state.Run),
      .NewRecord = played && BestOn == day,
      .Recuperavel = canRecover,
      .SequenciaRecuperavel = canRecover ? lost.Run : 0,
      .DiasApagada = (canRecover ? lost : state).DaysOut(day),
  };
}

}
