/*
 * Loads the texts of a language from JSON files through the reader and looks them up by stored
 * name. LoadStrings has to run first, since LoadRegionalSpelling only overwrites texts that are
 * already loaded. Lookups that find no text log it and return the name of the key, so the caller
 * still has something to show.
 */
#include "pelto/text/TextService.h"

#include "pelto/json/NodraConverter.h"
#include "platform/log/Log.h"
#include "platform/text/Text.h"

namespace Pelto {

static const std::string DefaultLanguage = "en";

bool TextService::LoadStrings(const std::string& languageCode) {
  auto variantOf = PluralVariationResolverFor(languageCode);
  // An unreadable file counts as an empty one here, so a language without a file can still be
  // filled up with English.
  auto texts = ReadFile<Strings>("strings_" + languageCode).value_or(Strings());
  if (languageCode != DefaultLanguage) FillWithEnglish(texts, languageCode);
  if (texts.empty()) return false;

  // Texts and plural rule change together, and only after loading has succeeded. On failure, the
  // previous language stays in use.
  texts_ = std::move(texts);
  variantOf_ = variantOf;
  return true;
}

void TextService::FillWithEnglish(Strings& texts, const std::string& languageCode) const {
  int missing = 0;
  for (auto& [name, english] : ReadFile<Strings>("strings_" + DefaultLanguage).value_or(Strings())) {
    // This adds an empty entry if the name is missing, so missing and blank texts take the same
    // path below.
    auto& text = texts[name];
    if (!IsBlank(text)) continue;
    text = english;
    ++missing;
  }
  if (missing) Log::Warning("{} texts are missing in \"{}\" and stay in English", missing, languageCode);
}

void TextService::LoadRegionalSpelling(const std::string& countryCode, const std::string& languageCode) {
  if (countryCode.empty())
    throw std::logic_error(
        "As of StringsFetcher version 4.3.0, due to regionalSpelling, TextService must be booted after loading "
        "player's country.");

  using Variants = std::map<std::string, Strings>;
  // An unlisted country or language yields an empty string, which has no hyphen and so ends the
  // method below.
  auto variant = ReadFile<Variants>("regional_spelling_map").value_or(Variants())[countryCode][languageCode];
  if (!variant.contains('-')) return;  // the plain language has been loaded already

  // Only names that are loaded already get the regional text, and blank entries leave the old text
  // in place.
  for (auto& [name, text] : ReadFile<Strings>("strings_" + variant).value_or(Strings()))
    if (auto known = texts_.find(name); known != texts_.end() && !IsBlank(text)) known->second = text;
}

template <class Content>
std::optional<Content> TextService::ReadFile(const std::string& name) const {
  // Languages and countries come from outside. They must not lead out of the folder of the strings files.
  auto fits = [](unsigned char letter) { return std::isalnum(letter) || letter == '-' || letter == '_'; };
  // Dots and slashes fail this test, so a name such as "strings_../x" never reaches the reader.
  if (!std::ranges::all_of(name, fits)) {
    Log::Error("\"{}\" is no name for a file of texts", name);
    return {};
  }

  auto text = read_(fmt::format("strings/{}.json", name));
  if (!text) return {};

  auto content = NodraConverter().ToObject<Content>(*text);
  if (content) return std::move(*content);
  Log::Error("{}.json can't be read: {}", name, content.error().ToString());
  return {};
}

std::string TextService::GetString(TextKey key) const {
  auto name = NameOf(key);
  auto text = Find(StoredNameOf(key), name);
  if (text && !IsBlank(*text)) return *text;
  if (text) Log::Info("Chave '{}' não tem conteúdo.", name);
  return name;
}

const std::string* TextService::Find(const std::string& storedName, const std::string& name) const {
  if (auto found = texts_.find(storedName); found != texts_.end()) return &found->second;
  Log::Write(LogType::Exception, fmt::format("Chave '{}' não encontrada.", name));
  return nullptr;
}

std::string TextService::Format(const std::string& storedName, const std::string& name, const Arguments& args) const {
  auto text = Find(storedName, name);
  if (text && !text->empty()) return FormatText(*text, args);
  if (text) Log::Info("Chave '{}' não tem conteúdo.", name);
  return name;
}

std::string TextService::Format(PluralVariationTextKey key, int value, const Arguments& args) const {
  auto& name = PluralVariationKeys.at(key);
  // The variant is chosen by the value, and its name is added to the stored name after a hyphen.
  // If that text is missing, the result is the name without the variant.
  return Format(fmt::format("{}-{}", name, NameOf(variantOf_(value))), name, args);
}

std::vector<std::string> TextService::GetList(ListTextKey key) const {
  std::vector<std::string> texts;
  // Numbers start at 1 and follow the size of the result, so the list ends at the first gap: with
  // "saving-list-1", "saving-list-2" and "saving-list-4", two texts are returned. A key that is
  // not in ListKeys makes at() throw.
  auto next = [&] { return texts_.find(fmt::format("{}-list-{}", ListKeys.at(key), texts.size() + 1)); };
  for (auto text = next(); text != texts_.end(); text = next()) texts.push_back(text->second);
  return texts;
}

}
