/*
 * Judges a name by its length, then its signs, then its words, and returns the first failure. The
 * blocked words are read once, on construction.
 */
#include "server/social/Usernames.h"

#include <numeric>

#include <unicode/uchar.h>

#include "platform/text/Culture.h"
#include "platform/text/Text.h"
#include "platform/text/Utf.h"
#include "server/content/ContentFile.h"

namespace Server {

namespace {

constexpr std::size_t Shortest = 2, Longest = 16;

bool IsAllowed(char32_t sign) { return u_isalnum(UChar32(sign)) || std::u32string_view(U"_.-").contains(sign); }

// Returns the words "big" and "fox" for "BigFox_7".
std::vector<std::string> WordsOf(std::string_view name) {
  std::vector<std::string> words(1);
  bool afterSmallLetter = false;
  for (char32_t sign : ToCodePoints(name)) {
    bool isLetter = u_isalpha(UChar32(sign));
    // A capital starts a word only after a small letter, so "BIGFox" stays one word. Each sign
    // that isn't a letter leaves an empty word if no letter follows.
    if (!isLetter || (afterSmallLetter && u_isupper(UChar32(sign)))) words.emplace_back();
    if (isLetter) words.back() += ToUtf8(Culture::Invariant().Lower(sign));
    afterSmallLetter = u_islower(UChar32(sign));
  }
  return words;
}

}

Usernames::Usernames(const std::filesystem::path& languageFolder) {
  ContentFile file(languageFolder / "blocked.txt");
  // The text is compared with small letters only, so one stored with a capital or a digit never
  // matches.
  for (const auto& line : file.Lines)
    blocked_.push_back({.Text = line.Fields.front(), .Anywhere = line.Fields.back() == "anywhere"});
}

Wire::ProfileUsernameUpdateResult Usernames::Judge(std::string_view name) const {
  using enum Wire::ProfileUsernameUpdateResult;
  if (IsBlank(name)) return Empty;
  auto signs = ToCodePoints(name);
  // Counts code points, not bytes: "éa" has three bytes but two signs, and is long enough.
  if (signs.size() < Shortest || signs.size() > Longest) return InvalidLength;
  if (!std::ranges::all_of(signs, IsAllowed)) return InvalidCharacter;
  return IsRude(name) ? BlockedWords : Success;
}

bool Usernames::IsRude(std::string_view name) const {
  auto words = WordsOf(name);
  // Joined without separators, so "b.i.g" still yields "big".
  auto letters = std::accumulate(words.begin(), words.end(), std::string());
  return std::ranges::any_of(blocked_, [&](const RudeWord& rude) {
    if (rude.Anywhere) return letters.contains(rude.Text);
    return letters == rude.Text || std::ranges::count(words, rude.Text) > 0;
  });
}

}
