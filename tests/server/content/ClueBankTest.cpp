/*
 * Checks the shipped clues of each language, and the messages for faulty clue files. The first
 * test loads each folder's bank and looks for clues that are too long, stand twice or contain
 * their answer. The second writes small files with one mistake each and compares the end of the
 * error text, since the temporary folder's path may come before it.
 */
#include "server/content/ClueBank.h"

#include "platform/files/Files.h"
#include "platform/text/Culture.h"
#include "platform/text/Utf.h"
#include "server/content/ContentFile.h"
#include "server/content/Language.h"
#include "tests/platform/TemporaryFolder.h"
#include "tests/server/games/Year.h"

namespace Server {

// Each word has a blank on both sides.
static Letters Spaced(Letters text) {
  // An apostrophe becomes a blank too, so CUB'S contains the word CUB.
  std::ranges::replace_if(text, std::not_fn(IsLetter), U' ');
  return Letters(U' ' + text.Codes + U' ');
}

// In English no clue has its answer even inside a longer word. Inflecting languages can't keep to that.
TEST(ClueBank, GivesNoAnswerAwayAndNoClueTwice) {
  constexpr int LongestClue = 60;
  for (const auto& folder : FoldersWith("clues")) {
    auto spelling = SpellingOf(folder);
    // From each clue in capitals to its word, for one language, so clues that differ only in case
    // count as the same.
    std::map<Letters, std::string> answers;
    ClueBank bank(folder);
    for (const auto& [letters, shown, clues, isGlue] : bank.Words) {
      auto word = ToUtf8(letters);
      // ART is found in PARTY when searched for bare, but not with its blanks.
      auto giveaway = folder.filename() == "en" ? letters : Spaced(Letters(letters)).Codes;
      for (const auto& clue : clues) {
        auto capitals = Letters(clue).Upper(spelling.Culture);
        EXPECT_FALSE(Spaced(capitals).Codes.contains(giveaway)) << word << ": " << clue;
        EXPECT_TRUE(capitals.Count() <= LongestClue && !clue.contains('<')) << word << ": " << clue;
        auto [earlier, isNew] = answers.emplace(capitals, word);
        EXPECT_TRUE(isNew) << word << " and " << earlier->second << ": " << clue;
      }
    }
  }
}

TEST(ClueBank, NamesTheFileAndLineOfAMistake) {
  struct {
    const char *line, *mistake;
  } cases[] = {
      {"BEAR | Cub's parent", "3.txt:4: this is no word of 3 letters"},
      {"BEE", "3.txt:4: the word has no clue"},
      {"BEE | | Honey maker", "3.txt:4: a field is empty"},
      {"ACE | Top card", "3.txt:4: the word stands here twice"},
      {"BEE | Honey maker", "4.txt: No such file or directory"},
  };
  for (auto [line, mistake] : cases) {
    TemporaryFolder folder;
    ASSERT_TRUE(Files(folder.Path).WriteText("clues/3.txt", fmt::format("// Words\n\nACE | Top card\n{}\n", line)));
    try {
      ClueBank bank(folder.Path);
      ADD_FAILURE() << line;
    } catch (const ContentError& error) { EXPECT_TRUE(std::string(error.what()).ends_with(mistake)) << error.what(); }
  }
}

}
