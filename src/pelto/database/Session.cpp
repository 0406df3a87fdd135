/*
 * Collects saves and removals in memory and writes them when the session is completed. documents_
 * tracks one entry for each class and Id, so repeated reads give the same object, and touched_
 * lists the changes by class. Reads take documents from the store and then swap in the tracked
 * objects. After Complete, further reads, saves and removals throw.
 */
#include "pelto/database/Session.h"

#include "pelto/database/Damage.h"

namespace Pelto {

static const Guid& IdOf(const ClassDescription& type, const void* document) {
  const auto* id = type.StoreName.empty() ? nullptr : type.Find("Id", document);
  // A class needs both a store name and an "Id" member to be tracked.
  if (!id) throw std::logic_error(fmt::format("{} nao herda de IRoot", type.Name));
  return *static_cast<const Guid*>(id);
}

void Session::Save(const ClassDescription& type, Object document) {
  CheckOpen();
  auto& tracked = Find(type, document);
  // A second save adds nothing. The object is turned into JSON only in Complete, so changes made
  // to it after the first save are still written.
  if (tracked.Saved) return;
  if (tracked.Removed) throw std::logic_error("IRoot marked to be removed");

  tracked.Saved = true;
  // Later reads must return the object that will be written, not the one read earlier.
  if (tracked.Read) tracked.Read = document;
  ChangesOf(type).Saved.push_back(std::move(document));
}

void Session::Remove(const ClassDescription& type, Object document) {
  CheckOpen();
  auto& tracked = Find(type, document);
  if (tracked.Saved) throw std::logic_error("IRoot marked to be saved");

  // From now on Attach hides the document and Save refuses it.
  tracked = {.Read = nullptr, .Removed = true};
  ChangesOf(type).Removed.push_back(std::move(document));
}

std::expected<void, StoreError> Session::Complete() {
  CheckOpen();
  // Set before the writing, so a session whose writing failed can't be used again either.
  committed_ = true;
  // Each class is a change of its own, in the order of first use. If the second store fails, the
  // first stays written and the third isn't tried.
  for (const auto& [type, saved, removed] : touched_) {
    std::vector<Json> documents;
    std::vector<Guid> leaving;
    for (const auto& document : saved) documents.push_back(owner_.Converter.Build(document.get(), ClassForm(*type)));
    for (const auto& document : removed) leaving.push_back(IdOf(*type, document.get()));
    try {
      owner_.GetCollection(type->StoreName).UpdateInsertAndRemoveDocuments(documents, leaving);
    } catch (const StoreError& error) { return std::unexpected(error); }
  }
  return {};
}

std::vector<Session::Object> Session::Read(const ClassDescription& type, Object (*make)(), const Test& test, int skip,
                                           int limit) {
  CheckOpen();
  std::vector<Object> found;
  // The check at the end of the loop comes after a document is added, so a limit of 0 would never
  // match there.
  if (limit == 0) return found;
  ForEach(type, make, [&](Object document) {
    if (test && !test(document.get())) return true;
    // With `skip` 2, the first two matches are passed over and the third is kept. Only matches
    // count.
    if (skip-- > 0) return true;
    found.push_back(std::move(document));
    return int(found.size()) != limit;
  });
  // The test saw the document as stored; the caller gets the tracked object, with changes made in
  // this session.
  for (auto& document : found) document = Attach(type, std::move(document));
  std::erase(found, nullptr);  // these documents were removed in this session
  return found;
}

int Session::Count(const ClassDescription& type, Object (*make)(), const Test& test) const {
  int count = 0;
  // Counts what is stored and attaches nothing, so the session's own changes don't matter here.
  ForEach(type, make, [&](Object document) {
    if (!test || test(document.get())) count++;
    return true;
  });
  return count;
}

void Session::ForEach(const ClassDescription& type, Object (*make)(), const std::function<bool(Object)>& next) const {
  owner_.GetCollection(type.StoreName).ForEach([&](const Json& node) {
    auto document = make();
    auto read = owner_.Converter.Read(document.get(), node, ClassForm(type));
    // Concerns just this document; the reading goes on with the others.
    if (!read) throw DamagedDocument(fmt::format("{}: {}", type.StoreName, read.error().ToString()));
    return next(std::move(document));
  });
}

Session::Object Session::Attach(const ClassDescription& type, Object document) {
  auto& tracked = Find(type, document);
  if (tracked.Removed) return nullptr;
  if (!tracked.Read) tracked.Read = std::move(document);
  return tracked.Read;
}

Session::Tracked& Session::Find(const ClassDescription& type, const Object& document) {
  // Creates an empty entry when the Id is seen for the first time.
  return documents_[{&type, IdOf(type, document.get())}];
}

Session::Changes& Session::ChangesOf(const ClassDescription& type) {
  auto found = std::ranges::find(touched_, &type, &Changes::Class);
  return found != touched_.end() ? *found : touched_.emplace_back(&type);
}

void Session::CheckOpen() const {
  if (committed_) throw std::logic_error("sessão ja commitada");
}

const ClassDescription& Session::Registered(const std::type_info& type) const {
  return owner_.Converter.Settings.ClassOf(type);
}

}
