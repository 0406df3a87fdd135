#pragma once
#include <filesystem>
#include <vector>

#include "platform/text/Letters.h"
#include "server/Server.h"

namespace Server {

class Dictionary;

enum class WordKind {
  Common,
  Rare,  // for hard puzzles
  Form,  // a plural or a past form: for the middle of a ladder
};

struct Answer {
  Letters Word;       // as it is typed
  std::string Shown;  // as long, but with its accents
  WordKind Kind{};
};

// The familiar words of a language that puzzles ask for. All are in its dictionary, and none is on its block list.
class Answers {
public:
  static constexpr std::string_view File = "answers.txt";

  explicit Answers(const std::filesystem::path& languageFolder);
  Answers(const std::filesystem::path& languageFolder, const Dictionary&);

  // In the order of the file.
  std::vector<Answer> Of(int length, std::initializer_list<WordKind>) const;

private:
  std::vector<Answer> all_;
};

}
