#include "pelto/database/Collection.h"

#include "pelto/database/Damage.h"
#include "pelto/database/Unsaved.h"
#include "platform/data/Encoding.h"
#include "platform/files/AtomicFile.h"
#include "platform/log/Log.h"

namespace Pelto {

namespace {

// Shifted characters can't be read at a glance, which is no protection. Existing stores rely on this number.
constexpr int Shift = 71;

std::string Shifted(std::string text, int by) {
  for (char& c : text) c = char(c + by);
  return text;
}

std::string_view TakeLine(std::string_view& text) {
  auto end = std::min(text.find('\n'), text.size());
  auto line = text.substr(0, end);
  text.remove_prefix(std::min(end + 1, text.size()));
  if (line.ends_with('\r')) line.remove_suffix(1);
  return line;
}

std::string Without(const std::set<std::string_view>& lines, std::string_view text) {
  std::string others;
  while (!text.empty())
    if (auto line = TakeLine(text); !lines.contains(line)) others.append(line) += '\n';
  return others;
}

}

Collection::Collection(const Database& database, std::string name)
    : Name(std::move(name)), FileName(database.RootPath / Name), owner_(database) {}

void Collection::ForEach(const std::function<bool(const Json&)>& next) const {
  auto lock = owner_.LockCollection(Name);
  auto text = CurrentText();
  std::set<std::string_view> damaged;
  for (std::string_view rest = text; !rest.empty();) {
    auto line = TakeLine(rest);
    try {
      if (!next(Deserialize(line))) break;
    } catch (const DamagedDocument& error) {
      if (damaged.insert(line).second) Log::Error("{}", error.what());
    }
  }
  if (damaged.empty()) return;

  try {
    SetAside(FileName, fmt::format("{}\n", fmt::join(damaged, "\n")));
    Write(Without(damaged, CurrentText()));
  } catch (const StoreError& error) { Log::Error("The damaged documents stay where they are: {}", error.what()); }
}

std::vector<Json> Collection::ToList() const {
  std::vector<Json> documents;
  ForEach([&](const Json& document) {
    documents.push_back(document);
    return true;
  });
  return documents;
}

std::optional<Json> Collection::FirstOrDefault() const {
  std::optional<Json> first;
  ForEach([&](const Json& document) {
    first = document;
    return false;
  });
  return first;
}

void Collection::UpdateInsertAndRemoveDocuments(const std::vector<Json>& save, const std::vector<Guid>& remove) const {
  auto lock = owner_.LockCollection(Name);
  for (const auto& document : save) KeepUnsaved(FileName, {IdOf(document), std::make_shared<Json>(document)});
  for (const auto& id : remove) KeepUnsaved(FileName, {id});
  WriteUnsaved();
}

void Collection::WriteUnsaved() const {
  auto lock = owner_.LockCollection(Name);
  auto changes = UnsavedChanges(FileName);
  if (changes.empty()) return;
  try {
    Write(CurrentText());
    ForgetUnsaved(FileName, changes);
  } catch (const StoreError& error) {
    NoteFailure(FileName, error.Why);
    throw;
  }
}

void Collection::Clear() const {
  auto lock = owner_.LockCollection(Name);
  ForgetUnsaved(FileName, UnsavedChanges(FileName));
  if (!FileText().empty()) Write("");
}

void Collection::DropDamagedLines() const {
  auto lock = owner_.LockCollection(Name);
  auto text = CurrentText();
  std::string sound;
  for (std::string_view rest = text; !rest.empty();) {
    auto line = TakeLine(rest);
    try {
      Deserialize(line);
      sound.append(line) += '\n';
    } catch (const StoreError&) { continue; }
  }
  if (sound != text) Write(sound);
}

Guid Collection::IdOf(const Json& document) {
  auto found = document.find("Id");
  auto id =
      found != document.end() && found->is_string() ? Guid::Parse(found->get_ref<const std::string&>()) : std::nullopt;
  if (!id) throw StoreError("KeyNotFoundException - mto provavelmente o objeto nao tem a property Id");
  return *id;
}

// Returns the store's file, together with the changes that haven't been written yet. New documents are at the end.
std::string Collection::CurrentText() const {
  auto file = FileText();
  auto changes = UnsavedChanges(FileName);
  auto serialize = [&](const UnsavedChange& change) {
    return change.Document ? Serialize(*change.Document) + '\n' : std::string();
  };

  std::string text;
  std::string_view rest = file;
  while (!rest.empty() && !changes.empty()) {
    auto line = TakeLine(rest);
    auto change = std::ranges::find(changes, IdIn(line), &UnsavedChange::Id);
    if (change == changes.end()) {
      text.append(line) += '\n';
    } else {
      text += serialize(*change);
      changes.erase(change);
    }
  }
  text += rest;
  if (!text.empty() && !text.ends_with('\n')) text += '\n';
  for (const auto& change : changes) text += serialize(change);
  return text;
}

// Older versions made a backup before they wrote a store. If one was interrupted, there may be only the backup.
std::string Collection::FileText() const {
  for (const auto& file : {FileName, BackupName()}) {
    auto text = ReadWholeFile(file);
    if (text) return *std::move(text);
    if (text.error() != std::errc::no_such_file_or_directory) throw StoreError(Name, text.error());
  }
  if (!std::filesystem::exists(owner_.RootPath))
    throw StoreError(Name, std::make_error_code(std::errc::no_such_file_or_directory));
  return {};  // the store was never written
}

void Collection::Write(std::string_view text) const {
  AtomicFile file(FileName, Access::OwnerOnly);
  file.Write(text);
  if (auto written = file.Commit(); !written) throw StoreError(Name, written.error());
  std::error_code none;
  std::filesystem::remove(BackupName(), none);
}

// Returns nothing if the line is damaged. Such a line stays in the file until the store is read.
std::optional<Guid> Collection::IdIn(std::string_view line) const {
  try {
    return IdOf(Deserialize(line));
  } catch (const StoreError&) { return {}; }
}

std::string Collection::Serialize(const Json& document) const {
  auto line = owner_.Converter.ToJsonString(document);
  return owner_.Ofuscar ? ToBase64(Shifted(std::move(line), Shift)) : line;
}

Json Collection::Deserialize(std::string_view line) const {
  auto text = owner_.Ofuscar ? FromBase64(line) : std::string(line);
  if (!text) throw DamagedDocument(Name + ": a line is damaged");
  auto document = NodraConverter::Parse(owner_.Ofuscar ? Shifted(*std::move(text), -Shift) : *text);
  if (!document) throw DamagedDocument(fmt::format("{}: a line is damaged, {}", Name, document.error().ToString()));
  return *std::move(document);
}

}
