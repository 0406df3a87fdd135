/*
 * Builds a complete Connected puzzle in memory from four short lists, by filling a wire model like
 * the one the service passes to SetBoard.
 */
#include "mirel/games/connected/SmallConnected.h"

namespace Mirel::Connected {

ConnectedPuzzle SmallConnected(const std::array<std::vector<std::string>, 4>& groups) {
  using enum ConnectedTileColor;
  // Counted from the lower left corner.
  constexpr int Places[] = {12, 6, 9, 3, 8, 5, 2, 15, 10, 4, 7, 1, 13, 11, 14, 0};
  constexpr ConnectedTileColor Colors[] = {Purple, Blue, Green, Yellow};

  Wire::ConnectedModel model;
  for (int index = 0; auto& group : groups) {
    model.Grupos.push_back({index + 1, Colors[index], group.front(), {group.begin() + 1, group.end()}});
    index++;
  }
  for (auto& group : model.Grupos)
    for (auto& word : group.Palavras) {
      // The number of words so far picks the place, which allows sixteen words in all. The first
      // word gets 12, so X is 0 and Y is 3.
      int place = Places[model.Palavras.size()];
      model.Palavras.push_back({.Palavra = word, .Grupo = group.Numero, .X = place % 4, .Y = place / 4});
    }

  ConnectedPuzzle puzzle;
  puzzle.SetBoard(model);
  puzzle.InitPuzzle(/*baseMaximumMistakeAmount=*/4, /*moreMovesValue=*/2);
  return puzzle;
}

}
