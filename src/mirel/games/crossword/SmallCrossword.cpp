/*
 * Turns the rows of a solution into a playable puzzle. It finds the entries, writes them into a
 * wire model like one from the server, and leaves the rest to the puzzle's own Init.
 */
#include "mirel/games/crossword/SmallCrossword.h"

#include "platform/text/Letters.h"
#include "platform/text/Utf.h"

namespace Mirel::Crossword {

CrosswordPuzzle SmallCrossword(const std::vector<std::string>& texts) {
  std::vector<Letters> rows(texts.begin(), texts.end());
  // The first row sets the width, so there must be at least one row and none may be shorter.
  int width = rows.front().Count(), height = int(rows.size());
  // Everything outside the grid counts as a block, so entries also start and end at the edges.
  auto isLetter = [&](int x, int y) { return x >= 0 && y >= 0 && x < width && y < height && rows[y][x] != '#'; };

  Wire::CrosswordModel model{.Dimensao = {width, height}};
  auto addEntry = [&](int x, int y, int dx, int dy) {
    // An entry starts only at a letter with none before it in its direction. In the row AB#C, the
    // across entries are AB and C, while B is passed over because A precedes it.
    if (!isLetter(x, y) || isLetter(x - dx, y - dy)) return;
    Wire::PositionModel start{x, y, dx ? Wire::DirectionModel::Horizontal : Wire::DirectionModel::Vertical};
    std::string word;
    for (; isLetter(x, y); x += dx, y += dy) word += ToUtf8(rows[y][x]);
    model.Cifras.push_back({.Id = Guid::Random(), .Resposta = word, .RespostaNormalizada = word, .Position = start});
  };
  for (int y = 0; y < height; y++)
    for (int x = 0; x < width; x++) {
      // At a shared start, across comes before down. A list of clues that is matched by position
      // has to keep this order.
      addEntry(x, y, 1, 0);
      addEntry(x, y, 0, 1);
    }

  CrosswordPuzzle puzzle;
  puzzle.Init(model);
  return puzzle;
}

}
