#include "grids/Stems.h"

#include <libstemmer.h>

#include "platform/text/Culture.h"
#include "platform/text/Utf.h"
#include "server/content/ContentFile.h"

namespace Grids {

// A stemmer leaves a word's first letters alone, and short words have their endings there: it sees that "amava" is a
// form of "amo" only when some letters stand before them.
const std::string Before = "mata";

std::vector<std::string> StemsOf(const ClueBank& bank, const std::filesystem::path& languageFolder) {
  auto language = languageFolder.filename().string();
  std::unique_ptr<sb_stemmer, decltype(&sb_stemmer_delete)> stemmer(sb_stemmer_new(language.c_str(), "UTF_8"),
                                                                    sb_stemmer_delete);
  if (!stemmer) throw std::invalid_argument(fmt::format("No stemmer knows the language \"{}\"", language));

  auto stemOf = [&](const std::string& text) {
    const auto* stem =
        sb_stemmer_stem(stemmer.get(), reinterpret_cast<const sb_symbol*>(text.data()), int(text.size()));
    return std::string(reinterpret_cast<const char*>(stem), sb_stemmer_length(stemmer.get()));
  };

  std::map<std::string, std::string> firstForms;
  for (const auto& line : ContentFile(languageFolder / "clues/forms.txt").Lines)
    for (const auto& form : line.Fields) firstForms[form] = line.Fields.front();

  const auto& culture = Culture::Of(language, "");
  std::vector<std::string> stems;
  std::map<std::string, std::string> roots;  // the shortest that the words of a stem have
  for (const auto& word : bank.Words) {
    auto text = culture.Lower(word.Shown);
    if (auto irregular = firstForms.find(text); irregular != firstForms.end()) text = irregular->second;
    auto& stem = stems.emplace_back(stemOf(text));
    auto& shortest = roots.try_emplace(stem, stem).first->second;
    auto longer = stemOf(Before + text);
    if (Utf16Length(longer) < int(Before.size()) + 2) continue;  // hardly a letter is left of the word
    if (auto root = longer.substr(Before.size()); root.size() < shortest.size()) shortest = root;
  }
  for (auto& stem : stems) stem = roots[stem];
  return stems;
}

}
