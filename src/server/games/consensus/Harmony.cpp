/*
 * Joins a Turkish suffix to a stem, fitting its vowels and its first consonant to the word.
 * Suffixes are passed with "a", "ı" and "d", which are replaced where needed.
 */
#include "server/games/consensus/Harmony.h"

#include "platform/text/Utf.h"

namespace Server::Consensus {

namespace {

struct Harmony {
  char32_t LastVowel, Open, Close;  // `Open` and `Close` replace "a" and "ı" in a suffix after this vowel
};

constexpr Harmony Harmonies[] = {
    {U'a', U'a', U'ı'}, {U'ı', U'a', U'ı'}, {U'o', U'a', U'u'}, {U'u', U'a', U'u'},
    {U'e', U'e', U'i'}, {U'i', U'e', U'i'}, {U'ö', U'e', U'ü'}, {U'ü', U'e', U'ü'},
};
constexpr std::u32string_view Vowels = U"aıoueiöü", Voiceless = U"fstkçşhp";

const Harmony& HarmonyAfter(std::u32string_view stem) {
  auto place = stem.find_last_of(Vowels);
  // A stem without a vowel is treated as if it ended in "e".
  char32_t vowel = place == stem.npos ? U'e' : stem[place];
  return *std::ranges::find(Harmonies, vowel, &Harmony::LastVowel);
}

}

std::string WithSuffix(std::string_view stem, std::string_view suffix) {
  auto word = Platform::ToCodePoints(stem);
  // Each vowel follows the word built so far, suffix included: "göz" with "ları" gives "gözleri".
  // "kitap" with "da" gives "kitapta".
  for (bool first = true; char32_t letter : Platform::ToCodePoints(suffix)) {
    if (letter == U'a') letter = HarmonyAfter(word).Open;
    if (letter == U'ı') letter = HarmonyAfter(word).Close;
    if (letter == U'd' && first && !word.empty() && Voiceless.contains(word.back())) letter = U't';
    word += letter;
    first = false;
  }
  return Platform::ToUtf8(word);
}

}
