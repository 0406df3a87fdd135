/*
 * Reads the answer words of a language and checks each one against the dictionary and the block
 * list. The first mistake stops the loading with a `ContentError` that names the line. Accepted
 * words keep the order of the file, and `Of` returns copies of those that fit.
 */
#include "server/content/Answers.h"

#include "server/content/ContentFile.h"
#include "server/content/Dictionary.h"
#include "server/content/Language.h"

namespace Server {

static WordKind KindOf(const ContentFile& file, const ContentFile::Line& line) {
  if (line.Fields.size() == 1) return WordKind::Common;
  if (line.Fields.size() == 2 && line.Fields[1] == "rare") return WordKind::Rare;
  if (line.Fields.size() == 2 && line.Fields[1] == "form") return WordKind::Form;
  file.Fail(line, R"(only "rare" or "form" may follow a word)");
}

// This dictionary is gone once the answers are built. A caller that already has one can use the
// other constructor and spare the second loading.
Answers::Answers(const std::filesystem::path& languageFolder) : Answers(languageFolder, Dictionary(languageFolder)) {}

Answers::Answers(const std::filesystem::path& languageFolder, const Dictionary& dictionary) {
  auto spelling = SpellingOf(languageFolder);
  std::set<Letters> blocked;
  for (const auto& line : ContentFile(languageFolder / "blocked.txt").Lines)
    blocked.insert(spelling.OnTiles(line.Fields.front()));

  ContentFile file(languageFolder / File);
  std::unordered_set<Letters> seen;
  for (const auto& line : file.Lines) {
    auto shown = spelling.OnTiles(line.Fields.front()).ToString();
    // The lookup goes by the accented form and returns the typed one.
    auto word = dictionary.Typed(shown);
    if (!word) file.Fail(line, "the word is not in the dictionary");
    // The blocked words went through `OnTiles` as well, so both sides have the same form.
    if (blocked.contains(shown)) file.Fail(line, "the word is on the block list");
    // The set holds typed letters, so two accented words that are typed alike count as a
    // repetition.
    if (!seen.insert(*word).second) file.Fail(line, "the word stands here twice");
    all_.push_back({.Word = std::move(*word), .Shown = shown, .Kind = KindOf(file, line)});
  }
}

std::vector<Answer> Answers::Of(int length, std::initializer_list<WordKind> kinds) const {
  std::vector<Answer> chosen;
  for (const auto& answer : all_)
    if (answer.Word.Count() == length && std::ranges::count(kinds, answer.Kind)) chosen.push_back(answer);
  return chosen;
}

}
