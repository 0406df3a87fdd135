#pragma once
#include <filesystem>
#include <functional>
#include <optional>
#include <vector>

#include "pelto/database/StoreError.h"
#include "pelto/json/Json.h"
#include "platform/data/Guid.h"

namespace Pelto {

class Database;

// A file with one document on each line, in the order in which they were first saved. Any thread may call this.
class Collection {
public:
  Collection(const Database&, std::string name);

  // Stops when `next` returns false.
  void ForEach(const std::function<bool(const Json&)>& next) const;
  std::vector<Json> ToList() const;
  std::optional<Json> FirstOrDefault() const;

  // Makes all changes or none. A document replaces the one with the same "Id", new ones are added at the end.
  void UpdateInsertAndRemoveDocuments(const std::vector<Json>& save, const std::vector<Guid>& remove = {}) const;
  // Writes the changes that are only in memory. If that fails, it throws and the changes stay in memory.
  void WriteUnsaved() const;
  void Clear() const;
  void DropDamagedLines() const;

  static Guid IdOf(const Json& document);

  const std::string Name;
  const std::filesystem::path FileName;

private:
  std::string CurrentText() const;
  std::string FileText() const;
  void Write(std::string_view text) const;
  std::string Serialize(const Json&) const;
  Json Deserialize(std::string_view line) const;
  std::optional<Guid> IdIn(std::string_view line) const;

  std::filesystem::path BackupName() const { return FileName.string() + "_tmpbkp"; }

  const Database& owner_;
};

}
