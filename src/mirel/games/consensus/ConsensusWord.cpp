/*
 * Decides which letters of an answer a player can see. Letters and digits are what can be hidden,
 * and the other signs are not counted. GetRevealedLetters splits the answer into words, hands out
 * the shown letters among them in turns and masks the rest. RevealLetters raises the count that
 * this is based on.
 */
#include "mirel/games/consensus/ConsensusWord.h"

#include "platform/text/Culture.h"
#include "platform/text/Letters.h"

namespace Mirel::Consensus {

namespace {

// These signs would show how an answer is built, so a hidden answer has blanks in their places.
constexpr std::u32string_view Separators = U"-–—'’.,;:!?…«»“”‘„\"+−×÷=%°$€£₽₺@#&*_/\\©®™§¶†‡¡¿ªº";

constexpr std::u32string_view Apostrophes = U"'’";

bool IsRevealable(char32_t sign) { return IsLetter(sign) || IsDigit(sign); }

// A word of the answer, and how many of its first letters are shown.
struct Span {
  int Start = 0, Length = 0, Shown = 0;
  bool HidesLetters() const { return Shown < Length; }
};

// An apostrophe or a hyphen ends a word too, so "it's" gives two spans, one of two letters and one
// of one.
std::vector<Span> GetRevealableWordSpans(const Letters& text) {
  std::vector<Span> spans;
  for (int i = 0; i < text.Count(); i++) {
    if (!IsRevealable(text[i])) continue;
    if (i == 0 || !IsRevealable(text[i - 1])) spans.push_back({.Start = i});
    spans.back().Length++;
  }
  return spans;
}

void DistributeRevealsRoundRobin(std::vector<Span>& spans, int total) {
  while (total > 0 && std::ranges::any_of(spans, &Span::HidesLetters)) {
    for (auto& span : spans) {
      if (total == 0 || !span.HidesLetters()) continue;
      span.Shown++;
      total--;
    }
  }
}

}

void ConsensusWord::RevealLetters(int amount) {
  if (amount < 1 || Revealed) return;
  // The cap keeps the count within the answer. For "Ice" outside hard mode two letters are hidden,
  // so an amount of 5 adds 2, and the next line then finds none left.
  LengthRevealed += std::min(amount, HiddenLetters());
  Revealed = HiddenLetters() == 0;
}

int ConsensusWord::HiddenLetters() const {
  int letters = int(std::ranges::count_if(Letters(Resposta.R), IsRevealable));
  return Revealed ? 0 : std::max(0, letters - GetLengthRevealed());
}

std::string ConsensusWord::GetRevealedLetters() const {
  if (GetLengthRevealed() < 1) return "";
  Letters text(Resposta.R);
  auto spans = GetRevealableWordSpans(text);
  DistributeRevealsRoundRobin(spans, GetLengthRevealed());
  // The shape is hidden while there is just the free letter, and it no longer matters once every
  // letter is shown. In both cases the separators turn into spaces and the placeholders are
  // removed, so "Ice" starts as "I" and not as "I__".
  bool showsShape = LengthRevealed > 0 && std::ranges::any_of(spans, &Span::HidesLetters);

  for (auto& sign : text)
    if (!showsShape && !IsRevealable(sign) && Separators.contains(sign)) sign = U' ';
  for (auto& span : spans) {
    // While the shape is shown, a letter after an apostrophe gets no capital: "it's me" with three
    // letters shown reads "I_'s M_".
    bool isAfterApostrophe = span.Start > 0 && Apostrophes.contains(text[span.Start - 1]);
    if (!isAfterApostrophe) text[span.Start] = CasingCulture().Upper(text[span.Start]);
    // This has to come after the capital is set, or a hidden first letter would be written over
    // its placeholder.
    std::fill(text.begin() + span.Start + span.Shown, text.begin() + span.Start + span.Length, U'_');
  }
  if (!showsShape) std::erase(text.Codes, U'_');
  return text.ToString();
}

// Rounds up, so a share of 0.2 shows as 1 and not as 0.
int ConsensusWord::PercentRound() const { return int(std::clamp(std::ceil(Percent), 0.0, 100.0)); }

}
