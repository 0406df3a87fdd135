#include "pelto/database/Unsaved.h"

#include "platform/log/Log.h"

namespace Pelto {

namespace {

std::mutex UnsavedMutex;
std::map<std::filesystem::path, std::string> Texts, Written;  // by the file of their store
std::error_code LastReason;
std::function<void(std::error_code)> Listener;

}

void KeepUnsaved(const std::filesystem::path& store, std::string_view text, std::error_code why) {
  std::unique_lock lock(UnsavedMutex);
  bool isFirst = Texts.empty();
  Texts[store] = text;
  LastReason = why;
  auto tell = isFirst ? Listener : nullptr;
  lock.unlock();

  if (isFirst) Log::Error("{} can't be written and stays in memory: {}", store.string(), why.message());
  if (tell) tell(why);
}

void KeepWritten(const std::filesystem::path& store, std::string_view text) {
  std::lock_guard lock(UnsavedMutex);
  Texts.erase(store);
  Written[store] = text;
}

void ForgetTexts(const std::filesystem::path& store) {
  std::lock_guard lock(UnsavedMutex);
  Texts.erase(store);
  Written.erase(store);
}

static std::optional<std::string> Find(const std::map<std::filesystem::path, std::string>& texts,
                                       const std::filesystem::path& store) {
  std::lock_guard lock(UnsavedMutex);
  auto text = texts.find(store);
  return text == texts.end() ? std::nullopt : std::optional(text->second);
}

std::optional<std::string> UnsavedText(const std::filesystem::path& store) { return Find(Texts, store); }
std::optional<std::string> WrittenText(const std::filesystem::path& store) { return Find(Written, store); }

std::optional<std::error_code> WhyUnsaved() {
  std::lock_guard lock(UnsavedMutex);
  return Texts.empty() ? std::nullopt : std::optional(LastReason);
}

bool WriteUnsaved(const Database& database) {
  std::vector<std::string> names;
  {
    std::lock_guard lock(UnsavedMutex);
    for (const auto& [store, text] : Texts)
      if (store.parent_path() == database.RootPath) names.push_back(store.filename());
  }
  try {
    for (const auto& name : names) Collection(database, name).UpdateInsertAndRemoveDocuments({});
    return true;
  } catch (const StoreError&) { return false; }
}

void ListenToUnsaved(std::function<void(std::error_code)> listener) {
  std::lock_guard lock(UnsavedMutex);
  Listener = std::move(listener);
}

}
