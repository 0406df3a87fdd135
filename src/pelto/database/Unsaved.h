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

// Readers of a store see these changes too. `store` is the path of its file. Any thread may call these functions.
namespace Pelto {

struct UnsavedChange {
  Guid Id;
  std::shared_ptr<const Json> Document;  // null if the document was removed

  bool operator==(const UnsavedChange&) const = default;
};

// Replaces an earlier change of the same document.
void KeepUnsaved(const std::filesystem::path& store, UnsavedChange);
std::vector<UnsavedChange> UnsavedChanges(const std::filesystem::path& store);
void ForgetUnsaved(const std::filesystem::path& store, const std::vector<UnsavedChange>&);
std::set<std::string> UnsavedStores(const std::filesystem::path& folder);  // returns the names of the stores' files

// Remembers that the changes of this store couldn't be written. They stay in memory until that works.
void NoteFailure(const std::filesystem::path& store, std::error_code why);
std::optional<std::error_code> WhyUnsaved();  // empty if no writing has failed
// Called with the reason when a change can't be written, and again only after all changes were written in between.
void ListenToUnsaved(std::function<void(std::error_code)>);

}
