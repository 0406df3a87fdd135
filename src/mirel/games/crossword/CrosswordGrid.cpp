/*
 * Builds a crossword grid from the wire model and answers questions about its tiles and entries.
 * From sorts the entries, makes tiles out of those that run across, numbers the tiles and then
 * marks the word starts; the later steps look up tiles made by the earlier ones. The tile list
 * must stay sorted row by row, because FindTile does a binary search in it. Crossing entries share
 * their tiles, so a validation in one also counts in the other.
 */
#include "mirel/games/crossword/CrosswordGrid.h"

#include "platform/text/Culture.h"
#include "platform/text/Letters.h"
#include "platform/text/Utf.h"
#include "wire/puzzle/Crossword.h"

namespace Mirel::Crossword {

namespace {

std::pair<int, int> RowByRow(Coordinates place) { return {place.Y, place.X}; }
std::pair<int, int> TileOrder(const Tile& tile) { return RowByRow(tile.Coordinates); }

// An across entry at X 0, Y 2 gives (0, 2, 0) and a down entry there gives (1, 0, 2), so the
// across entry comes first.
std::tuple<int, int, int> EntryOrder(const Cifra& cifra) {
  auto [x, y] = cifra.Transform.Coordinates;
  return cifra.IsAcross() ? std::tuple(0, y, x) : std::tuple(1, x, y);
}

// Leaves out entries that run neither across nor down.
std::vector<Cifra> CifrasOf(const Wire::CrosswordModel& model, const Culture& culture) {
  using enum Wire::DirectionModel;
  std::vector<Cifra> cifras;
  for (auto& entry : model.Cifras) {
    auto [x, y, way] = entry.Position;
    // Negative places are refused here, so CreateTiles compares with the upper bounds only.
    if (x < 0 || y < 0)
      throw std::logic_error("Can't instantiate CifraTransform, invalid ICifraTransformData Coordinates!");
    if (way != Horizontal && way != Vertical) continue;
    cifras.push_back({.CifraId = entry.Id,
                      .Hint = entry.Dica,
                      .Answer = entry.Resposta,
                      .NormalizedAnswer = culture.Upper(entry.RespostaNormalizada),
                      .Transform = {{x, y}, way == Horizontal ? CifraDirection::Across : CifraDirection::Down}});
  }
  std::ranges::stable_sort(cifras, {}, EntryOrder);
  return cifras;
}

void CreateTiles(CrosswordGrid& grid, const Cifra& across) {
  for (int index = 0; char32_t letter : Letters(across.NormalizedAnswer)) {
    auto place = across.At(index++);
    if (letter == U' ') throw std::invalid_argument("correctLetter");
    if (place.X >= grid.Width || place.Y >= grid.Height) throw std::out_of_range("An entry leaves the grid.");
    // The across entries come in row order, so appending keeps Tiles sorted for FindTile, which is
    // used while the list still grows. A place that has a tile already keeps its first letter.
    if (!grid.FindTile(place)) grid.Tiles.push_back({.Coordinates = place, .CorrectLetter = ToUtf8(letter)});
  }
}

void NumberTiles(CrosswordGrid& grid) {
  int next = 1;
  for (auto& tile : grid.Tiles) {
    auto [x, y] = tile.Coordinates;
    // A tile is numbered if it has no neighbour on the left or none above. In a full 3 by 3 grid
    // the top row gets 1 to 3 and the two tiles below the first get 4 and 5.
    if (!grid.FindTile({x - 1, y}) || !grid.FindTile({x, y - 1})) tile.Number = next++;
  }
}

void MarkWordStarts(CrosswordGrid& grid, const Cifra& cifra) {
  auto starts = cifra.GetIndexesDeFimDePalavra();
  for (int index = 0; index < cifra.Length(); index++) {
    auto& tile = grid.TileOf(cifra, index);
    bool& arrows = cifra.IsAcross() ? tile.ShowLeftArrows : tile.ShowTopArrows;
    arrows = std::ranges::count(starts, index) > 0;
  }
}

}

CrosswordGrid CrosswordGrid::From(const Wire::CrosswordModel& model, const Culture& culture) {
  CrosswordGrid grid{
      .Width = model.Dimensao.Width, .Height = model.Dimensao.Height, .Cifras = CifrasOf(model, culture)};
  for (auto& cifra : grid.Cifras)
    if (cifra.IsAcross()) CreateTiles(grid, cifra);
  // Entries that run down make no tiles, so a model with down entries alone ends here too.
  if (grid.Tiles.empty()) throw std::logic_error("A crossword needs entries.");

  NumberTiles(grid);
  for (auto& cifra : grid.Cifras) MarkWordStarts(grid, cifra);
  return grid;
}

const Tile* CrosswordGrid::FindTile(Coordinates place) const {
  auto found = std::ranges::lower_bound(Tiles, RowByRow(place), {}, TileOrder);
  return found != Tiles.end() && found->Coordinates == place ? &*found : nullptr;
}

const Tile& CrosswordGrid::TileOf(const Cifra& cifra, int index) const {
  if (auto* tile = FindTile(cifra.At(index))) return *tile;
  throw std::out_of_range(fmt::format("The entry {} runs into a block.", cifra.CifraId));
}

Tile& CrosswordGrid::TileOf(const Cifra& cifra, int index) {
  return const_cast<Tile&>(std::as_const(*this).TileOf(cifra, index));
}

const Cifra* CrosswordGrid::CifraThrough(Coordinates place, CifraDirection direction) const {
  for (auto& cifra : Cifras)
    if (cifra.Transform.Direction == direction && cifra.IndexOf(place)) return &cifra;
  return nullptr;
}

std::optional<int> CrosswordGrid::Search(const Cifra& cifra, const TileTest& test, int start, int step) const {
  int length = cifra.Length();
  for (int index = start; index >= 0 && index < length; index += step)
    if (test(TileOf(cifra, index))) return index;
  return std::nullopt;
}

bool CrosswordGrid::Check(const Cifra& cifra) {
  // An entry whose tiles were all validated through its crossings counts as validated before, so
  // the result is false for it.
  if (!Correct(cifra) || Validated(cifra)) return false;
  for (int index = 0; index < cifra.Length(); index++) TileOf(cifra, index).Validated = true;
  return true;
}

}
