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
  Json Model;  // as the game gets it
};

// Every puzzle that has been handed out. It is kept as it was, so a later change of a maker or of its content never
// changes a puzzle under a player's saved progress.
class Shelf {
public:
  static const char* const Tables;
  static const char* const Models;  // a later change: what several puzzles have in common is kept once

  explicit Shelf(const Call& call) : call_(call) {}

  // The slot's puzzle in the caller's language. A new one is made outside the transaction, so this comes before
  // anything that the call writes.
  ShelvedPuzzle Obtain(const Game&, Slot);
  std::optional<ShelvedPuzzle> Find(const Guid& id) const;
  // Forgets the puzzle and its plays, unless a player has it open. It is made again when somebody asks for it.
  void LetGo(Slot);

private:
  std::optional<ShelvedPuzzle> Find(Slot, const std::string& language) const;
  void Add(Slot, const std::string& language, Json model);

  const Call& call_;
};

}
