/*
 * Looks up guesses in the word list of a category. Find turns another form into its word and
 * returns the position of that word in the list, while Corrected replaces a mistyped text by a
 * similar entry. Corrected may return a form rather than a word, which Find can resolve.
 */
#include "mirel/games/secretword/SecretWordCategory.h"

#include "pelto/util/Similarity.h"
#include "platform/text/Utf.h"

namespace Mirel::SecretWord {

bool StartsWithSameLetter(std::string_view a, std::string_view b) {
  // Compares whole code points, since different letters can begin with the same byte in UTF-8.
  return !a.empty() && !b.empty() && ToCodePoints(a).front() == ToCodePoints(b).front();
}

std::string SecretWordPalavrasAlternativasList::GetPalavraChaveIfExists(const std::string& form) const {
  auto found = PalavrasAlternativas.find(form);
  return found == PalavrasAlternativas.end() ? form : found->second;
}

std::vector<std::string> SecretWordPalavrasAlternativasList::GetAlternativas(std::string_view word) const {
  std::vector<std::string> forms;
  for (auto& [form, meant] : PalavrasAlternativas)
    if (meant == word) forms.push_back(form);
  return forms;
}

int SecretWordCategory::IndexOf(std::string_view normalized) const {
  auto found = std::ranges::find(Words, normalized, &SecretWordValidWord::N);
  return found == Words.end() ? -1 : int(found - Words.begin());
}

int SecretWordCategory::Find(const std::string& text) const {
  return IndexOf(PalvrasAlternativas.GetPalavraChaveIfExists(text));
}

std::string SecretWordCategory::Corrected(const std::string& text, const std::string& preferred,
                                          double minSimilarity) const {
  std::string chosen = text;
  double best = 0;
  auto consider = [&](const std::string& candidate) {
    if (!StartsWithSameLetter(candidate, text)) return;
    double similarity = Similarity(candidate, text);
    // A candidate must beat the best so far, so the earlier one wins a tie: first `preferred`,
    // then the words in list order, then the forms. A similarity equal to `minSimilarity` is
    // enough, but 0 never is.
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
