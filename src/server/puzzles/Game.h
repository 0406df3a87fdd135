#pragma once
#include <functional>

#include "server/api/Registry.h"
#include "server/calendar/Day.h"
#include "server/puzzles/Random.h"
#include "server/puzzles/Slot.h"
#include "server/puzzles/Tally.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Wire {
struct PuzzleConfigModel;
}

namespace Server {

// What a maker is asked for. The same order must give the same puzzle on every machine, so chance comes from `Random`
// alone, and searches are limited by steps and never by the clock.
struct Order {
  Server::Slot Slot;
  std::string Language;  // one that has the game's content
  const Server::Content& Content;
  Server::Random Random;
  Day Today = 0;  // when the puzzle is made, which is all that an unlimited one knows of the daily ones around it
};

// All that differs between games. `Play` is what the game sends when a puzzle ends.
template <class Puzzle, class Play, class Statistics>
struct Rules {
  Wire::PuzzleType Type{};
  const Wire::PuzzleEndpoints* Endpoints = nullptr;
  Statistics Wire::PlayerStatisticsModel::* Record = nullptr;
  std::string_view Content;  // what a language's folder must have for this game; empty if it needs no words

  Puzzle (*Make)(Order&) = nullptr;  // id, signature and language are filled in afterwards
  bool (*IsWon)(const Puzzle&, const Play&) = nullptr;

  // These may be left out.
  std::string_view Mission;                           // which its wins count for, in missions.txt
  void (*Count)(Statistics&, const Play&) = nullptr;  // adds a play to the game's own figures; the tally is counted
  int (*CoinsForWin)(const Play&, const Wire::PuzzleConfigModel&) = nullptr;
  void (*Amend)(Json& play, const Puzzle&) = nullptr;     // adds what the game expects back but doesn't send
  void (*Configure)(Wire::PuzzleConfigModel&) = nullptr;  // fills in the game's own part
};

// A game's rules with puzzles and plays as JSON, so that the endpoints are written once for all games.
struct Game {
  template <class Puzzle, class Play, class Statistics>
  explicit Game(const Rules<Puzzle, Play, Statistics>&);

  Wire::PuzzleType Type;
  const Wire::PuzzleEndpoints& Endpoints;
  std::string_view Content, Mission;
  void (*Configure)(Wire::PuzzleConfigModel&);

  std::function<Json(Order&)> Make;
  std::function<Json(const Json& puzzle)> Renew;  // gives defaults to what a puzzle of an earlier version lacks
  std::function<Reply<bool>(const Json& puzzle, const Json& play)> IsWon;  // refuses a play that can't be read
  std::function<void(Wire::PlayerStatisticsModel&, const Json& play)> Count;
  std::function<int(const Json& play, const Wire::PuzzleConfigModel&)> CoinsForWin;
  std::function<void(Json& play, const Json& puzzle)> Amend;
  // Writes the tally into the game's record, and returns that record.
  std::function<Json(Wire::PlayerStatisticsModel&, const Tally&)> SetTally;
};

template <class Record>
Reply<Record> FromWire(const Json& json) {
  auto record = NodraConverter(NodraSettings::ModelSettings()).ToObject<Record>(json);
  if (!record) return Refuse(record.error().ToString(), ApiResponseStatus::InputError);
  return std::move(*record);
}

template <std::derived_from<Wire::BaseStatisticsModel> Statistics>
void CopyTally(const Tally& tally, Statistics& statistics) {
  static_cast<Wire::BaseStatisticsModel&>(statistics) = tally;
  if constexpr (requires { statistics.Wins; }) statistics.Wins = tally.Wins;
}

template <class Puzzle, class Play, class Statistics>
Game::Game(const Rules<Puzzle, Play, Statistics>& rules)
    : Type(rules.Type),
      Endpoints(*rules.Endpoints),
      Content(rules.Content),
      Mission(rules.Mission),
      Configure(rules.Configure) {
  Make = [rules](Order& order) { return ToWire(rules.Make(order)); };
  Renew = [](const Json& puzzle) { return ToWire(NodraConverter().ToObject<Puzzle>(puzzle).value()); };
  IsWon = [rules](const Json& puzzle, const Json& json) -> Reply<bool> {
    auto play = FromWire<Play>(json);
    if (!play) return std::unexpected(play.error());
    return rules.IsWon(FromWire<Puzzle>(puzzle).value(), *play);
  };
  Count = [rules](Wire::PlayerStatisticsModel& all, const Json& play) {
    if (rules.Count) rules.Count(all.*rules.Record, FromWire<Play>(play).value());
  };
  CoinsForWin = [rules](const Json& play, const Wire::PuzzleConfigModel& config) {
    return rules.CoinsForWin ? rules.CoinsForWin(FromWire<Play>(play).value(), config) : 0;
  };
  Amend = [rules](Json& play, const Json& puzzle) {
    if (rules.Amend) rules.Amend(play, FromWire<Puzzle>(puzzle).value());
  };
  SetTally = [rules](Wire::PlayerStatisticsModel& all, const Tally& tally) {
    CopyTally(tally, all.*rules.Record);
    return ToWire(all.*rules.Record);
  };
}

}
