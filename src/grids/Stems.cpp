#include "grids/Stems.h"

#include <libstemmer.h>

#include "platform/text/Culture.h"

namespace Grids {

std::vector<std::string> StemsOf(const ClueBank& bank, const std::string& language) {
  std::unique_ptr<sb_stemmer, decltype(&sb_stemmer_delete)> stemmer(sb_stemmer_new(language.c_str(), "UTF_8"),
                                                                    sb_stemmer_delete);
  if (!stemmer) throw std::invalid_argument(fmt::format("No stemmer knows the language \"{}\"", language));

  const auto& culture = Culture::Of(language, "");
  std::vector<std::string> stems;
  for (const auto& word : bank.Words) {
    auto text = culture.Lower(word.Shown);
    const auto* stem =
        sb_stemmer_stem(stemmer.get(), reinterpret_cast<const sb_symbol*>(text.data()), int(text.size()));
    stems.emplace_back(reinterpret_cast<const char*>(stem), sb_stemmer_length(stemmer.get()));
  }
  return stems;
}

}
