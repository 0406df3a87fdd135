#pragma once
#include "mirel/services/puzzle/BasePuzzleRepository.h"
#include "pelto/database/Database.h"
#include "platform/files/InOrder.h"
#include "platform/frame/Wait.h"
#include "platform/log/Log.h"

namespace Mirel::Puzzle {

// The unfinished puzzles of one game on this device. The disk is used on another thread, in the order of the calls.
// A language is a code as `BasePuzzleRepository` takes it.
template <std::derived_from<BasePuzzle> T>
class OnGoingPuzzles {
public:
  // Over all languages and modes, without the one that is open. Hardly anyone leaves so many unfinished.
  static constexpr std::size_t OngoingPuzzlesLimit = 30;

  explicit OnGoingPuzzles(std::shared_ptr<Database> database) : database_(std::move(database)) {}

  Task<> Load();  // once, before the other calls: finds out what earlier runs have stored
  // Gives the stored copy of that puzzle, or else `fresh`, which then replaces what was stored for its day and mode.
  Task<std::shared_ptr<T>> Open(std::shared_ptr<T> fresh, std::string language, bool save = true);
  // A new puzzle that is now ready for play. If the player soon leaves it as it is, it isn't kept.
  void Begin(const T& puzzle) { untouched_ = puzzle; }
  void Save(const T&);
  void Remove(const T&);
  bool Has(std::string_view language, DateTime date, PuzzlePlayMode) const;
  std::vector<T> All() const { return Stored(); }  // of each puzzle only what all games have in common
  Task<> Queue(std::function<void(Session&)>);     // any other change, in its turn

private:
  // The newest state of a puzzle, until it is being written.
  using Unwritten = std::atomic<std::shared_ptr<T>>;

  std::vector<T>& Stored() const;
  static void Note(const BasePuzzle&, std::vector<T>& stored);
  bool JoinsLastSave(const std::shared_ptr<T>&) const;
  bool IsUntouched(const T&) const;  // of the one that is open
  void LimitOngoingPuzzles();

