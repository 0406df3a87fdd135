#include "mirel/games/connected/SmallConnected.h"

namespace Mirel::Connected {

ConnectedPuzzle SmallConnected() {
  using enum ConnectedTileColor;
  constexpr int Places[] = {12, 6, 9, 3, 8, 5, 2, 15, 10, 4, 7, 1, 13, 11, 14, 0};  // from the lower left corner
  Wire::ConnectedModel model{.Grupos = {
                                 {1, Purple, "Kinds of bread", {"BAGEL", "RYE", "PITA", "BRIOCHE"}},
                                 {2, Blue, "Parts of a boat", {"KEEL", "MAST", "DECK", "RUDDER"}},
                                 {3, Green, "Card games", {"RUMMY", "BRIDGE", "HEARTS", "CONCENTRATION"}},
                                 {4, Yellow, "Words before “light”", {"CANDLE", "FLASH", "SPOT", "MOON"}},
                             }};
  for (auto& group : model.Grupos)
    for (auto& word : group.Palavras) {
      int place = Places[model.Palavras.size()];
      model.Palavras.push_back({.Palavra = word, .Grupo = group.Numero, .X = place % 4, .Y = place / 4});
    }

  ConnectedPuzzle puzzle;
  puzzle.SetBoard(model);
  puzzle.InitPuzzle(/*baseMaximumMistakeAmount=*/4, /*moreMovesValue=*/2);
  return puzzle;
}

}
