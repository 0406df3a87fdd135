#pragma once
#include "mirel/games/tangle/TanglePuzzle.h"
#include "pelto/ui/Builder.h"

// The lines that a ladder is drawn from, on the board and wherever else one is shown. Each is a member of a column.
namespace Mirel::Tangle {

// One word of a ladder.
struct Rung {
  struct Letter {
    std::string Capital;
    bool Correct = false;  // the finishing word has it in this place
    bool operator==(const Letter&) const = default;
  };

  int Number = 0;  // the starting word has 0
  std::vector<Letter> Letters;
  std::optional<int> Changed, ChangedBefore;  // the places of the letters that this step and the one before changed

  bool operator==(const Rung&) const = default;
};

std::vector<Rung> RungsOf(const TanglePuzzle&, std::span<const TangleAttempt> steps);  // with the starting word
Rung GoalOf(const TanglePuzzle&);

// Where things lie in a line, from its left edge.
struct LineLayout {
  static constexpr float Lead = 30;  // above a word, for the thread
  static constexpr float StripHeight = 53, Gap = 13;

  LineLayout(float width, int letters);
  float Middle(int place) const { return Left + Pitch * float(place) + Side() / 2; }
  float Side() const { return Pitch - Gap; }

  float Width, Left, Pitch;
  int Count;
};

// A piece of a line whose middle is `x` from the line's left edge and `y` below its top.
Builder AddPiece(Builder& line, std::string name, Vec2 middle, Vec2 size);
Builder AddBadgePlace(Builder& line, const LineLayout&, float y);  // left of the word: for its number or the flag
void AddThread(Builder& line, const LineLayout&, const Rung&);     // from the line above to the changed letter

// A word that was left behind. Gives the pieces of its letters.
std::vector<Ref<Node>> AddPastLine(Builder& column, const LineLayout&, const Rung&);
void AddComingLine(Builder& column, const LineLayout&, int number);  // an empty strip for a step that is still to come

// A card with a whole ladder. If it ends before the finishing word, `withGoal` shows that one below it.
void AddLadder(Builder& column, float width, const TanglePuzzle&, std::span<const TangleAttempt> steps, bool withGoal);

}
