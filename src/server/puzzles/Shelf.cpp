#include "server/puzzles/Shelf.h"

#include "server/content/Content.h"
#include "server/puzzles/Game.h"
#include "server/store/Database.h"

namespace Server {

namespace {

struct Row {
  Guid Signature;
  Wire::PuzzleType Game{};
  Server::Mode Mode{};
  int Number = 0;
  std::string Language;  // empty if the game has no words
  Json Model;
};

std::string NameOf(Slot slot, std::string_view language) {
  return fmt::format("{}/{}/{}/{}", int(slot.Game), int(slot.Mode), slot.Number, language);
}

}

const char* const Shelf::Tables = R"(
  CREATE TABLE IF NOT EXISTS puzzles (
    id TEXT PRIMARY KEY,
    signature TEXT,
    game INTEGER,
    mode INTEGER,
    number INTEGER,
    language TEXT,
    model TEXT,
    UNIQUE (game, mode, number, language));)";

ShelvedPuzzle Shelf::Obtain(const Game& game, Slot slot) {
  auto language = game.Content.empty() ? "" : call_.Content.LanguageWith(game.Content, call_.Language);
  if (auto puzzle = Find(slot, language)) return *puzzle;

  Order order{.Slot = slot,
              .Language = language,
              .Content = call_.Content,
              .Random = Random(NameOf(slot, language)),
              .Today = DayOf(call_.Now)};
  Json model;
  call_.Database.Outside([&] { model = game.Make(order); });
  Add(slot, language, std::move(model));
  return Find(slot, language).value();
}

std::optional<ShelvedPuzzle> Shelf::Find(const Guid& id) const {
  auto row = call_.Database.FirstRow<Row>(
      "SELECT signature, game, mode, number, language, model FROM puzzles WHERE id = ?", id);
  if (!row) return {};

  auto& model = row->Model;
  model["Id"] = id.ToString();
  model["Assinatura"] = row->Signature.ToString();
  model["Language"] = row->Language.empty() ? call_.Language : row->Language;
  if (model.contains("Country")) model["Country"] = call_.Country;
  return ShelvedPuzzle{
      .Id = id, .Signature = row->Signature, .Slot = {row->Game, row->Mode, row->Number}, .Model = std::move(model)};
}

std::optional<ShelvedPuzzle> Shelf::Find(Slot slot, const std::string& language) const {
  constexpr auto sql = "SELECT id FROM puzzles WHERE game = ? AND mode = ? AND number = ? AND language = ?";
  auto id = call_.Database.Value<Guid>(sql, slot.Game, slot.Mode, slot.Number, language);
  return id ? Find(*id) : std::nullopt;
}

// Another call may have made the same puzzle meanwhile. The first one stays.
void Shelf::Add(Slot slot, const std::string& language, Json model) {
  auto id = Guid::FromName(Guid::One, NameOf(slot, language) + model.dump());
  call_.Database.Run(
      "INSERT OR IGNORE INTO puzzles (id, signature, game, mode, number, language, model) VALUES (?, ?, ?, ?, ?, ?, ?)",
      id, Guid::Random(), slot.Game, slot.Mode, slot.Number, language, model);
}

}
