/*
 * Lets several holders share the state of one load. Each Asset is a typed handle on an AssetEntry,
 * whose Thing has no type, so the T of the handle must be the one the entry was read as. A holder
 * either polls Status or awaits Loaded.
 */
#pragma once
#include <memory>
#include <string>

#include "platform/task/Task.h"

namespace Platform {

enum class AssetStatus { Loading, Succeeded, Failed };

// Any thread may call this. Returns null if the bytes aren't a T.
template <class T>
std::shared_ptr<const void> ReadAsset(std::string bytes, std::string name);

struct AssetEntry {
  struct Outcome {
    std::shared_ptr<const void> Thing;
    std::string Error;
  };

  AssetStatus Status = AssetStatus::Loading;
  Outcome Result;
  Completion<> Done;
};

template <class T>
class Asset {
public:
  explicit Asset(std::shared_ptr<AssetEntry> entry) : entry_(std::move(entry)) {}

  AssetStatus Status() const { return entry_->Status; }
  const std::string& Error() const { return entry_->Result.Error; }
  std::shared_ptr<const T> Get() const { return std::static_pointer_cast<const T>(entry_->Result.Thing); }

  // Returns null if loading failed.
  Task<std::shared_ptr<const T>> Loaded() const {
    // The copy keeps the entry alive during the wait, even if this handle is destroyed meanwhile.
    auto asset = *this;
    co_await asset.entry_->Done.Wait();
    co_return asset.Get();
  }

private:
  std::shared_ptr<AssetEntry> entry_;
};

}
