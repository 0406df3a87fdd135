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

// Texts with a form for each kind of number, and lists of texts. The game has no text of the first kind yet.
enum class PluralVariationTextKey { unknown };
enum class ListTextKey { unknown, saving };

class TextService {
public:
  // `path` is relative to the folder of the strings files.
  using Reader = std::function<std::optional<std::string>(const std::string& path)>;

  explicit TextService(Reader read) : read_(std::move(read)) {}

  // Texts that the language lacks stay in English. Returns false if the English texts are missing too.
  bool LoadStrings(const std::string& languageCode);
  bool StringsLoaded() const { return !texts_.empty(); }
  // Replaces texts that are spelled differently in this country.
  void LoadRegionalSpelling(const std::string& countryCode, const std::string& languageCode);

  // Returns the name of the key if the text is missing.
  std::string GetString(TextKey) const;
  std::string operator[](TextKey key) const { return GetString(key); }

  // Throws FormatError if the text needs more arguments than it gets.
  template <class... Args>
  std::string GetFormat(TextKey key, const Args&... args) const {
    return Format(StoredNameOf(key), NameOf(key), {args...});
  }
  // If there are no other arguments, the value is {0}.
  template <class... Args>
  std::string GetString(PluralVariationTextKey key, int value, bool useValueAsParameter = true,
                        const Args&... args) const {
    return useValueAsParameter ? Format(key, value, {value, args...}) : Format(key, value, {args...});
  }
  std::vector<std::string> GetList(ListTextKey) const;

  // The names of these texts in the strings files, without "-one" or "-list-1".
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
