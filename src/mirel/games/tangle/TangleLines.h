#pragma once
#include "mirel/games/tangle/TanglePuzzle.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Tangle {

struct Rung {
  struct Letter {
    std::string Capital;
    bool Correct = false;  // the finishing word has this letter in the same place
    bool operator==(const Letter&) const = default;
  };

  int Number = 0;  // the starting word is 0
  std::vector<Letter> Letters;
  // The indices of the letters that were changed by this step and by the one before.
  std::optional<int> Changed, ChangedBefore;

  bool operator==(const Rung&) const = default;
};

std::vector<Rung> RungsOf(const TanglePuzzle&, std::span<const TangleAttempt> steps);  // includes the starting word
Rung GoalOf(const TanglePuzzle&);

// The positions of the parts of a line, from its left edge.
struct LineLayout {
  static constexpr float Lead = 30;  // the room for the thread above a word
  static constexpr float StripHeight = 53, Gap = 13;

  LineLayout(float width, int letters);
  float Middle(int place) const { return Left + Pitch * float(place) + Side() / 2; }
  float Side() const { return Pitch - Gap; }

  float Width, Left, Pitch;
  int Count;
};

// Adds a part to the line. `middle` is its distance from the line's left edge and from its top.
Builder AddPiece(Builder& line, std::string name, Vec2 middle, Vec2 size);
Builder AddBadgePlace(Builder& line, const LineLayout&, float y);
void AddThread(Builder& line, const LineLayout&, const Rung&);  // goes from the line above to the changed letter

// Returns the nodes of the letters.
std::vector<Ref<Node>> AddPastLine(Builder& column, const LineLayout&, const Rung&);
void AddComingLine(Builder& column, const LineLayout&, int number);

// If the ladder doesn't reach the finishing word, `withGoal` shows that word below it.
void AddLadder(Builder& column, float width, const TanglePuzzle&, std::span<const TangleAttempt> steps, bool withGoal);

}
