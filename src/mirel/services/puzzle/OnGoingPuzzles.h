#pragma once
#include "mirel/services/puzzle/BasePuzzleRepository.h"
#include "pelto/database/SaveLater.h"
#include "platform/frame/Wait.h"

namespace Mirel::Puzzle {

// Stores the puzzles of one game that the player has opened but not completed. Functions that take a language code look
// at the puzzles of all languages if the code is empty.
template <std::derived_from<BasePuzzle> T>
class OnGoingPuzzles {
public:
  // The limit is for all languages and modes together. It doesn't count the puzzle that is open.
  static constexpr std::size_t OngoingPuzzlesLimit = 30;

  explicit OnGoingPuzzles(std::shared_ptr<Database> database) : database_(std::move(database)) {}

  Task<> Load();  // reads the stored puzzles on another thread, before another function needs them
  // Returns the stored copy of the puzzle. If there is none, returns `fresh`, and removes another puzzle of the same
  // day and mode. `save` is false for a puzzle that starts anew each time it is opened.
  Task<std::shared_ptr<T>> Open(std::shared_ptr<T> fresh, std::string language, bool save = true);
  void Save(const T&);
  void Remove(Guid id);
  bool Has(std::string_view language, DateTime date, PuzzlePlayMode) const;
  std::vector<T> All() const { return Stored(); }  // only the members that all games have are set

private:
  static std::vector<T> Read(Database&);
  std::vector<T>& Stored() const;

  std::shared_ptr<Database> database_;
  // Only the `BasePuzzle` part of each puzzle, because lists of puzzles show no more. The one that was opened last is
  // at the end.
  mutable std::optional<std::vector<T>> stored_;
};

template <std::derived_from<BasePuzzle> T>
std::vector<T> OnGoingPuzzles<T>::Read(Database& database) {
  auto work = database.CreateSession();
  std::vector<T> stored;
  for (auto& puzzle : work.GetRepository<T>().ListAll()) static_cast<BasePuzzle&>(stored.emplace_back()) = *puzzle;
  std::ranges::stable_sort(stored, {}, &T::LastTimeOpened);
  return stored;
}

template <std::derived_from<BasePuzzle> T>
Task<> OnGoingPuzzles<T>::Load() {
  auto stored = co_await InBackground([database = database_] { return Read(*database); });
  if (!stored_) stored_ = std::move(stored);
}

template <std::derived_from<BasePuzzle> T>
std::vector<T>& OnGoingPuzzles<T>::Stored() const {
  if (!stored_) stored_ = Read(*database_);
  return *stored_;
}

template <std::derived_from<BasePuzzle> T>
Task<std::shared_ptr<T>> OnGoingPuzzles<T>::Open(std::shared_ptr<T> fresh, std::string language, bool save) {
  auto stored = co_await InBackground([database = database_, fresh, language] {
    auto work = database->CreateSession();
    return BasePuzzleRepository<T>(work, language).GetOnGoing(fresh->Date, fresh->PuzzlePlayMode);
  });
  bool isBegun = stored && stored->PuzzleId == fresh->PuzzleId;
  if (stored && !isBegun) Remove(stored->Id);
  auto puzzle = isBegun ? stored : fresh;
  puzzle->LastTimeOpened = fresh->LastTimeOpened;
  puzzle->Assinatura = fresh->Assinatura;  // the server has a new signature if its file was restored from a copy

  auto& others = Stored();
  std::erase_if(others, [&](const T& other) { return other.Id == puzzle->Id; });
  while (others.size() > OngoingPuzzlesLimit) Remove(others.front().Id);
  if (save || isBegun) Save(*puzzle);  // the copy of a begun one gets the time at which it was opened
  co_return puzzle;
}

template <std::derived_from<BasePuzzle> T>
void OnGoingPuzzles<T>::Save(const T& puzzle) {
  auto& stored = Stored();
  if (!std::ranges::count(stored, puzzle.Id, &T::Id)) static_cast<BasePuzzle&>(stored.emplace_back()) = puzzle;
  SaveLater(database_, std::make_shared<T>(puzzle));
}

template <std::derived_from<BasePuzzle> T>
void OnGoingPuzzles<T>::Remove(Guid id) {
  ChangeLater(database_, T::StoreName, {id});
  std::erase_if(Stored(), [&](const T& puzzle) { return puzzle.Id == id; });
}

template <std::derived_from<BasePuzzle> T>
bool OnGoingPuzzles<T>::Has(std::string_view language, DateTime date, PuzzlePlayMode mode) const {
  return std::ranges::any_of(
      Stored(), [&](const T& puzzle) { return BasePuzzleRepository<T>::IsOnGoing(puzzle, language, date, mode); });
}

}
