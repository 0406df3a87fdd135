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

// What people say around an answer: "take the *".
struct Frame {
  // The items of a list, in typed spelling.
  static std::vector<Frame> ListIn(const ContentFile&, const ContentFile::Line&, std::string_view list,
                                   const Spelling&);

  std::string Around(const std::string& phrase) const { return Before + phrase + After; }

  std::string Before, After;
};

// How the speakers of a language put an answer into words: its other number, its cases and the small words around it.
class Phrasing {
public:
  static constexpr std::string_view File = "phrasing.txt";  // its first lines say how to add to it

  explicit Phrasing(const std::filesystem::path& languageFolder);  // without the file there are no rules

  // The wording and the result are in typed spelling. The frames are those that fit the question. The answer itself is
  // said in more of them than its other wordings.
  std::vector<std::string> WaysToSay(const std::string& wording, const std::vector<Frame>&, bool isAnswer) const;

private:
  using Texts = std::vector<std::string>;
  using Forms = std::vector<Texts>;  // one list for each name in `formNames_`

  struct Ending {
    std::string Text;
    Forms Becomes;  // "-ies" stands in its place, "+s" after it
  };
  struct Frames {
    bool Fit(std::size_t form, bool isAnswer) const;

    bool OnlyLong = false;            // around three words or more that begin without a small one
    bool OnlyAnswer = false;          // not around its other wordings
    std::set<std::size_t> OnlyForms;  // none: any
    std::vector<Frame> List;
  };

  void Read(const ContentFile&, const ContentFile::Line&);
  void ReadFrames(const ContentFile&, const ContentFile::Line&);
  void ReadEndings(const ContentFile&, const ContentFile::Line&);
  std::string WithAdjectives(const ContentFile&, const ContentFile::Line&) const;  // the line's list
  Texts Typed(std::string_view list, char separator) const;

  Texts WithWordsAlike(const std::string& wording) const;
  bool IsAlike(std::string_view word) const;
  bool Changes(std::string_view word) const;
  bool IsJoined(const std::string& phrase) const;  // two words that a small one joins: "pata de conejo"
  Forms FormsOfWord(const std::string& word) const;
  Forms FormsOfPhrase(const std::string& phrase) const;

  Spelling spelling_;
  bool everyWordChanges_ = false;  // in a phrase; else only its last one
  Texts formNames_, unchanging_, alike_;
  std::vector<Ending> endings_;
  std::vector<Texts> adjectives_;  // each in its forms
  std::vector<Frames> frames_;
};

}
