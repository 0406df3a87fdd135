/*
 * Keeps changes that aren't on disk yet in one table for the whole process, keyed by the path of
 * the store's file. A change comes in through KeepUnsaved, is copied out by UnsavedChanges and
 * leaves through ForgetUnsaved. NoteFailure marks a store as failed, and the mark stays until
 * ForgetUnsaved leaves that store without changes. One mutex guards both the table and the
 * listener.
 */
#include "pelto/database/Unsaved.h"

#include "platform/log/Log.h"

namespace Pelto {

namespace {

struct UnsavedStore {
  std::vector<UnsavedChange> Changes;
  std::error_code Failure;
};

std::mutex UnsavedMutex;
std::map<std::filesystem::path, UnsavedStore> Stores;
std::function<void(std::error_code)> Listener;

// The caller must have locked UnsavedMutex.
std::optional<std::error_code> FirstFailure() {
  // Goes by the order of the paths, not by the time of the failures.
  for (const auto& [file, store] : Stores)
    if (store.Failure) return store.Failure;
  return {};
}

}

void KeepUnsaved(const std::filesystem::path& store, UnsavedChange change) {
  std::lock_guard lock(UnsavedMutex);
  auto& changes = Stores[store].Changes;
  auto earlier = std::ranges::find(changes, change.Id, &UnsavedChange::Id);
  if (earlier == changes.end())
    changes.push_back(std::move(change));
  else
    *earlier = std::move(change);
}

std::vector<UnsavedChange> UnsavedChanges(const std::filesystem::path& store) {
  std::lock_guard lock(UnsavedMutex);
  auto found = Stores.find(store);
  return found == Stores.end() ? std::vector<UnsavedChange>() : found->second.Changes;
}

void ForgetUnsaved(const std::filesystem::path& store, const std::vector<UnsavedChange>& changes) {
  std::lock_guard lock(UnsavedMutex);
  auto found = Stores.find(store);
  if (found == Stores.end()) return;
  // Equality covers the Document pointer as well as the Id, so a newer change that has replaced a
  // listed one in the meantime is kept.
  std::erase_if(found->second.Changes, [&](const auto& change) { return std::ranges::count(changes, change) > 0; });
  // This drops Failure too, so the next failure can count as the first again.
  if (found->second.Changes.empty()) Stores.erase(found);
}

std::set<std::string> UnsavedStores(const std::filesystem::path& folder) {
  std::lock_guard lock(UnsavedMutex);
  std::set<std::string> names;
  for (const auto& [file, store] : Stores)
    if (file.parent_path() == folder) names.insert(file.filename());
  return names;
}

void NoteFailure(const std::filesystem::path& store, std::error_code why) {
  std::unique_lock lock(UnsavedMutex);
  bool isFirst = !FirstFailure();
  Stores[store].Failure = why;
  auto tell = isFirst ? Listener : nullptr;
  // The listener may call WhyUnsaved or its neighbours, which lock the same mutex, so it must run
  // unlocked.
  lock.unlock();

  if (isFirst) Log::Error("{} can't be written and stays in memory: {}", store.string(), why.message());
  if (tell) tell(why);
}

std::optional<std::error_code> WhyUnsaved() {
  std::lock_guard lock(UnsavedMutex);
  return FirstFailure();
}

void ListenToUnsaved(std::function<void(std::error_code)> listener) {
  std::lock_guard lock(UnsavedMutex);
  Listener = std::move(listener);
}

}
