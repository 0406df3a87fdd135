#pragma once
#include <functional>
#include <map>
#include <optional>
#include <string>
#include <vector>

#include "pelto/text/PluralVariation.h"
#include "pelto/text/TextKey.h"
#include "platform/text/Format.h"

namespace Pelto {

// Texts with a form for each kind of number, and lists of texts. The game has none of the first yet.
enum class PluralVariationTextKey { unknown };
enum class ListTextKey { unknown, saving };

// Every text that the player reads, in the player's language.
class TextService {
public:
  // Reads a file that ships with the game, by its path in the folder of such files.
  using Reader = std::function<std::optional<std::string>(const std::string& path)>;

  explicit TextService(Reader read) : read_(std::move(read)) {}

  // What the language lacks stays in English. False, and nothing changes, when there is no English either.
  bool LoadStrings(const std::string& languageCode);
  bool StringsLoaded() const { return !texts_.empty(); }
  // Some countries spell some words their own way.
  void LoadRegionalSpelling(const std::string& countryCode, const std::string& languageCode);

  // A missing text shows as the name of its key.
  std::string GetString(TextKey) const;
  std::string operator[](TextKey key) const { return GetString(key); }

  // Throws FormatError for a text that asks for more than it gets.
  template <class... Args>
  std::string GetFormat(TextKey key, const Args&... args) const {
    return Format(StoredNameOf(key), NameOf(key), {args...});
  }
  // The value is {0}, unless the arguments say it their own way.
  template <class... Args>
  std::string GetString(PluralVariationTextKey key, int value, bool useValueAsParameter = true,
                        const Args&... args) const {
    return useValueAsParameter ? Format(key, value, {value, args...}) : Format(key, value, {args...});
  }
  std::vector<std::string> GetList(ListTextKey) const;

  // The names of such texts in the strings files, without "-one" or "-list-1".
  std::map<PluralVariationTextKey, std::string> PluralVariationKeys;
  std::map<ListTextKey, std::string> ListKeys{{ListTextKey::saving, "saving"}};

private:
  using Strings = std::map<std::string, std::string>;
  using Arguments = std::vector<FormatArgument>;

  template <class Content>
  std::optional<Content> ReadFile(const std::string& name) const;
  void FillWithEnglish(Strings&, const std::string& languageCode) const;

  const std::string* Find(const std::string& storedName, const std::string& name) const;
  std::string Format(const std::string& storedName, const std::string& name, const Arguments&) const;
  std::string Format(PluralVariationTextKey, int value, const Arguments&) const;

  Reader read_;
  Strings texts_;
  PluralVariationResolver variantOf_ = nullptr;
};

}