  std::shared_ptr<Database> database_;
  std::shared_ptr<InOrder> order_ = std::make_shared<InOrder>();
  std::shared_ptr<std::vector<T>> stored_ = std::make_shared<std::vector<T>>();
  Task<> loading_ = Ready();
  std::shared_ptr<Unwritten> lastSave_;  // none if another change was queued after it
  std::optional<T> untouched_;           // the new puzzle that is open, as it was at first
};

template <std::derived_from<BasePuzzle> T>
Task<> OnGoingPuzzles<T>::Load() {
  loading_ = Queue([stored = stored_](Session& work) {
    for (auto& puzzle : work.GetRepository<T>().ListAll()) Note(*puzzle, *stored);
  });
  return loading_;
}

// Waits for the disk only if Load is still at it.
template <std::derived_from<BasePuzzle> T>
std::vector<T>& OnGoingPuzzles<T>::Stored() const {
  if (!loading_.Done()) order_->Finish();
  return *stored_;
}

template <std::derived_from<BasePuzzle> T>
Task<std::shared_ptr<T>> OnGoingPuzzles<T>::Open(std::shared_ptr<T> fresh, std::string language, bool save) {
  for (auto& puzzle : Stored())  // the clock may have been ahead
    fresh->LastTimeOpened = std::max(fresh->LastTimeOpened, puzzle.LastTimeOpened + TimeSpan::FromSeconds(1));
  auto opened = std::make_shared<std::shared_ptr<T>>(fresh);
  auto merge = [=](Session& work) {
    auto stored = BasePuzzleRepository<T>(work, language).GetOnGoing(fresh->Date, fresh->PuzzlePlayMode);
    if (stored && stored->PuzzleId == fresh->PuzzleId)
      *opened = stored;
    else if (stored)
      work.Remove(stored);
    (*opened)->LastTimeOpened = fresh->LastTimeOpened;
    (*opened)->Assinatura = fresh->Assinatura;  // it is new if the server's file was restored
    if (save) work.Save(*opened);
  };
  co_await Queue(merge);

  std::erase_if(Stored(), [&](const T& puzzle) {
    return BasePuzzleRepository<T>::IsOnGoing(puzzle, language, fresh->Date, fresh->PuzzlePlayMode);
  });
  if (save || *opened != fresh) Note(**opened, Stored());
  LimitOngoingPuzzles();
  co_return *opened;
}

template <std::derived_from<BasePuzzle> T>
bool OnGoingPuzzles<T>::IsUntouched(const T& puzzle) const {
  constexpr auto longestLook = TimeSpan::FromMinutes(1);  // who thinks for longer has begun, and his time goes on
  if (puzzle.ElapsedTime > longestLook) return false;

  auto whatIsDone = [this](T copy) {
    copy.ElapsedTime = {};
    copy.ResetCursor();
    return database_->Converter.ToNodra(copy);
  };
  return whatIsDone(puzzle) == whatIsDone(*untouched_);
}

template <std::derived_from<BasePuzzle> T>
void OnGoingPuzzles<T>::Save(const T& puzzle) {
  if (untouched_ && untouched_->Id == puzzle.Id) {
    if (IsUntouched(puzzle)) return Remove(puzzle);
    untouched_.reset();
    if (!std::ranges::count(Stored(), puzzle.Id, &T::Id)) Note(puzzle, Stored());
  }

  auto copy = std::make_shared<T>(puzzle);
  if (JoinsLastSave(copy)) return;
  auto unwritten = std::make_shared<Unwritten>(copy);
  Queue([unwritten](Session& work) { work.Save(unwritten->exchange(nullptr)); }).Detach();
  lastSave_ = unwritten;
}

// On a slow disk a player types faster than it writes. The letters must not wait in line.
template <std::derived_from<BasePuzzle> T>
bool OnGoingPuzzles<T>::JoinsLastSave(const std::shared_ptr<T>& puzzle) const {
  auto waiting = lastSave_ ? lastSave_->load() : nullptr;
  return waiting && waiting->Id == puzzle->Id && lastSave_->compare_exchange_strong(waiting, puzzle);
}

template <std::derived_from<BasePuzzle> T>
void OnGoingPuzzles<T>::Remove(const T& puzzle) {
  auto copy = std::make_shared<T>(puzzle);
  std::erase_if(Stored(), [&](const T& stored) { return stored.Id == copy->Id; });
  Queue([copy](Session& work) { work.Remove(copy); }).Detach();
}

template <std::derived_from<BasePuzzle> T>
bool OnGoingPuzzles<T>::Has(std::string_view language, DateTime date, PuzzlePlayMode mode) const {
  return std::ranges::any_of(
      Stored(), [&](const T& puzzle) { return BasePuzzleRepository<T>::IsOnGoing(puzzle, language, date, mode); });
}

// A full disk or a damaged store doesn't stop the game: it goes on with what it has in memory.
template <std::derived_from<BasePuzzle> T>
Task<> OnGoingPuzzles<T>::Queue(std::function<void(Session&)> change) {
  lastSave_.reset();
  co_await OtherThread([order = order_, run = order_->Add([database = database_, change] {
    try {
      auto work = database->CreateSession();
      change(work);
      if (auto done = work.Complete(); !done) throw done.error();
    } catch (const std::exception& error) { Log::Error("{}", error.what()); }
  })] { run(); });
}

template <std::derived_from<BasePuzzle> T>
void OnGoingPuzzles<T>::Note(const BasePuzzle& puzzle, std::vector<T>& stored) {
  static_cast<BasePuzzle&>(stored.emplace_back()) = puzzle;
}

template <std::derived_from<BasePuzzle> T>
void OnGoingPuzzles<T>::LimitOngoingPuzzles() {
  auto& stored = Stored();
  while (stored.size() > OngoingPuzzlesLimit + 1) Remove(*std::ranges::min_element(stored, {}, &T::LastTimeOpened));
}

}
