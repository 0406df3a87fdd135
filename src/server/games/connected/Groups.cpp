/*
 * Reads the groups of a language from its content file and hands them out by level. A line with a
 * single field starts a new family, and each other line is a group of the current one. Words are
 * stored in capitals, so later comparisons need no care for case.
 */
#include "server/games/connected/Groups.h"

#include <boost/algorithm/string/replace.hpp>

#include "platform/text/Culture.h"
#include "platform/text/Letters.h"
#include "server/content/ContentFile.h"
#include "server/content/Language.h"

namespace Server::Connected {

namespace {

constexpr int LongestWord = 10;

// Returns the word in capitals. The letter ß stays, because it has no capital.
std::string Capitals(std::string_view word, const Culture& culture) {
  // The replacement comes after the capitals: "Spaß" becomes "SPASS".
  return boost::replace_all_copy(culture.Upper(word), "ß", "SS");
}

// The fields are level, theme, the group's own words and, optionally, more words that would fit.
// Five words in the third field and one in the fourth give five `Words` and six `Fitting`.
Group ReadGroup(const ContentFile& file, const ContentFile::Line& line, const Culture& culture) {
  const auto& fields = line.Fields;
  if (fields.size() < 3 || fields.size() > 4) file.Fail(line, "a group has three or four fields");
  if (fields[0].size() != 1 || fields[0] < "1" || fields[0] > "4") file.Fail(line, "the level is not 1, 2, 3 or 4");

  Group group{.Level = Level(std::stoi(fields[0])), .Theme = fields[1]};
  auto addFitting = [&](std::string_view text) {
    if (text.empty() || Letters(text).Count() > LongestWord) file.Fail(line, fmt::format("\"{}\" fits no tile", text));
    // Both lists go into the same set, so a word is also refused if it is in each of them once.
    auto [word, isNew] = group.Fitting.insert(Capitals(text, culture));
    if (!isNew) file.Fail(line, fmt::format("\"{}\" is there twice", text));
    return *word;
  };
  for (auto text : ContentFile::Split(fields[2], ',')) group.Words.push_back(addFitting(text));
  if (group.Words.size() < GroupSize) file.Fail(line, "the group has fewer than four words");
  if (fields.size() == 4) std::ranges::for_each(ContentFile::Split(fields[3], ','), addFitting);
  return group;
}

}

Groups::Groups(const std::filesystem::path& languageFolder) {
  const auto& culture = SpellingOf(languageFolder).Culture;
  ContentFile file(languageFolder / File);
  int family = 0;
  for (const auto& line : file.Lines) {
    if (line.Fields.size() == 1) {
      // Groups before the first such line share family 0.
      ++family;
      continue;
    }
    All.push_back(ReadGroup(file, line, culture));
    All.back().Family = family;
  }
}

// The pointers lead into `All`, which must not change while they are in use.
std::vector<const Group*> Groups::Between(Level lowest, Level highest) const {
  std::vector<const Group*> groups;
  for (const auto& group : All)
    if (group.Level >= lowest && group.Level <= highest) groups.push_back(&group);
  return groups;
}

}
