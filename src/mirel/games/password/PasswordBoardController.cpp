/*
 * Lays out the board of the password game and shows guesses, typing and the current row on it.
 * Build creates the pieces and fills rows_, which the other steps use, so it has to run first.
 * RefreshDisplayedBoard makes the board for playing, with a bar behind the current row, while
 * DrawGuesses makes a still picture without one. Taps, the marking of a guess and the victory
 * animation all depend on currentLine_, which SetCurrentLine changes together with the positions
 * of the rows.
 */
#include "mirel/games/password/PasswordBoardController.h"

#include "pelto/design/DsText.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/text/Culture.h"
#include "platform/text/Utf.h"

namespace Mirel::Password {

namespace {

constexpr int RowCount = PasswordPuzzle::BaseLastAttemptsNumber;
constexpr float TileSide = 90, TileGap = 6.5f, Pitch = TileSide + TileGap, Rim = 20;
constexpr float NumberColumn = 60, NumberSide = 33;
// The overhang on both sides of the lock, and the margin above and below the current row.
constexpr float BarOverhang = 9, BarMargin = 12;

std::string Capital(char32_t letter, const Culture& culture) {
  return letter == PasswordPuzzle::EmptySlot ? "" : ToUtf8(culture.Upper(letter));
}

}

PasswordBoardController& PasswordBoardController::In(Builder area) {
  auto& controller = area.Add<PasswordBoardController>();
  controller.board_ = Play::Board::In(area);
  // Compares with the current row at the time of the tap, so the handler needs no change when the
  // line moves on.
  controller.board_->OnTap.Subscribe(controller, [&controller](int column, int row) {
    if (row == controller.currentLine_) controller.OnClickTile.Emit(column);
  });
  return controller;
}

// The last row has no gap below it, so one gap is taken off. Six rows need 6 * 96.5 - 6.5 + 40 =
// 612.5 units.
float PasswordBoardController::HeightOf(int rows) { return float(rows) * Pitch - TileGap + 2 * Rim; }

void PasswordBoardController::Build(int rows, int columns, std::optional<int> firstNumber, bool withBar) {
  float overhang = withBar ? BarOverhang : 0;
  float left = firstNumber ? NumberColumn : Rim;
  // With numbers and five columns, the lock is 60 + 5 * 96.5 - 6.5 + 20 = 556 units wide. The
  // extra height with a bar makes room for the margins that SetCurrentLine puts around the current
  // row.
  Vec2 lock{left + float(columns) * Pitch - TileGap + Rim, HeightOf(rows) + (withBar ? 2 * BarMargin : 0)};
  board_->Clear();
  board_->SetSize({lock.X + 2 * overhang, lock.Y}, 1.1f);
  board_->AddPiece("Lock", {overhang, 0}, lock).Boxed("password-lock");
  if (withBar) {
    auto bar = board_->AddPiece("Bar", {}, {lock.X + 2 * overhang, TileSide + 20}).Boxed("password-bar");
    bar.Pinned("Knob", Anchors::At(0, 0.5f), {NumberSide, NumberSide}, {overhang + 14, 2})
        .Boxed("dot", "password-open");
    bar_ = bar.Here;
  }

  // The old pieces were cleared above, so the references to them are dropped as well.
  rows_.assign(rows, {});
  for (int y = 0; y < rows; y++) {
    float top = Rim + float(y) * Pitch;
    auto number =
        board_->AddPiece("Number", {overhang + 14, top + (TileSide - NumberSide) / 2}, {NumberSide, NumberSide});
    // A board without numbers gets the node too, with an empty text, so later code need not ask
    // whether it is there.
    rows_[y].Number = number.Letter("pill", firstNumber ? std::to_string(*firstNumber + y) : "");
    rows_[y].Number->SetColor("on-password-slot");
    for (int x = 0; x < columns; x++) {
      auto tile = board_->AddTile(x, y, {overhang + left + float(x) * Pitch, top}, {TileSide, TileSide});
      rows_[y].Tiles.emplace_back(PasswordTileController::In(tile));
    }
  }
}

void PasswordBoardController::RefreshDisplayedBoard(const PasswordPuzzle& puzzle) {
  Build(RowCount, puzzle.Length(), puzzle.MovesAdded() + 1, /*withBar=*/true);
  int guesses = 0;
  // Each added move pushes the oldest guess off the board. With 2 added moves, the first row shows
  // the third guess and has the number 3.
  for (auto& guess : puzzle.AttemptResults() | std::views::drop(puzzle.MovesAdded()))
    ShowGuess(guesses++, guess, puzzle.CultureInfo());

  // After the end, the line stays on the last guess. On a full board, the next line would lie
  // below the last row.
  bool ended = puzzle.Vitoria() || guesses == RowCount;
  SetCurrentLine(ended ? guesses - 1 : guesses, 0);
  if (!ended) ShowTyping(puzzle);
}

void PasswordBoardController::DrawGuesses(std::span<const PasswordAttemptResult> guesses, const Culture& culture,
                                          std::optional<int> firstNumber) {
  // Takes the width from the first guess, so there must be at least one, and the others must have
  // the same length.
  Build(int(guesses.size()), int(guesses.front().LetterStates.size()), firstNumber, /*withBar=*/false);
  for (int row = 0; auto& guess : guesses) ShowGuess(row++, guess, culture);
}

void PasswordBoardController::ShowGuess(int row, const PasswordAttemptResult& guess, const Culture& culture) {
  for (int column = 0; auto& tile : rows_[row].Tiles) {
    auto [letter, state] = guess.LetterStates[column++];
    tile->SetLetter(Capital(letter, culture));
    tile->SetState(StateOf(state));
  }
}

void PasswordBoardController::ShowTyping(const PasswordPuzzle& puzzle) {
  for (int column = 0; char32_t letter : puzzle.CurrentAttemptLetters()) {
    auto& tile = GetTileByIndex(column);
    tile.SetLetter(Capital(letter, puzzle.CultureInfo()));
    tile.SetState(column++ == puzzle.SelectedColumn() ? TileState::Selected : TileState::Normal);
  }
}

void PasswordBoardController::SetCurrentLine(int line, float seconds) {
  auto slide = [seconds](Node& piece, float middle) {
    // Positions are measured downwards from the top, but the anchored Y grows upwards, hence the
    // minus sign.
    if (seconds > 0)
      Animate(piece).AnchoredY(-middle, seconds);
    else
      piece.Place.SetAnchoredPosition({piece.Place.AnchoredPosition().X, -middle});
  };

  // Changes at once, even if the rows still slide, so a tap during the motion already counts for
  // the new row.
  currentLine_ = line;
  for (int y = 0; auto& row : rows_) {
    // Opens a margin on both sides of the current row. If that is row 2, rows 0 and 1 stay, row 2
    // moves down by 12 units, and the rows below it by 24.
    float middle = Rim + float(y) * Pitch + TileSide / 2 + BarMargin * float((y >= line) + (y > line));
    for (auto& tile : row.Tiles) slide(tile->Owner(), middle);
    // The text lies inside its piece, so the piece is moved and takes the text along.
    slide(*row.Number->Owner().Parent(), middle);
    row.Number->SetColor(y == line ? "on-password-open" : "on-password-slot");
    // The row number is raised here, so this must stay its last use in the loop. A board built
    // without the bar has nothing to slide here, so this method is for the playing board.
    if (y++ == line) slide(*bar_, middle + 2);
  }
}

void PasswordBoardController::MoveToNextLine() { SetCurrentLine(currentLine_ + 1, 0.2f); }

void PasswordBoardController::ReopenLastGuess() {
  // Works on the row that is given up, so it must come before SetCurrentLine. The loop after it
  // gets the row above, which must exist.
  for (auto& tile : rows_[currentLine_].Tiles) tile->SetState(TileState::Waiting);
  SetCurrentLine(currentLine_ - 1, 0);
  for (auto& tile : rows_[currentLine_].Tiles) tile->SetState(TileState::Normal);
}

void PasswordBoardController::UpdateInvalid() {
  for (auto& tile : rows_[currentLine_].Tiles) tile->SetInvalidState();
}

// Takes the guess by value, because the caller's object may be gone while the task is waiting.
Task<> PasswordBoardController::UpdateCurrentLineStates(PasswordAttemptResult guess) {
  Motion last;
  for (int column = 0; auto& letter : guess.LetterStates) {
    // The motions of all columns are started without a wait in between, and the task then waits
    // for the one of the last column.
    last = GetTileByIndex(column).SetStateAndAnimate(StateOf(letter.State), column);
    column++;
  }
  co_await last;
}

Task<> PasswordBoardController::BoardVictoryAnimation() {
  Motion last;
  // Plays on the current row, so the line must still be on the winning guess.
  for (int column = 0; auto& tile : rows_[currentLine_].Tiles) last = tile->PlayCompleteAnimation(column++);
  co_await last;
}

}
