#pragma once
#include "mirel/services/puzzle/BasePuzzleRepository.h"
#include "pelto/database/Database.h"
#include "platform/files/InOrder.h"
#include "platform/frame/Wait.h"
#include "platform/log/Log.h"

namespace Mirel::Puzzle {

// The unfinished puzzles of one game on this device. The disk is used on another thread, in the order of the calls.
template <std::derived_from<BasePuzzle> T>
class OnGoingPuzzles {
public:
  static constexpr std::size_t OngoingPuzzlesLimit = 5;  // over all languages and modes

  explicit OnGoingPuzzles(std::shared_ptr<Database> database) : database_(std::move(database)) {}

  // Gives the stored copy of that puzzle, or else `fresh`, which then replaces what was stored for its day and mode.
  Task<std::shared_ptr<T>> Open(std::shared_ptr<T> fresh, std::string language, bool save = true);
  void Save(const T& puzzle) {
    Queue([copy = std::make_shared<T>(puzzle)](Session& work) { work.Save(copy); }).Detach();
  }
  void Remove(const T& puzzle) {
    Queue([copy = std::make_shared<T>(puzzle)](Session& work) { work.Remove(copy); }).Detach();
  }
  bool HasUnlimited(std::string language) const;
  Task<> Queue(std::function<void(Session&)>);  // any other change, in its turn

private:
  static void LimitOngoingPuzzles(Session&);

  std::shared_ptr<Database> database_;
  std::shared_ptr<InOrder> order_ = std::make_shared<InOrder>();
};

template <std::derived_from<BasePuzzle> T>
Task<std::shared_ptr<T>> OnGoingPuzzles<T>::Open(std::shared_ptr<T> fresh, std::string language, bool save) {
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
  auto merged = Queue(merge);
  Queue(LimitOngoingPuzzles).Detach();
  co_await merged;
  co_return *opened;
}

template <std::derived_from<BasePuzzle> T>
bool OnGoingPuzzles<T>::HasUnlimited(std::string language) const {
  order_->Finish();
  auto work = database_->CreateSession();
  try {
    return BasePuzzleRepository<T>(work, std::move(language)).GetOnGoingUnlimited() != nullptr;
  } catch (const StoreError&) { return false; }
}

// A full disk or a damaged store doesn't stop the game: it goes on with what it has in memory.
template <std::derived_from<BasePuzzle> T>
Task<> OnGoingPuzzles<T>::Queue(std::function<void(Session&)> change) {
  co_await OtherThread([order = order_, run = order_->Add([database = database_, change] {
    try {
      auto work = database->CreateSession();
      change(work);
      if (auto done = work.Complete(); !done) throw done.error();
    } catch (const std::exception& error) { Log::Error("{}", error.what()); }
  })] { run(); });
}

template <std::derived_from<BasePuzzle> T>
void OnGoingPuzzles<T>::LimitOngoingPuzzles(Session& work) {
  auto all = work.GetRepository<T>().ListAll();
  std::ranges::stable_sort(all, {}, &T::LastTimeOpened);
  for (std::size_t i = 0; i + OngoingPuzzlesLimit < all.size(); i++) work.Remove(all[i]);
}

}
