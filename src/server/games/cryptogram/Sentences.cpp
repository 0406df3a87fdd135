/*
 * Loads the sentences of a language, one per line after its subject, and refuses those that are
 * too long, too short or can't be typed. The words of the accepted sentences then join those of
 * the clue bank in Vocabulary, from which Solver takes its candidates.
 */
#include "server/games/cryptogram/Sentences.h"

#include <set>

#include "platform/text/Culture.h"
#include "platform/text/Letters.h"
#include "server/content/ClueBank.h"
#include "server/content/ContentFile.h"
#include "server/content/Language.h"

namespace Server::Cryptogram {

namespace {

constexpr int Shortest = 40, Longest = 110;
constexpr int LongestWord = 12;

// A word is an unbroken run of letters, so an apostrophe splits one: DON'T gives DON at 0 and T at
// 4.
std::vector<Sentence::Word> WordsOf(const std::u32string& text) {
  std::vector<Sentence::Word> words;
  for (int place = 0; place < std::ssize(text); ++place) {
    if (!IsLetter(text[place])) continue;
    if (place == 0 || !IsLetter(text[place - 1])) words.push_back({.Start = place});
    ++words.back().Length;
  }
  return words;
}

Sentence ReadSentence(const ContentFile& file, const ContentFile::Line& line, const Spelling& spelling) {
  if (line.Fields.size() != 2) file.Fail(line, "a line has a subject and a sentence");
  auto typed = spelling.Typed(line.Fields[1]);
  if (std::ranges::any_of(typed, [&](char32_t sign) { return IsLetter(sign) && !spelling.HasKey(sign); }))
    file.Fail(line, "a letter has no key");

  auto text = typed.Upper(spelling.Culture).Codes;
  if (text.size() < Shortest || text.size() > Longest)
    file.Fail(line, fmt::format("a sentence has {} to {} characters", Shortest, Longest));
  if (text.contains(U"  ") || std::ranges::any_of(text, IsDigit)) file.Fail(line, "there is a digit or a double blank");

  auto words = WordsOf(text);
  if (std::ranges::any_of(words, [](auto word) { return word.Length > LongestWord; }))
    file.Fail(line, fmt::format("a word has more than {} letters", LongestWord));
  // Encipher reads Shown with the indexes of Text, so both need the same number of characters.
  auto shown = spelling.OnTiles(line.Fields[1]).Upper(spelling.Culture).Codes;
  return {.Subject = line.Fields[0], .Text = text, .Shown = shown, .Words = words};
}

}

Sentences::Sentences(const std::filesystem::path& languageFolder) {
  auto spelling = SpellingOf(languageFolder);
  ContentFile file(languageFolder / File);
  for (const auto& line : file.Lines) All.push_back(ReadSentence(file, line, spelling));

  // The set drops duplicates, which Solver would count as two candidates. With the sentences' own
  // words in it, Solver finds a list for the length of each word it looks up.
  std::set<std::u32string> words;
  for (const auto& sentence : All)
    for (auto [start, length] : sentence.Words) words.insert(sentence.Text.substr(start, length));
  ClueBank bank(languageFolder);
  for (const auto& clued : bank.Words) words.insert(clued.Word);
  for (const auto& word : words) Vocabulary[int(word.size())].push_back(word);
}

}
