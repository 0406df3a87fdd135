#pragma once
#include <map>
#include <memory>
#include <mutex>
#include <typeindex>

#include "platform/files/Files.h"
#include "server/Server.h"

namespace Server {

// One folder for each language, and folders that all languages share. Any thread may call these functions.
class Content {
public:
  explicit Content(const std::filesystem::path& folder) : Folder(folder) {}

  // Returns true for the empty path, whatever the language.
  bool Has(std::string_view path, std::string_view language) const;

  // Returns the language itself if its folder has the path, and English otherwise.
  std::string LanguageWith(std::string_view path, std::string_view language) const;

  // Constructs `T(folder of the language)` at the first call, and returns the same object from then on.
  template <class T>
  const T& Load(const std::string& language) const;

  const Files Folder;

private:
  mutable std::mutex mutex_;
  mutable std::map<std::pair<std::type_index, std::string>, std::shared_ptr<const void>> loaded_;
};

template <class T>
const T& Content::Load(const std::string& language) const {
  std::lock_guard lock(mutex_);
  auto& loaded = loaded_[{typeid(T), language}];
  if (!loaded) loaded = std::make_shared<const T>(Folder.FullPath(language));
  return *static_cast<const T*>(loaded.get());
}

}
