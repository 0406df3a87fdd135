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

// One store of the database: a file with one document on each line, in the order in which the documents were first
// saved. Every operation locks the store. Any thread may call it.
class Collection {
public:
  Collection(const Database&, std::string name);

  // Calls `next` with each document, until it returns false.
  void ForEach(const std::function<bool(const Json&)>& next) const;
  std::vector<Json> ToList() const;
  std::optional<Json> FirstOrDefault() const;

  // Makes all changes at once, or none if it fails. A document replaces the one with the same "Id". New documents are
  // added at the end.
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
