/*
 * Reads a language's word pairs into maps that the other methods only look things up in. Each line
 * gives a first word and one or two lists of followers. The followers keep the order of the file,
 * with the first list in front, so `Asked` can return a mere prefix of what `After` returns.
 */
#include "server/games/wordchain/Links.h"

#include "platform/text/Letters.h"
#include "server/content/ContentFile.h"
#include "server/content/Language.h"

namespace Server::WordChain {

namespace {

constexpr int LongestWord = 10, LongestPart = 12;

struct Word {
  std::string Typed, Shown;
};

// Holds references to the file, the line and the spelling, so it must not outlive the loop step
// that creates it.
struct LineReader {
  Word ReadWord(std::string_view text) const {
    auto typed = Spelling.Typed(text);
    if (typed.Count() < 2 || typed.Count() > LongestWord || !Spelling.CanType(typed))
      File.Fail(Line, fmt::format("\"{}\" is no word of 2 to {} letters", text, LongestWord));
    return {.Typed = typed.ToString(), .Shown = Spelling.OnTiles(text).ToString()};
  }

  // Reads the form "first+second". Neither part may be empty, and their lengths are measured as on
  // the tiles, not as typed.
  Expression ReadExpression(std::string_view text) const {
    auto parts = ContentFile::Split(text, '+');
    auto fits = [this](std::string_view part) {
      return !part.empty() && Spelling.OnTiles(part).Count() <= LongestPart;
    };
    if (parts.size() != 2 || !std::ranges::all_of(parts, fits))
      File.Fail(Line, fmt::format("\"{}\" is not two parts of at most {} letters", text, LongestPart));
    return {Spelling.OnTiles(parts[0]).ToString(), Spelling.OnTiles(parts[1]).ToString()};
  }

  const ContentFile& File;
  const ContentFile::Line& Line;
  const Platform::Spelling& Spelling;
};

}

std::string ClueOf(const std::string& word) {
  Letters letters(word);
  return fmt::format("{}{}", Letters(letters.Codes.substr(0, 1)).ToString(), letters.Count());
}

Links::Links(const std::filesystem::path& languageFolder) {
  auto spelling = SpellingOf(languageFolder);
  ContentFile file(languageFolder / File);
  for (const auto& line : file.Lines) {
    if (line.Fields.size() < 2 || line.Fields.size() > 3)
      file.Fail(line, "a line has a word, the words that follow it, and perhaps a list of rarer ones");
    LineReader reader{file, line, spelling};
    auto first = reader.ReadWord(line.Fields[0]);
    // Being a follower in an earlier line doesn't count here, only having a line of its own.
    if (followers_.contains(first.Typed)) file.Fail(line, "the word has a line already");
    // A word's own line overwrites how it is shown, while `emplace` below keeps a form that is
    // already there.
    shown_[first.Typed] = first.Shown;

    for (const auto& links : line.Fields | std::views::drop(1)) {
      for (auto link : ContentFile::Split(links, ',')) {
        auto sides = ContentFile::Split(link, '=');
        auto second = reader.ReadWord(sides.front());
        // Both lists of the line are searched, so a word can't be common and rare at once.
        if (Has(first.Typed, second.Typed)) file.Fail(line, fmt::format("\"{}\" is there twice", sides.front()));
        followers_[first.Typed].push_back(second.Typed);
        shown_.emplace(second.Typed, second.Shown);
        expressions_[{first.Typed, second.Typed}] =
            sides.size() > 1 ? reader.ReadExpression(sides.back()) : Expression(first.Shown, second.Shown);
      }
      // `emplace` does nothing the second time. With the lists "b,c" and "d", three followers are
      // stored and two are asked for.
      asked_.emplace(first.Typed, followers_[first.Typed].size());  // only the first list counts
    }
  }
}

// A word without a line gives an empty span. The span points into the map, so it is valid only as
// long as this object.
std::span<const std::string> Links::After(const std::string& word) const {
  auto found = followers_.find(word);
  if (found == followers_.end()) return {};
  return found->second;
}

std::span<const std::string> Links::Asked(const std::string& word) const {
  auto found = asked_.find(word);
  return found == asked_.end() ? After(word) : After(word).first(found->second);
}

bool Links::Has(const std::string& first, const std::string& second) const {
  return std::ranges::count(After(first), second) > 0;
}

// Throws if the words are no pair, so ask `Has` first unless the pair comes from `After` or
// `Asked`.
const Expression& Links::ExpressionOf(const std::string& first, const std::string& second) const {
  return expressions_.at({first, second});
}

// If the clue of `second` is "c6", the follower "campo" is a rival when its expression ends in
// "campos", though its own clue is "c5".
std::vector<std::string> Links::Rivals(const std::string& first, const std::string& second) const {
  auto clue = ClueOf(second);
  std::vector<std::string> rivals;
  for (const auto& word : After(first)) {
    bool fits = ClueOf(word) == clue || ClueOf(ExpressionOf(first, word).second) == clue;
    if (word != second && fits) rivals.push_back(word);
  }
  return rivals;
}

}
