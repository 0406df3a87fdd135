/*
 * Solves sudoku grids without guessing, by keeping the possible digits of each cell as bits.
 * Placing a digit strikes it from the cell's row, column and box, which may leave further cells
 * with one choice. CanSolve places such singles as long as it can, and turns to the other
 * techniques only when it is stuck.
 */
#include "server/games/sudoku/Solver.h"

#include <algorithm>
#include <bit>

namespace Server::Sudoku {

namespace {

using Unit = std::array<int, 9>;  // the cells of a row, a column or a box
using Digits = unsigned;          // bit 0 stands for the digit 1

constexpr Digits AllDigits = 0b111'111'111;
// Units 0 to 8 are the rows, 9 to 17 the columns and 18 to 26 the boxes. Cell 40 is in row 4 and
// column 4, so its units are 4, 13 and 22.
constexpr int FirstColumn = 9, FirstBox = 18;

constexpr std::array<int, 3> UnitsOf(int cell) {
  int row = cell / 9;
  int column = cell % 9;
  return {row, FirstColumn + column, FirstBox + row / 3 * 3 + column / 3};
}

constexpr auto Units = [] {
  std::array<Unit, 27> units{};
  std::array<int, 27> filled{};
  // Cells are added in rising order. StrikeConfinedDigits needs this, as it takes the entries 0, 4
  // and 8 of a box for its diagonal.
  for (int cell = 0; cell < CellCount; ++cell)
    for (int unit : UnitsOf(cell)) units[unit][filled[unit]++] = cell;
  return units;
}();

// unit / 9 is the kind of unit, which is also its index in UnitsOf: unit 13 is a column, so entry
// 1 is compared.
constexpr bool IsIn(int cell, int unit) { return UnitsOf(cell)[unit / 9] == unit; }

// The digits that are possible in each cell. Each technique returns whether it has changed anything.
class Notes {
public:
  explicit Notes(const Grid& grid) {
    candidates_.fill(AllDigits);
    for (int cell = 0; cell < CellCount; ++cell)
      if (grid[cell] != 0) Place(cell, 1U << (grid[cell] - 1));
  }

  bool IsSolved() const { return placed_ == CellCount; }

  bool PlaceSingles() {
    int before = placed_;
    for (const auto& unit : Units) {
      Digits unique = DigitsWithOnePlace(unit);
      for (int cell : unit) {
        // A digit that fits nowhere else in the unit goes before the other candidates: if a cell
        // allows 2, 5 and 7 and only it allows 5, then 5 is placed. Filled cells have no
        // candidates and are passed over.
        Digits digits = candidates_[cell] & unique ? candidates_[cell] & unique : candidates_[cell];
        if (std::has_single_bit(digits)) Place(cell, digits);
      }
    }
    return placed_ > before;
  }

  bool StrikeConfinedDigits() {
    bool progress = false;
    for (int box = FirstBox; box < FirstBox + 9; ++box)
      // The box's diagonal meets each of its rows and columns.
      for (int cell : {Units[box][0], Units[box][4], Units[box][8]})
        for (int line : {UnitsOf(cell)[0], UnitsOf(cell)[1]}) {
          progress |= StrikeConfined(box, line);
          progress |= StrikeConfined(line, box);
        }
    return progress;
  }

  bool StrikeByPairs() {
    bool progress = false;
    for (const auto& unit : Units)
      for (int i = 0; i < 9; ++i)
        for (int j = i + 1; j < 9; ++j) progress |= StrikeByPair(unit, unit[i], unit[j]);
    return progress;
  }

private:
  void Place(int cell, Digits digit) {
    // The units include the cell itself. Its remaining candidates are cleared afterwards, so that
    // it can't be filled twice.
    for (int unit : UnitsOf(cell))
      for (int other : Units[unit]) candidates_[other] &= ~digit;
    candidates_[cell] = 0;
    ++placed_;
  }

  bool Strike(int cell, Digits digits) {
    // Reports only digits that were really there. Otherwise CanSolve would take an empty step for
    // progress and never end.
    bool any = (candidates_[cell] & digits) != 0;
    candidates_[cell] &= ~digits;
    return any;
  }

  Digits DigitsWithOnePlace(const Unit& unit) const {
    Digits once = 0, twice = 0;
    for (int cell : unit) {
      // This must come before `once` is updated, or each digit would count as seen twice. The
      // cells 0b011 and 0b110 give once 0b111 and twice 0b010, so 0b101 remains.
      twice |= once & candidates_[cell];
      once |= candidates_[cell];
    }
    return once & ~twice;
  }

  // If a digit fits in `unit` only where it meets `other`, removes the digit from the other cells of `other`.
  bool StrikeConfined(int unit, int other) {
    Digits inside = 0, outside = 0;
    for (int cell : Units[unit]) (IsIn(cell, other) ? inside : outside) |= candidates_[cell];

    bool progress = false;
    for (int cell : Units[other])
      if (!IsIn(cell, unit)) progress |= Strike(cell, inside & ~outside);
    return progress;
  }

  bool StrikeByPair(const Unit& unit, int first, int second) {
    Digits shared = candidates_[first] & candidates_[second];
    // Both kinds of pair need two shared digits. Filled cells share none and drop out here.
    if (std::popcount(shared) < 2) return false;
    // Naked: the two cells allow the same two digits and nothing else, so no other cell of the
    // unit can have them.
    bool isNaked = std::popcount(candidates_[first] | candidates_[second]) == 2;

    bool progress = false;
    Digits hidden = shared;
    for (int cell : unit) {
      if (cell == first || cell == second) continue;
      if (isNaked) progress |= Strike(cell, shared);
      hidden &= ~candidates_[cell];
    }
    // Hidden: two shared digits fit in no other cell of the unit. If the cells allow 1, 2, 5 and
    // 1, 2, 8, and only they allow 1 and 2, then 5 and 8 go.
    if (std::popcount(hidden) == 2)
      for (int cell : {first, second}) progress |= Strike(cell, ~hidden);
    return progress;
  }

  std::array<Digits, CellCount> candidates_{};  // 0 for a filled cell
  int placed_ = 0;
};

}

bool CanSolve(const Grid& grid, Skill skill) {
  Notes notes(grid);
  while (!notes.IsSolved()) {
    // After any progress the singles are tried again. Each pass fills a cell or strikes a
    // candidate, so the loop must end.
    if (notes.PlaceSingles()) continue;
    if (skill == Skill::Singles) return false;
    if (!notes.StrikeConfinedDigits() && !notes.StrikeByPairs()) return false;
  }
  return true;
}

bool Fits(const Grid& grid, int cell, int digit) {
  // The cell itself is compared too, so it must not hold the digit yet.
  for (int unit : UnitsOf(cell))
    for (int other : Units[unit])
      if (grid[other] == digit) return false;
  return true;
}

}
