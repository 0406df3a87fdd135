/*
 * Holds the rules of a Search: checking selections, giving hints and choosing colours. Init
 * prepares the words and rebuilds `marks_`, which the hint colours are read from. After that,
 * selections and hints change the words and the marks together. Operations that break a rule throw
 * std::logic_error, whereas a straight selection that matches no word just returns false.
 */
#include "mirel/games/search/SearchPuzzle.h"

namespace Mirel::Search {

using enum Wire::SearchSnakeColor;

// Takes the last colour's number as the count, which relies on the colours being numbered from 1
// without gaps.
constexpr int ColorCount = int(WaterfallBlue);

bool SearchSelection::IsStraight() const {
  // From {2,3} to {5,6} both distances are 3, a diagonal. From {2,3} to {5,4} they are 3 and 1,
  // which is no straight line.
  int across = std::abs(Last.Linha - First.Linha), down = std::abs(Last.Coluna - First.Coluna);
  return across == 0 || down == 0 || across == down;
}

void SearchPuzzle::Init() {
  marks_.clear();
  for (std::size_t index = 0; index < PuzzleCorrectWords.size(); index++) {
    auto& word = PuzzleCorrectWords[index];
    word.Init(PuzzleBoard, CultureInfo());
    if (word.PalavraEncontrada) continue;
    // The marks aren't stored with the puzzle, so they are derived from each word's count of
    // hints. The word's own Init must come first, because it puts the tiles in reading order.
    for (auto tile : word.Tiles() | std::views::take(word.HintsUsed)) marks_.push_back({tile, index});
  }
}

SearchSelection SearchPuzzle::BeginSelection(SearchTilePosition tile) {
  auto hinted = LastHintColor(tile);
  // Only a tile without a hint moves the colour cycle on.
  return {.First = tile, .Last = tile, .Color = hinted == None ? GetNextColor() : hinted};
}

bool SearchPuzzle::CheckIfAttemptIsCorrect(const SearchSelection& selection) {
  auto [first, last, color] = selection;
  CheckNotFinished();
  for (auto end : {first, last})
    if (!std::ranges::count(PuzzleBoard, end, &SearchTile::Position))
      throw std::logic_error("A seleção contém um tile que não existe no board");
  if (!selection.IsStraight())
    throw std::logic_error(
        fmt::format("Seleção inválida [{},{}] [{},{}]", first.Linha, first.Coluna, last.Linha, last.Coluna));

  auto foundBefore = WordAttemptsList.size();
  // Doesn't stop at the first match, so words that share both ends are found together.
  for (auto& word : PuzzleCorrectWords) {
    if (word.PalavraEncontrada || !word.HasEnds(first, last)) continue;
    word.PalavraEncontrada = true;
    word.Color = color;
    WordAttemptsList.push_back(word.NormalizedWord);
  }
  // Drops the marks of found words, so that a tile shared with another hinted word shows that
  // word's colour again.
  std::erase_if(marks_, [this](const Mark& mark) { return PuzzleCorrectWords[mark.Word].PalavraEncontrada; });
  // Compares the lengths too, so this stays false until every word has been found, in the order of
  // the list.
  FoundInOrder = std::ranges::equal(WordAttemptsList, PuzzleCorrectWords, {}, {}, &SearchCorrectWord::NormalizedWord);
  return WordAttemptsList.size() > foundBefore;
}

SearchShowHintResult SearchPuzzle::ShowHint() {
  CheckNotFinished();
  // false sorts before true, so unfound words come first, then those with the fewest hints, and
  // the earlier word wins a tie. With 1, 1 and 0 hints on unfound words, the third one is next.
  auto turn = [](const SearchCorrectWord& word) { return std::pair(word.PalavraEncontrada, word.HintsUsed); };
  auto& word = *std::ranges::min_element(PuzzleCorrectWords, {}, turn);
  if (word.HintsUsed >= std::ssize(word.Tiles()))
    throw std::logic_error("Não é possível mostrar mais dicas para essa palavra");
  // Chosen at the word's first hint and then kept, so all its marks have the same colour.
  if (word.ValidationColor == None) word.ValidationColor = ChooseHintColor(word);

  // The count before the increment is the index of the next letter: after two hints, index 2 is
  // the third letter.
  auto tile = word.Tiles()[word.HintsUsed];
  word.HintsUsed++;
  HintsUsed++;
  marks_.push_back({tile, std::size_t(&word - PuzzleCorrectWords.data())});
  if (tile != word.LastTile()) return {.RevealedTile = tile};
  return {.RevealedTile = tile, .RevealedWord = SearchSelection{word.FirstTile(), tile, word.ValidationColor}};
}

SearchSnakeColor SearchPuzzle::ChooseHintColor(const SearchCorrectWord& word) {
  for (int draw = 0; draw <= ColorCount; draw++) {
    auto color = GetNextColor();
    auto clashes = [&](const Mark& mark) {
      // A colour clashes if a hinted word of that colour already has a mark on one of this word's
      // tiles.
      return PuzzleCorrectWords[mark.Word].ValidationColor == color && std::ranges::count(word.Tiles(), mark.Tile);
    };
    if (color != PersianBlue && std::ranges::none_of(marks_, clashes)) return color;
  }
  // Reached when a full round of colours was refused. Any colour is accepted then, so the search
  // always ends.
  return GetNextColor();
}

SearchSnakeColor SearchPuzzle::GetNextColor() {
  // The last colour is followed by 1. LastColor is stored with the puzzle, so the cycle goes on
  // where it stopped.
  LastColor = SearchSnakeColor(int(LastColor) % ColorCount + 1);
  return LastColor;
}

SearchSnakeColor SearchPuzzle::LastHintColor(SearchTilePosition tile) const {
  // Goes backwards so that the newest hint decides the colour of a tile that several words share.
  for (auto& mark : marks_ | std::views::reverse)
    if (mark.Tile == tile) return PuzzleCorrectWords[mark.Word].ValidationColor;
  return None;
}

int SearchPuzzle::BoardWidth() const {
  // Positions start at 0, so a greatest `Linha` of 7 means a width of 8. An empty board is handled
  // apart because max needs at least one element.
  return PuzzleBoard.empty() ? 0 : std::ranges::max(PuzzleBoard, {}, &SearchTile::Linha).Linha + 1;
}

int SearchPuzzle::BoardHeight() const {
  return PuzzleBoard.empty() ? 0 : std::ranges::max(PuzzleBoard, {}, &SearchTile::Coluna).Coluna + 1;
}

bool SearchPuzzle::Vitoria() const {
  // Giving up rules out a victory, even if all words are found.
  return !GaveUp && std::ranges::all_of(PuzzleCorrectWords, &SearchCorrectWord::PalavraEncontrada);
}

void SearchPuzzle::CheckNotFinished() const {
  if (Finished()) throw std::logic_error("O jogo já foi finalizado");
}

}
