#pragma once
#include <filesystem>
#include <map>
#include <typeindex>

#include "platform/assets/Asset.h"
#include "platform/files/BackgroundFiles.h"

namespace Platform {

class Sprite;
class AudioClip;

template <>
std::shared_ptr<const void> ReadAsset<std::string>(std::string bytes, std::string name);
template <>
std::shared_ptr<const void> ReadAsset<Sprite>(std::string bytes, std::string name);
template <>
std::shared_ptr<const void> ReadAsset<AudioClip>(std::string bytes, std::string name);

// A name is a path below the assets folder, or a GUID or word for which "references.json" gives such a path.
class Assets {
public:
  static void LookIn(const std::filesystem::path& folder) { Folder = folder; }
  static Assets& Current();

  Assets();

  template <class T>
  Asset<T> Load(const std::string& name) {
    return Asset<T>(Begin(typeid(T), PathOf(name), ReadAsset<T>));
  }
  // Loads the asset at once, for small ones that this very frame shows. Returns null if it can't be loaded.
  template <class T>
  std::shared_ptr<const T> Get(const std::string& name) {
    return Asset<T>(LoadNow(typeid(T), PathOf(name), ReadAsset<T>)).Get();
  }
  bool Has(const std::string& name) const { return disk_.Now().Exists(PathOf(name)); }

  void ReleaseUnused();  // releases the assets that no other code holds

private:
  using Key = std::pair<std::type_index, std::string>;
  using Reader = std::shared_ptr<const void> (*)(std::string bytes, std::string name);

  std::string PathOf(const std::string& name) const;
  std::shared_ptr<AssetEntry> Begin(std::type_index, std::string path, Reader);
  std::shared_ptr<AssetEntry> LoadNow(std::type_index, std::string path, Reader);
  Task<> Fetch(std::shared_ptr<AssetEntry>, Key, Reader);
  void Finish(AssetEntry&, const Key&, AssetEntry::Outcome);

  static inline std::filesystem::path Folder = "assets";

  BackgroundFiles disk_;
  std::map<std::string, std::string> references_;
  std::map<Key, std::shared_ptr<AssetEntry>> entries_;
};

}
