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

// One store of the database: a file with a document on each line, in the order in which they were first saved. Every
// operation holds the store's lock and may be called from any thread.
class Collection {
public:
  Collection(const Database&, std::string name);

  // Documents one after the other, until `next` gives false.
  void ForEach(const std::function<bool(const Json&)>& next) const;
  std::vector<Json> ToList() const;
  std::optional<Json> FirstOrDefault() const;

  // One rewrite of the file, all or nothing. A document takes the place of the one with its "Id"; new ones go to the
  // end.
  void UpdateInsertAndRemoveDocuments(const std::vector<Json>& save, const std::vector<Guid>& remove = {}) const;
  // Writes what is only in memory so far. If that fails, it throws, and the changes stay in memory.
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
