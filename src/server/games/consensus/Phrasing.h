#pragma once
#include <filesystem>
#include <set>
#include <string>
#include <vector>

#include "platform/text/Spelling.h"
#include "server/Server.h"
#include "server/content/ContentFile.h"

namespace Server::Consensus {

constexpr int LongestGuess = 30;

// The words that people say around an answer, such as "take the *".
struct Frame {
  static std::vector<Frame> ListIn(const ContentFile&, const ContentFile::Line&, std::string_view list,
                                   const Spelling&);

  std::string Around(const std::string& phrase) const { return Before + phrase + After; }

  std::string Before, After;
};

// Knows the ways to say an answer: in the singular or plural, in another case, and with small words around it.
class Phrasing {
public:
  static constexpr std::string_view File = "phrasing.txt";  // its first lines explain the format

  explicit Phrasing(const std::filesystem::path& languageFolder);  // without the file there are no rules

  // Returns all ways, in typed spelling. Some frames are used only around the answer itself, not its other wordings.
  std::vector<std::string> WaysToSay(const std::string& wording, const std::vector<Frame>&, bool isAnswer) const;

private:
  using Texts = std::vector<std::string>;
  using Forms = std::vector<Texts>;  // one list for each of `formNames_`

  struct Ending {
    std::string Text;
    Forms Becomes;  // "-ies" replaces the ending, and "+s" is added to it
  };
  struct Frames {
    bool Fit(std::size_t form, bool isAnswer) const;

    bool OnlyLong = false;            // only for phrases of three words or more that don't begin with a small word
    bool OnlyAnswer = false;          // not for the answer's other wordings
    std::set<std::size_t> OnlyForms;  // empty if the frames fit all forms
    std::vector<Frame> List;
  };

  void Read(const ContentFile&, const ContentFile::Line&);
  void ReadFrames(const ContentFile&, const ContentFile::Line&);
  void ReadEndings(const ContentFile&, const ContentFile::Line&);
  std::string WithAdjectives(const ContentFile&, const ContentFile::Line&) const;  // returns the line's list
  Texts Typed(std::string_view list, char separator) const;

  Texts WithWordsAlike(const std::string& wording) const;
  bool IsAlike(std::string_view word) const;
  bool Changes(std::string_view word) const;
  bool IsJoined(const std::string& phrase) const;  // true if a small word joins two others: "pata de conejo"
  Forms FormsOfWord(const std::string& word) const;
  Forms FormsOfPhrase(const std::string& phrase) const;

  Spelling spelling_;
  bool everyWordChanges_ = false;  // if false, only the last word of a phrase changes
  Texts formNames_, unchanging_, alike_;
  std::vector<Ending> endings_;
  std::vector<Texts> adjectives_;  // each adjective in all its forms
  std::vector<Frames> frames_;
};

}
