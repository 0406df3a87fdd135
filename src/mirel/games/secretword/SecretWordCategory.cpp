#include "mirel/games/secretword/SecretWordCategory.h"

#include "pelto/util/Similarity.h"
#include "platform/text/Utf.h"

namespace Mirel::SecretWord {

bool StartsWithSameLetter(std::string_view a, std::string_view b) {
  return !a.empty() && !b.empty() && ToCodePoints(a).front() == ToCodePoints(b).front();
}

int SecretWordCategory::IndexOf(std::string_view normalized) const {
  auto found = std::ranges::find(Words, normalized, &SecretWordValidWord::N);
  return found == Words.end() ? -1 : int(found - Words.begin());
}

int SecretWordCategory::Find(const std::string& text) const {
  auto& forms = PalvrasAlternativas.PalavrasAlternativas;
  auto form = forms.find(text);
  return IndexOf(form == forms.end() ? text : form->second);
}

std::string SecretWordCategory::Corrected(const std::string& text, const std::string& preferred,
                                          double minSimilarity) const {
  std::string chosen = text;
  double best = 0;
  auto consider = [&](const std::string& candidate) {
    if (!StartsWithSameLetter(candidate, text)) return;
    double similarity = Similarity(candidate, text);
    if (similarity <= best || similarity < minSimilarity) return;
    best = similarity;
    chosen = candidate;
  };
  consider(preferred);
  for (auto& word : Words) consider(word.N);
  for (auto& [form, word] : PalvrasAlternativas.PalavrasAlternativas) consider(form);
  return chosen;
}

}
