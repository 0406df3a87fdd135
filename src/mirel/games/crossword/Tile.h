#pragma once
#include <string>

#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"

namespace Mirel::Crossword {

// A column and a row, counted from the upper left.
struct Coordinates {
  int X = 0, Y = 0;
  bool operator==(const Coordinates&) const = default;
};

struct Tile {
  bool Empty() const { return AssignedLetter.empty(); }
  bool Filled() const { return !Empty(); }
  bool Open() const { return !Validated; }
  bool CorrectlyAssigned() const { return AssignedLetter == CorrectLetter; }
  bool WronglyAssigned() const { return Filled() && !CorrectlyAssigned(); }

  void Reveal() {
    AssignedLetter = CorrectLetter;
    Validated = true;
  }

  Crossword::Coordinates Coordinates;
  std::string CorrectLetter, AssignedLetter;
  bool Validated = false;                              // it holds its correct letter and never changes again
  int Number = 0;                                      // the number of the entries that start here, or 0
  bool ShowLeftArrows = false, ShowTopArrows = false;  // another word of an answer across, or of one down, starts here
};
BOOST_DESCRIBE_STRUCT(Tile, (),
                      (Coordinates, CorrectLetter, AssignedLetter, Validated, Number, ShowLeftArrows, ShowTopArrows))

}
