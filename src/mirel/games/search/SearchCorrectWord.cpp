/*
 * Prepares a word for play by matching its stored positions with the letters on the board. Init
 * must succeed before the tiles or ends are asked for, since they are read from the ordered copy
 * that it makes.
 */
#include "mirel/games/search/SearchCorrectWord.h"

#include "platform/text/Culture.h"
#include "platform/text/Letters.h"

namespace Mirel::Search {

static const std::string& LetterAt(std::span<const SearchTile> board, SearchTilePosition position) {
  auto tile = std::ranges::find(board, position, &SearchTile::Position);
  if (tile == board.end())
    throw std::logic_error(fmt::format("Tile para a posição {} {} não encontrado", position.Linha, position.Coluna));
  return tile->Letter;
}

void SearchCorrectWord::Init(std::span<const SearchTile> board, const Culture& culture) {
  // Counts letters and not bytes: "ÁGUA" takes five bytes in UTF-8 but needs four tiles.
  if (TilePositions.empty() || Letters(NormalizedWord).Count() != std::ssize(TilePositions))
    throw std::logic_error(fmt::format("O tamanho da palavra ({}) é diferente do número de tiles({})",
                                       Letters(Word).Count(), TilePositions.size()));

  std::string spelled;
  for (auto position : TilePositions) spelled += LetterAt(board, position);
  tiles_ = TilePositions;
  // If the word is ROMA and its positions spell AMOR, they are turned round, so that hints start
  // at the R.
  if (culture.Upper(spelled) != culture.Upper(NormalizedWord)) std::ranges::reverse(tiles_);
}

bool SearchCorrectWord::HasEnds(SearchTilePosition a, SearchTilePosition b) const {
  return (a == FirstTile() && b == LastTile()) || (a == LastTile() && b == FirstTile());
}

}
