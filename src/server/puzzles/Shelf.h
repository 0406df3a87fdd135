#pragma once
#include "pelto/json/Json.h"
#include "platform/data/Guid.h"
#include "server/api/Call.h"
#include "server/puzzles/Slot.h"

namespace Server {

struct Game;

struct ShelvedPuzzle {
  Guid Id, Signature;
  Server::Slot Slot;
  Json Model;  // the record that the game gets
};

// Keeps every puzzle that players were given, so that saved progress fits it even if the game's content changes later.
class Shelf {
public:
  static const char* const Tables;
  static const char* const Models;  // a later change of the tables: what several puzzles have in common is stored once

  explicit Shelf(const Call& call) : call_(call) {}

  // A new puzzle is made outside the transaction, so a call must use this function before it writes anything.
  ShelvedPuzzle Obtain(const Game&, Slot);
  std::optional<ShelvedPuzzle> Find(const Guid& id) const;
  // Deletes the puzzle and its plays, unless a player has it open. If somebody asks for it again, it is made again.
  void LetGo(Slot);

private:
  std::optional<ShelvedPuzzle> Find(Slot, const std::string& language) const;
  void Add(Slot, const std::string& language, Json model);

  const Call& call_;
};

}
