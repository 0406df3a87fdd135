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

// The same order must give the same puzzle on every machine, so makers use only `Random`, and count steps, not time.
struct Order {
  Server::Slot Slot;
  std::string Language;  // a language that has the game's content
  const Server::Content& Content;
  Server::Random Random;
  Day Today = 0;  // the day on which the puzzle is made; unlimited puzzles avoid the daily ones around it
};

// Everything that differs between the games. `Play` is the record that the game sends when a puzzle has ended.
template <class Puzzle, class Play, class Statistics>
struct Rules {
  Wire::PuzzleType Type{};
  const Wire::PuzzleEndpoints* Endpoints = nullptr;
  Statistics Wire::PlayerStatisticsModel::* Record = nullptr;
  // The file or folder that a language needs for this game; empty if the game needs no words.
  std::string_view Content;

  Puzzle (*Make)(Order&) = nullptr;  // the id, the signature and the language are added later
  bool (*IsWon)(const Puzzle&, const Play&) = nullptr;

  // The following members are optional.
  std::string_view Mission;  // the mission in missions.txt that counts the wins
  // Adds a play to the game's own statistics; `Tally` has the common ones.
  void (*Count)(Statistics&, const Play&) = nullptr;
  int (*CoinsForWin)(const Play&, const Wire::PuzzleConfigModel&) = nullptr;
  // Adds members that the game doesn't send but expects in the answer.
  void (*Amend)(Json& play, const Puzzle&) = nullptr;
  void (*Configure)(Wire::PuzzleConfigModel&) = nullptr;  // fills in the configuration of this game
};

// The rules of a game, with puzzles and plays as JSON. So the endpoints are the same code for all games.
struct Game {
  template <class Puzzle, class Play, class Statistics>
  explicit Game(const Rules<Puzzle, Play, Statistics>&);

  Wire::PuzzleType Type;
  const Wire::PuzzleEndpoints& Endpoints;
  std::string_view Content, Mission;
  void (*Configure)(Wire::PuzzleConfigModel&);

  std::function<Json(Order&)> Make;
  std::function<Json(const Json& puzzle)> Renew;  // adds the default values of members that an older puzzle lacks
  std::function<Reply<bool>(const Json& puzzle, const Json& play)> IsWon;  // refuses an invalid play
  std::function<void(Wire::PlayerStatisticsModel&, const Json& play)> Count;
  std::function<int(const Json& play, const Wire::PuzzleConfigModel&)> CoinsForWin;
  // Returns a stored play as the game expects it. Members that an older play lacks get their default values.
  std::function<Json(const Json& play, const Json& puzzle)> Describe;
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
  Describe = [rules](const Json& play, const Json& puzzle) {
    auto described = ToWire(NodraConverter().ToObject<Play>(play).value());
    if (rules.Amend) rules.Amend(described, FromWire<Puzzle>(puzzle).value());
    return described;
  };
  SetTally = [rules](Wire::PlayerStatisticsModel& all, const Tally& tally) {
    CopyTally(tally, all.*rules.Record);
    return ToWire(all.*rules.Record);
  };
}

}
