/*
 * Turns the steps of a puzzle into rungs and draws them as a ladder of words joined by a thread.
 * RungsOf and GoalOf work out what a word shows, and the line functions draw one rung each at
 * positions taken from a shared LineLayout. AddLadder runs this whole path for a finished card.
 * Heights are measured downward from a line's top until AddPiece turns them round.
 */
#include "mirel/games/tangle/TangleLines.h"

#include "pelto/design/DsImage.h"
#include "pelto/design/DsText.h"
#include "platform/text/Culture.h"
#include "platform/text/Utf.h"
#include "platform/ui/Mask.h"

namespace Mirel::Tangle {

namespace {

constexpr float Lead = LineLayout::Lead, StripHeight = LineLayout::StripHeight;
constexpr float Thickness = 6, BendRadius = 11;  // of the thread

// The result has as many letters as the finishing word: a shorter word is filled up with spaces
// and a longer one is cut. Letters are compared before they are made upper case, so both words
// must come in the same case. With the goal "cot", the word "cat" gives C and T as correct and A
// as not.
Rung RungOf(const TanglePuzzle& puzzle, const Letters& word) {
  Letters goal(puzzle.FinishingWord);
  Rung rung;
  for (int place = 0; place < goal.Count(); place++) {
    char32_t letter = place < word.Count() ? word[place] : U' ';
    rung.Letters.push_back({ToUtf8(puzzle.CultureInfo().Upper(letter)), letter == goal[place]});
  }
  return rung;
}

void AddStraight(Builder& line, Vec2 from, Vec2 to) {
  // The thickness is added in both directions, so a piece runs 3 past each of its ends and
  // overlaps its neighbours. From height 3 to 30 it covers 0 to 33.
  Vec2 size{std::abs(to.X - from.X) + Thickness, std::abs(to.Y - from.Y) + Thickness};
  AddPiece(line, "Thread", (from + to) * 0.5f, size).Boxed("dot", "tangle");
}

// The parts of `quarter` are 1 or -1 and say which quarter of a ring it is.
void AddBend(Builder& line, Vec2 centre, Vec2 quarter) {
  constexpr float Reach = BendRadius + Thickness / 2;
  // The window covers one quarter of the ring and its mask cuts off the rest. The ring is moved
  // back by the same half Reach, 7, which puts its middle on `centre` again. X changes sign and Y
  // doesn't, because heights inside the window count upward while `quarter` counts downward.
  auto window = AddPiece(line, "Bend", centre + quarter * (Reach / 2), {Reach, Reach});
  window.Add<Mask>();
  window.Pinned("Ring", {}, {2 * Reach, 2 * Reach}, Vec2{-quarter.X, quarter.Y} * (Reach / 2)).Boxed("tangle-bend");
}

Node& AddBead(Builder& line, Vec2 middle, const Rung::Letter& letter, bool changed) {
  auto bead = AddPiece(line, "Bead", middle, changed ? Vec2{60, 60} : Vec2{47, 47});
  // A letter that is neither changed nor correct gets no box and stands directly on the strip.
  if (changed || letter.Correct)
    bead.Boxed(changed ? "tangle-bead" : "dot", letter.Correct ? "tangle-match" : "tangle-face");
  bead.Pinned("Inner", {}, {56, 56})
      .Letter("tangle-past", letter.Capital)
      .SetColor(letter.Correct ? "on-tangle-match" : "ink");
  if (letter.Correct) {
    auto tick = bead.Pinned("Tick", {}, {19, 19}, {24, 15}).Boxed("tick");
    tick.Filling("Icon", 3).Add<DsImage>("check").SetColor("on-brand");
  }
  return bead.Here;
}

// Returns the line, and the distance from its top to the middle of the strip.
std::pair<Builder, float> AddStrip(Builder& column, const LineLayout& layout, float lead, std::string_view solid) {
  auto line = column.Child("Line", {.Height = lead + StripHeight});
  // No gap follows the last letter, so one Gap is taken off.
  float width = layout.Pitch * float(layout.Count) - LineLayout::Gap, y = lead + StripHeight / 2;
  AddPiece(line, "Strip", {layout.Left + width / 2, y}, {width, StripHeight}).Boxed(solid);
  return {line, y};
}

void AddGoalLine(Builder& column, const LineLayout& layout, const Rung& goal) {
  auto [line, y] = AddStrip(column, layout, Lead, "tangle-coming");
  AddBadgePlace(line, layout, y).Add<DsImage>("flag").SetColor("tangle");
  // GoalOf marks these letters as correct. Passing just the capital resets that to false, so the
  // goal isn't drawn as already reached.
  for (int place = 0; auto& letter : goal.Letters)
    AddBead(line, {layout.Middle(place++), y}, {letter.Capital}, /*changed=*/false);
}

}

std::vector<Rung> RungsOf(const TanglePuzzle& puzzle, std::span<const TangleAttempt> steps) {
  std::vector rungs{RungOf(puzzle, puzzle.StartingWord)};
  for (auto& step : steps) {
    auto rung = RungOf(puzzle, step.Word);
    // The size is read before this rung is added, so the first step gets 1.
    rung.Number = int(rungs.size());
    // An index of -1 leaves Changed empty, and AddThread then draws nothing for this rung.
    if (step.LetterChangedIndex >= 0) rung.Changed = step.LetterChangedIndex;
    rung.ChangedBefore = rungs.back().Changed;
    rungs.push_back(std::move(rung));
  }
  return rungs;
}

Rung GoalOf(const TanglePuzzle& puzzle) { return RungOf(puzzle, puzzle.FinishingWord); }

// One Gap is added to the room because the last letter needs none after it. For a width of 400 and
// 5 letters the room is 306, the pitch 61.2 and Left 82. For 500 and 3 letters the pitch stops at
// 116, and the 58 left over are halved, which moves Left to 111.
LineLayout::LineLayout(float width, int letters) : Width(width), Count(letters) {
  constexpr float BadgeColumn = 82, Rim = 25, WidestPitch = 116;
  float room = width - BadgeColumn - Rim + Gap;
  Pitch = std::min(WidestPitch, room / float(letters));
  Left = BadgeColumn + (room - Pitch * float(letters)) / 2;
}

// The anchor is the line's top left corner and the parent's heights count upward, hence the minus.
// The pivot is set to the centre so that `middle` is the middle of the part whatever its size.
Builder AddPiece(Builder& line, std::string name, Vec2 middle, Vec2 size) {
  auto piece = line.Pinned(std::move(name), Anchors::At(0, 1), size, {middle.X, -middle.Y});
  piece.Here.Place.SetPivot({0.5f, 0.5f});
  return piece;
}

Builder AddBadgePlace(Builder& line, const LineLayout& layout, float y) {
  // 41 is half of the badge column, so the badge keeps its distance to the letters when a short
  // word is centred.
  return AddPiece(line, "Badge", {layout.Left - 41, y}, {38, 38});
}

void AddThread(Builder& line, const LineLayout& layout, const Rung& rung) {
  if (!rung.Changed) return;
  // Without a change before, the thread starts above the changed letter itself and falls straight
  // down.
  float from = layout.Middle(rung.ChangedBefore.value_or(*rung.Changed)), to = layout.Middle(*rung.Changed);
  constexpr float Top = Thickness / 2, Level = Lead / 2, Bottom = Lead - Thickness / 2;
  if (from == to) return AddStraight(line, {from, Top}, {to, Lead});

  // The thread goes down, across at height 15 and down again, with a bend at both corners. For
  // middles at 106 and 228 the level part runs from 117 to 217; for a move to the left `way` is -1
  // and mirrors the bends.
  float way = from < to ? 1 : -1, inset = way * BendRadius;
  AddStraight(line, {from, Top}, {from, Level - BendRadius});
  AddBend(line, {from + inset, Level - BendRadius}, {-way, 1});
  AddStraight(line, {from + inset, Level}, {to - inset, Level});
  AddBend(line, {to - inset, Level + BendRadius}, {way, -1});
  AddStraight(line, {to, Bottom}, {to, Lead});
}

std::vector<Ref<Node>> AddPastLine(Builder& column, const LineLayout& layout, const Rung& rung) {
  // The starting word has nothing above it, so its line leaves out the room for the thread: it is
  // 53 high instead of 83.
  auto [line, y] = AddStrip(column, layout, rung.Number == 0 ? 0 : Lead, "tangle-strip");
  line.Named(fmt::format("Step-{}", rung.Number));
  AddThread(line, layout, rung);

  auto badge = AddBadgePlace(line, layout, y);
  if (rung.Number == 0)
    badge.Pinned("Start", {}, {16, 16}).Boxed("dot", "tangle");
  else
    badge.Letter("card", std::to_string(rung.Number)).SetColor("tangle-text");

  std::vector<Ref<Node>> beads;
  // The layout's count indexes the rung's letters, so both must be made for the same puzzle.
  for (int place = 0; place < layout.Count; place++)
    beads.emplace_back(AddBead(line, {layout.Middle(place), y}, rung.Letters[place], rung.Changed == place));
  return beads;
}

void AddComingLine(Builder& column, const LineLayout& layout, int number) {
  auto [line, y] = AddStrip(column, layout, Lead, "tangle-coming");
  AddBadgePlace(line, layout, y).Letter("card", std::to_string(number)).SetColor("tangle-line");
  for (int place = 0; place < layout.Count; place++)
    AddPiece(line, "Dot", {layout.Middle(place), y}, {10, 10}).Boxed("dot", "tangle-line");
}

void AddLadder(Builder& column, float width, const TanglePuzzle& puzzle, std::span<const TangleAttempt> steps,
               bool withGoal) {
  auto card = column.Column({.Stretch = false})
                  .Panel("tangle-board", {.Width = width, .Padding = Margins::Of(0, 20)})
                  .Named("Ladder");
  LineLayout layout(width, puzzle.Length());
  for (auto& rung : RungsOf(puzzle, steps)) AddPastLine(card, layout, rung);

  // When the last step is the finishing word, its own rung already shows the goal.
  bool arrives = !steps.empty() && steps.back().Word == puzzle.FinishingWord;
  if (withGoal && !arrives) AddGoalLine(card, layout, GoalOf(puzzle));
}

}
