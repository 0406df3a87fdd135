/*
 * Loads the clued words of a language into one sorted vector, and then marks those that the glue
 * file lists. `Find` searches by halves, so the vector must be in the order of `ComesBefore`. Two
 * steps ensure this: `ReadWords` returns the words of one length in order, and the constructor
 * appends the lengths from the shortest to the longest.
 */
#include "server/content/ClueBank.h"

#include "platform/text/Culture.h"
#include "platform/text/Letters.h"
#include "server/content/ContentFile.h"
#include "server/content/Language.h"

namespace Server {

// Length counts before letters, so "ZOO" comes before "ABLE".
static bool ComesBefore(std::u32string_view a, std::u32string_view b) {
  return a.size() != b.size() ? a.size() < b.size() : a < b;
}

static std::vector<CluedWord> ReadWords(ContentFile file, int length, const Spelling& spelling) {
  // The map sorts the words and reveals repetitions. Its words all have the same length, so its
  // plain order agrees with `ComesBefore`.
  std::map<std::u32string, CluedWord> found;
  for (auto& line : file.Lines) {
    auto typed = spelling.Typed(line.Fields.front());
    if (typed.Count() != length || !spelling.CanType(typed))
      file.Fail(line, fmt::format("this is no word of {} letters", length));
    if (line.Fields.size() < 2) file.Fail(line, "the word has no clue");

    CluedWord word{.Word = typed.Upper(spelling.Culture).Codes, .Shown = line.Fields.front()};
    std::ranges::move(line.Fields | std::views::drop(1), std::back_inserter(word.Clues));
    if (!found.emplace(word.Word, word).second) file.Fail(line, "the word stands here twice");
  }
  auto words = found | std::views::values;
  return {words.begin(), words.end()};
}

ClueBank::ClueBank(const std::filesystem::path& languageFolder) {
  auto spelling = SpellingOf(languageFolder);
  for (int length = Shortest; length <= Longest; ++length) {
    ContentFile file(languageFolder / "clues" / fmt::format("{}.txt", length));
    std::ranges::move(ReadWords(std::move(file), length, spelling), std::back_inserter(Words));
  }

  ContentFile glue(languageFolder / "clues/glue.txt");
  for (const auto& line : glue.Lines) {
    const auto* word = Find(spelling.Typed(line.Fields.front()).Upper(spelling.Culture).Codes);
    if (!word) glue.Fail(line, "the word has no clue");
    // `Find` returns a pointer to a const word, so its offset is used to reach the element that
    // may change. The flag plays no part in the order.
    Words[word - Words.data()].IsGlue = true;
  }
}

const CluedWord* ClueBank::Find(std::u32string_view word) const {
  auto found = std::ranges::lower_bound(Words, word, ComesBefore, &CluedWord::Word);
  return found != Words.end() && found->Word == word ? &*found : nullptr;
}

}
