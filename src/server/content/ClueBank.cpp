#include "server/content/ClueBank.h"

#include "platform/text/Letters.h"
#include "platform/text/Utf.h"
#include "server/content/ContentFile.h"

namespace Server {

static bool ComesBefore(std::u32string_view a, std::u32string_view b) {
  return a.size() != b.size() ? a.size() < b.size() : a < b;
}

ClueBank::ClueBank(const std::filesystem::path& languageFolder) {
  for (int length = Shortest; length <= Longest; ++length) {
    ContentFile file(languageFolder / "clues" / fmt::format("{}.txt", length));
    for (auto& line : file.Lines) {
      auto word = ToCodePoints(line.Fields.front());
      if (std::ssize(word) != length || !std::ranges::all_of(word, IsLetter))
        file.Fail(line, fmt::format("this is no word of {} letters", length));
      if (line.Fields.size() < 2) file.Fail(line, "the word has no clue");
      if (!Words.empty() && !ComesBefore(Words.back().Word, word))
        file.Fail(line, "the word is out of order, or twice");

      line.Fields.erase(line.Fields.begin());
      Words.push_back({.Word = std::move(word), .Clues = std::move(line.Fields)});
    }
  }

  ContentFile glue(languageFolder / "clues/glue.txt");
  for (const auto& line : glue.Lines) {
    const auto* word = Find(ToCodePoints(line.Fields.front()));
    if (!word) glue.Fail(line, "the word has no clue");
    Words[word - Words.data()].IsGlue = true;
  }
}

const CluedWord* ClueBank::Find(std::u32string_view word) const {
  auto found = std::ranges::lower_bound(Words, word, ComesBefore, &CluedWord::Word);
  return found != Words.end() && found->Word == word ? &*found : nullptr;
}

}
