/*
 * Converts between a position within an entry and a place in the grid, and finds where the words
 * of an answer begin. Positions are limited by the length of NormalizedAnswer, while word starts
 * are counted along Answer, which still has its spaces.
 */
#include "mirel/games/crossword/Cifra.h"

#include "platform/text/Letters.h"

namespace Mirel::Crossword {

int Cifra::Length() const { return Letters(NormalizedAnswer).Count(); }

Coordinates Cifra::At(int index) const {
  auto [x, y] = Transform.Coordinates;
  return IsAcross() ? Coordinates{x + index, y} : Coordinates{x, y + index};
}

std::optional<int> Cifra::IndexOf(Coordinates place) const {
  int index = IsAcross() ? place.X - Transform.Coordinates.X : place.Y - Transform.Coordinates.Y;
  // Converting the index back rules out places beside the entry. For an entry across from (2, 1),
  // the place (4, 3) gives index 2, but At(2) is (4, 1).
  if (index < 0 || At(index) != place || index >= Length()) return std::nullopt;
  return index;
}

std::vector<int> Cifra::GetIndexesDeFimDePalavra() const {
  constexpr std::u32string_view separators = U" -–—";
  constexpr std::u32string_view withoutTile = U":;/\\$…\"',.!?#@%*()=<>[]{}|¿¡’‘“”2«»\u2060";

  std::vector<int> starts;
  int tiles = 0;
  for (char32_t sign : Letters(Answer)) {
    if (separators.contains(sign))
      starts.push_back(tiles);
    else if (!withoutTile.contains(sign))
      tiles++;
  }
  return starts;
}

}
