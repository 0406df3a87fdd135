/*
 * Finds the puzzle of a slot and language, or makes and stores it on the first request. The
 * puzzles table holds identity and place, and the models table holds the compressed content, which
 * equal puzzles share. Obtain looks up, makes, adds and looks up again, so a new puzzle and an old
 * one take the same way to the caller. LetGo removes the content but keeps the puzzle's row, and
 * Obtain can fill it again later.
 */
#include "server/puzzles/Shelf.h"

#include "server/content/Content.h"
#include "server/games/Games.h"
#include "server/puzzles/Packed.h"
#include "server/store/Database.h"

namespace Server {

namespace {

// The fields have the order of the columns that Find selects.
struct Row {
  Guid Signature;
  Wire::PuzzleType Game{};
  Server::Mode Mode{};
  int Number = 0;
  std::string Language;  // empty if the game has no words
  std::string Model;     // compressed by `Pack`
};

// This name seeds the random numbers and goes into the puzzle's id, so another format would give
// other puzzles and ids for the same slots.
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

// The JSON must be copied before the update overwrites it with ids. At first each puzzle has its
// own model; Add lets later ones share. The triggers delete a model once the last puzzle that uses
// it is deleted or gets another model, and the index keeps that check fast.
const char* const Shelf::Models = R"(
  CREATE TABLE models (id TEXT PRIMARY KEY, json TEXT);
  INSERT INTO models (id, json) SELECT id, model FROM puzzles;
  UPDATE puzzles SET model = id;
  CREATE INDEX puzzles_by_model ON puzzles (model);
  CREATE TRIGGER replace_model AFTER UPDATE OF model ON puzzles BEGIN
    DELETE FROM models WHERE id = old.model AND NOT EXISTS (SELECT 1 FROM puzzles WHERE model = old.model);
  END;
  CREATE TRIGGER delete_model AFTER DELETE ON puzzles BEGIN
    DELETE FROM models WHERE id = old.model AND NOT EXISTS (SELECT 1 FROM puzzles WHERE model = old.model);
  END)";

ShelvedPuzzle Shelf::Obtain(const Game& game, Slot slot) {
  // A game without content has one puzzle for all languages, so the caller's language stays out of
  // the lookup.
  auto language = game.Content.empty() ? "" : call_.Content.LanguageWith(game.Content, call_.Language);
  if (auto puzzle = Find(slot, language)) return *puzzle;

  // The seed depends only on slot and language, so calls that make the same puzzle at once draw
  // the same random numbers.
  Order order{.Slot = slot,
              .Language = language,
              .Content = call_.Content,
              .Random = Random(NameOf(slot, language)),
              .Today = DayOf(call_.Now)};
  Json model;
  call_.Database.Outside([&] { model = game.Make(order); });
  Add(slot, language, std::move(model));
  // Reads the puzzle back instead of returning the new model, because Add may have kept another
  // call's puzzle, and Find fills in the fields for this caller.
  return Find(slot, language).value();
}

// The join skips a puzzle whose model is null, so one that was let go counts as missing and Obtain
// makes it again.
std::optional<ShelvedPuzzle> Shelf::Find(const Guid& id) const {
  auto row = call_.Database.FirstRow<Row>(
      "SELECT signature, game, mode, number, language, json FROM puzzles JOIN models ON models.id = model "
      "WHERE puzzles.id = ?",
      id);
  if (!row) return {};

  auto model = GameOf(row->Game).Renew(Unpack(row->Model));
  // These fields aren't taken from the stored model: several puzzles may share it, and the country
  // depends on the caller.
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

// Another call may have made the same puzzle in the meantime. The first one is kept.
void Shelf::Add(Slot slot, const std::string& language, Json model) {
  // Equal content gives an equal model id, so it is stored once. The puzzle's id includes the slot
  // and language as well, so that puzzles with the same content stay distinct.
  auto modelId = Guid::FromName(Guid::One, model.dump());
  auto id = Guid::FromName(Guid::One, NameOf(slot, language) + model.dump());
  call_.Database.Run("INSERT OR IGNORE INTO models (id, json) VALUES (?, ?)", modelId, Pack(model));
  // On a conflict, a row whose model was let go gets the new one and keeps its id and signature,
  // so earlier plays still refer to it. A row that has a model stays unchanged.
  call_.Database.Run(R"(
    INSERT INTO puzzles (id, signature, game, mode, number, language, model) VALUES (?, ?, ?, ?, ?, ?, ?)
    ON CONFLICT DO UPDATE SET model = excluded.model WHERE model IS NULL)",
                     id, Guid::Random(), slot.Game, slot.Mode, slot.Number, language, modelId);
}

// Applies to the slot in all languages, and a single open start keeps them all. The puzzle's row
// stays because plays refer to it and take their language from it. Results and times also stay;
// only the content and the recorded moves go.
void Shelf::LetGo(Slot slot) {
  constexpr auto sql = R"(
    UPDATE puzzles SET model = NULL WHERE game = ?1 AND mode = ?2 AND number = ?3 AND NOT EXISTS (
      SELECT 1 FROM players JOIN starts ON player = players.id
      WHERE starts.game = ?1 AND starts.mode = ?2 AND starts.number = ?3))";
  // No row changes if a player has the slot open or it has no puzzle, and then the plays must keep
  // their content.
  if (call_.Database.Run(sql, slot.Game, slot.Mode, slot.Number) == 0) return;
  call_.Database.Run("UPDATE plays SET play = '' WHERE game = ? AND mode = ? AND number = ?", slot.Game, slot.Mode,
                     slot.Number);
}

}
