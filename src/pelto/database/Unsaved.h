#pragma once
#include <filesystem>
#include <functional>
#include <memory>
#include <optional>
#include <set>
#include <system_error>
#include <vector>

#include "pelto/json/Json.h"
#include "platform/data/Guid.h"

// The changes that the disk doesn't have yet: they were made a moment ago, or the disk is full. Whoever reads a store
// finds them in it. A store goes by its file. All of this may be called from any thread.
namespace Pelto {

struct UnsavedChange {
  Guid Id;
  std::shared_ptr<const Json> Document;  // null if it was removed

  bool operator==(const UnsavedChange&) const = default;
};

void KeepUnsaved(const std::filesystem::path& store, UnsavedChange);  // in place of an earlier one of that document
std::vector<UnsavedChange> UnsavedChanges(const std::filesystem::path& store);
void ForgetUnsaved(const std::filesystem::path& store, const std::vector<UnsavedChange>&);
std::set<std::string> UnsavedStores(const std::filesystem::path& folder);  // the names of their files

// The changes of this store can't be written. They wait until they can.
void NoteFailure(const std::filesystem::path& store, std::error_code why);
std::optional<std::error_code> WhyUnsaved();  // none unless writing has failed
// Called with the reason when something can't be written, and not again before everything was.
void ListenToUnsaved(std::function<void(std::error_code)>);

}
