/*
 * Loads assets from disk and keeps one shared entry for each pair of type and path. Begin starts a
 * read in the background and returns its entry at once, while LoadNow reads before it returns.
 * Both turn bytes into a thing through Read and record the outcome through Finish, which wakes
 * those who wait. An entry leaves Loading only once, whichever way of loading gets there first.
 */
#include "platform/assets/Assets.h"

#include <nlohmann/json.hpp>

#include "platform/draw/Sprite.h"
#include "platform/frame/Engine.h"
#include "platform/log/Log.h"
#include "platform/sound/AudioClip.h"
#include "platform/text/Utf.h"

namespace Platform {

template <>
std::shared_ptr<const void> ReadAsset<std::string>(std::string bytes, std::string) {
  return std::make_shared<const std::string>(DecodeUtf8(bytes));
}
template <>
std::shared_ptr<const void> ReadAsset<Sprite>(std::string bytes, std::string name) {
  return Sprite::FromBytes(bytes, std::move(name));
}
template <>
std::shared_ptr<const void> ReadAsset<AudioClip>(std::string bytes, std::string name) {
  return AudioClip::FromBytes(std::move(bytes), std::move(name));
}

namespace {

// Turns every failure that is a std::exception into an outcome with an error text, so callers only
// check whether Thing is null. The reader gets the bare file name: "sounds/click.ogg" gives
// "click".
AssetEntry::Outcome Read(const Files& files, const std::string& path, auto read) {
  try {
    auto bytes = files.ReadBytes(path);
    if (!bytes) return {nullptr, bytes.error().message()};
    auto thing = read(std::move(*bytes), std::filesystem::path(path).stem().string());
    return {thing, thing ? "" : "its content can't be read"};
  } catch (const std::exception& error) { return {nullptr, error.what()}; }
}

std::map<std::string, std::string> ReadReferences(const Files& files) {
  auto text = files.ReadText("references.json");
  if (!text) return {};
  try {
    return nlohmann::json::parse(*text);
  } catch (const nlohmann::json::exception& error) {
    Log::Error("The references of the assets can't be read: {}", error.what());
    return {};
  }
}

}

Assets& Assets::Current() { return Engine::Current().Only<Assets>(); }

// The folder is taken here, so a later LookIn doesn't affect this object. The references are read
// through disk_, which must therefore be declared before them.
Assets::Assets() : disk_(Files(Folder)), references_(ReadReferences(disk_.Now())) {}

std::string Assets::PathOf(const std::string& name) const {
  auto reference = references_.find(name);
  return reference == references_.end() ? name : reference->second;
}

std::shared_ptr<AssetEntry> Assets::Begin(std::type_index type, std::string path, Reader read) {
  Key key{type, std::move(path)};
  // The entry may still be loading; then the new request joins that load instead of starting
  // another.
  if (auto known = entries_.find(key); known != entries_.end()) return known->second;

  auto entry = entries_[key] = std::make_shared<AssetEntry>();
  Fetch(entry, key, read).Detach();
  return entry;
}

std::shared_ptr<AssetEntry> Assets::LoadNow(std::type_index type, std::string path, Reader read) {
  Key key{type, std::move(path)};
  auto& place = entries_[key];
  if (!place) place = std::make_shared<AssetEntry>();
  // Finish erases the key if loading fails, which would leave `place` dangling. This copy keeps
  // the entry alive for the caller.
  auto entry = place;
  // This also overtakes a background read that is still running; Fetch then finds the status
  // changed and drops its own outcome.
  if (entry->Status == AssetStatus::Loading) Finish(*entry, key, Read(disk_.Now(), key.second, read));
  return entry;
}

Task<> Assets::Fetch(std::shared_ptr<AssetEntry> entry, Key key, Reader read) {
  auto outcome = co_await disk_.Run([path = key.second, read](const Files& files) { return Read(files, path, read); });
  if (entry->Status == AssetStatus::Loading) Finish(*entry, key, std::move(outcome));
}

// An asset that failed to load is forgotten, so that the next request tries again.
void Assets::Finish(AssetEntry& entry, const Key& key, AssetEntry::Outcome outcome) {
  // The result and the status must be set before Done completes, because those who wait read them
  // as soon as they resume.
  entry.Result = std::move(outcome);
  entry.Status = entry.Result.Thing ? AssetStatus::Succeeded : AssetStatus::Failed;
  if (!entry.Result.Thing) {
    Log::Warning("The asset {} can't be loaded: {}", key.second, entry.Result.Error);
    entries_.erase(key);
  }
  entry.Done.Complete();
}

void Assets::ReleaseUnused() {
  std::erase_if(entries_, [](auto& item) {
    auto& entry = item.second;
    // A count of 1 means that only the map holds the entry and only the entry holds the thing.
    // Both are checked, since code may keep the thing from Get without keeping a handle.
    return entry->Status != AssetStatus::Loading && entry.use_count() == 1 && entry->Result.Thing.use_count() == 1;
  });
}

}
