#include "pelto/database/Collection.h"

#include "pelto/database/Damage.h"
#include "pelto/database/Unsaved.h"
#include "platform/data/Encoding.h"
#include "platform/files/AtomicFile.h"

namespace Pelto {

namespace {

// Keeps the documents from being read at a glance, no more. All stores that exist rely on it.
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
    Collection(*this).Write(Without(damaged, CurrentText()));
  } catch (const IrreplaceableStoreError&) { throw; } catch (const StoreError& error) {
    Log::Error("The damaged documents stay where they are: {}", error.what());
  }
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

void Collection::UpdateInsertAndRemoveDocuments(const std::vector<Json>& save, const std::vector<Guid>& remove) {
  auto lock = owner_.LockCollection(Name);
  std::map<Guid, const Json*> waiting;
  for (const auto& document : save)
    if (!waiting.emplace(IdOf(document), &document).second) throw StoreError(Name + ": two documents with one Id");
  std::set<Guid> leaving(remove.begin(), remove.end());

  auto text = TextToChange();
  std::string changed;
  std::string_view rest = text;
  while (!rest.empty() && !(waiting.empty() && leaving.empty())) {
    auto line = TakeLine(rest);
    std::optional<Guid> id;
    try {
      id = IdOf(Deserialize(line));
    } catch (const StoreError&) {}  // damaged: it stays until somebody reads the store
    auto update = id ? waiting.extract(*id) : decltype(waiting)::node_type();
    if (id && leaving.erase(*id)) continue;
    changed.append(update ? Serialize(*update.mapped()) : line) += '\n';
  }
  changed += rest;
  if (!changed.empty() && !changed.ends_with('\n')) changed += '\n';
  for (const auto& document : save)
    if (waiting.contains(IdOf(document))) changed.append(Serialize(document)) += '\n';
  Write(changed);
}

void Collection::Clear() {
  auto lock = owner_.LockCollection(Name);
  if (!CurrentText().empty()) Write("");
}

void Collection::DropDamagedLines() {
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

// Older versions kept a whole copy while they rewrote a store; one that was interrupted may have left nothing else.
std::string Collection::CurrentText() const {
  if (auto unsaved = UnsavedText(FileName)) return *std::move(unsaved);
  for (const auto& file : {FileName, BackupName()}) {
    auto text = owner_.Read(file.filename());
    if (text) return *std::move(text);
    if (text.error() != std::errc::no_such_file_or_directory) throw Failure(text.error());
  }
  return {};  // never written
}

// While the disk is gone a change is made to what was written last, and stays in memory.
std::string Collection::TextToChange() const {
  try {
    return CurrentText();
  } catch (const StoreError&) {
    if (auto written = WrittenText(FileName)) return *std::move(written);
    throw;
  }
}

void Collection::Write(std::string_view text) {
  AtomicFile file(FileName, Access::OwnerOnly);
  file.Write(text);
  auto written = owner_.WasReplaced() ? std::unexpected(FolderWasReplaced) : file.Commit();
  if (!written) {
    KeepUnsaved(FileName, text, written.error());
    throw Failure(written.error());
  }
  KeepWritten(FileName, text);
  std::error_code none;
  std::filesystem::remove(BackupName(), none);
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

StoreError Collection::Failure(const std::error_code& error) const { return StoreError(Name, error); }

}
