#pragma once
#include <filesystem>
#include <string>
#include <vector>

#include "platform/text/Spelling.h"
#include "server/Server.h"

namespace Server::Consensus {

// How the speakers of a language put an answer into words: its other number, its cases and the small words around it.
class Phrasing {
public:
  static constexpr std::string_view File = "phrasing.txt";  // its first lines say how to add to it
  static constexpr int LongestGuess = 30;

  using Texts = std::vector<std::string>;

  explicit Phrasing(const std::filesystem::path& languageFolder);

  // The wording and the result are in typed spelling. The frames, "take a *", are those that fit the question.
  Texts WaysToSay(const std::string& wording, const Texts& frames) const;

private:
  using Forms = std::vector<Texts>;  // one list for each name in `formNames_`

  struct Ending {
    std::string Text;
    Forms Becomes;  // "-ies" stands in its place, "+s" after it
  };
  struct Frames {
    Texts OnlyForms;  // none: any
    Texts Around;     // "the *"
  };

  void ReadEndings(const Texts& fields);
  Texts Typed(std::string_view list, char separator) const;
  Forms FormsOfWord(const std::string& word) const;
  Forms FormsOfPhrase(const std::string& phrase) const;

  Spelling spelling_;
  bool everyWordChanges_ = false;  // in a phrase; else only its last one
  Texts formNames_, unchanging_;
  std::vector<Ending> endings_;
  std::vector<Frames> frames_;
};

}
