/*
 * Keeps the tiles of a word in step with what is revealed and typed. Init builds the tiles once or
 * takes over stored ones, and the revealing methods then change their flags. Each of these ends in
 * CheckState, which works out again whether the word is solved and what type each tile has.
 */
#include "mirel/games/wordchain/WordChainWord.h"

#include "platform/text/Culture.h"
#include "platform/text/Letters.h"
#include "platform/text/Utf.h"

namespace Mirel::WordChain {

namespace {

std::string GetTileLetter(const Letters& text, int column) {
  // Columns beyond the text and blanks both give an empty string, which is how the rest of the
  // code recognizes a tile without a letter.
  return column < text.Count() && text[column] != U' ' ? ToUtf8(text[column]) : "";
}

void BuildTiles(WordChainWord& word, int length, const Culture& culture) {
  Letters shown = culture.Upper(word.W), typed = culture.Upper(word.N);
  for (int x = 0; x < length; x++)
    word.Tiles.push_back({.W = GetTileLetter(shown, x), .N = GetTileLetter(typed, x), .X = x, .Y = word.WordIndex});
}

// A solved word shows its text with blanks and accents, so its tiles may have other types than before.
void CheckState(WordChainWord& word) {
  using enum WordChainTileType;
  // The word counts as solved as soon as its last hidden letter is revealed, whether by a guess or
  // by help.
  word.Revealed = word.HiddenLetters() == 0;

  bool separatorSeen = false;
  for (auto& tile : word.Tiles) {
    // Take W "ICE CREAM" and N "ICECREAM" in a row of 9. Unsolved, the 8 letters of N are green
    // and the last tile is dark. Solved, W decides: I, C and E are green, the blank is dark, and
    // the 5 letters after it are white.
    bool isSeparator = (word.Revealed || separatorSeen ? tile.W : tile.N).empty();
    separatorSeen |= isSeparator;
    tile.IsInputWord = !separatorSeen;
    tile.Type = !separatorSeen ? Green : isSeparator ? Dark : White;
  }
}

}

void WordChainWord::Init(const Layout& layout, const Culture& culture) {
  WordIndex = layout.WordIndex;
  // Must come before the clues, which need a first tile. A new word therefore needs a maximum
  // length of at least 1.
  if (Tiles.empty()) BuildTiles(*this, layout.WordMaxLength, culture);
  if (layout.GiveClues) {
    UnavailableLettersDisabled = true;
    Tiles.front().IsRevealed = true;
  }
  // A word stored as solved goes through RevealAll again, so its unused tiles are marked as
  // revealed too.
  if (layout.RevealWord || Revealed) RevealAll();
  CheckState(*this);
}

int WordChainWord::RevealLetters(int amount) {
  int revealed = 0;
  for (auto& tile : Tiles) {
    // With C given in "CAFE", an amount of 2 reveals A and F and returns 2. An amount of 5 reveals
    // the three that are left and returns 3.
    if (revealed >= amount || !tile.IsHiddenLetter()) continue;
    tile.IsRevealed = true;
    revealed++;
  }
  CheckState(*this);
  return revealed;
}

int WordChainWord::RevealAll() {
  // Counted before the loop, which leaves nothing hidden.
  int hidden = int(std::ranges::count(Tiles, false, &WordChainTile::IsRevealed));
  for (auto& tile : Tiles) tile.IsRevealed = true;
  CheckState(*this);
  return hidden;
}

bool WordChainWord::IsTyped() const {
  return std::ranges::any_of(Tiles, [](auto& tile) { return !tile.IsRevealed && !tile.InputLetter.empty(); });
}

void WordChainWord::EraseAttempt() {
  // Revealed letters remain visible, because Letter() takes them from N.
  for (auto& tile : Tiles) tile.InputLetter.clear();
}

bool WordChainWord::TakesLetter(const WordChainTile& tile) const {
  // If the player doesn't know the length, tiles beyond the answer take letters as well, as
  // refusing them would give the length away.
  return !tile.IsRevealed && (tile.IsInputWord || !UnavailableLettersDisabled);
}

int WordChainWord::HiddenLetters() const { return int(std::ranges::count_if(Tiles, &WordChainTile::IsHiddenLetter)); }

std::string WordChainWord::Attempt() const {
  std::string attempt;
  // Empty tiles add nothing: a given C, an empty tile and a typed F make "CF".
  for (auto& tile : Tiles) attempt += tile.Letter();
  return attempt;
}

WordChainWord WordChainExpression::GetWordChainWord(bool firstPart, int wordMaxLength, const Culture& culture) const {
  auto& text = firstPart ? FirstPart : SecondPart;
  // The text serves as both forms because nobody has to type it. The word is revealed from the
  // start, and the two parts take rows 0 and 1.
  WordChainWord word{.W = text, .N = text};
  word.Init({.WordIndex = firstPart ? 0 : 1, .WordMaxLength = wordMaxLength, .RevealWord = true}, culture);
  return word;
}

}
