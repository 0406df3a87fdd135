#include "server/content/ClueBank.h"

#include "platform/files/Files.h"
#include "platform/text/Utf.h"
#include "server/content/ContentFile.h"
#include "tests/platform/TemporaryFolder.h"

namespace Server {

static std::string Capitals(std::string text) {
  for (char& letter : text) letter = char(std::toupper(static_cast<unsigned char>(letter)));
  return text;
}

TEST(ClueBank, InEnglishGivesNoAnswerAwayAndNoClueTwice) {
  constexpr std::size_t LongestClue = 60;
  std::map<std::string, std::string> answers;
  ClueBank bank(ASSETS "/server/en");
  for (const auto& [letters, clues, isGlue] : bank.Words) {
    auto word = ToUtf8(letters);
    EXPECT_EQ(word, Capitals(word));
    for (const auto& clue : clues) {
      EXPECT_FALSE(Capitals(clue).contains(word)) << word << ": " << clue;
      EXPECT_TRUE(clue.size() <= LongestClue && clue.find_first_of("<>") == std::string::npos) << word << ": " << clue;
      auto [earlier, isNew] = answers.emplace(Capitals(clue), word);
      EXPECT_TRUE(isNew) << word << " and " << earlier->second << ": " << clue;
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
