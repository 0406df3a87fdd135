#pragma once
#include <filesystem>
#include <vector>

#include "platform/text/Letters.h"
#include "server/Server.h"

namespace Server {

class Dictionary;

enum class WordKind {
  Common,
  Rare,  // only for hard puzzles
  Form,  // a plural or a past form, used only in the middle of a ladder
};

struct Answer {
  Letters Word;       // the word as a player types it
  std::string Shown;  // the same letters with their accents
  WordKind Kind{};
};

// The familiar words of a language, from which puzzles are made. All are in its dictionary, none on its block list.
class Answers {
public:
  static constexpr std::string_view File = "answers.txt";

  explicit Answers(const std::filesystem::path& languageFolder);
  Answers(const std::filesystem::path& languageFolder, const Dictionary&);

  // Returns the words in the order of the file.
  std::vector<Answer> Of(int length, std::initializer_list<WordKind>) const;

private:
  std::vector<Answer> all_;
};

}
