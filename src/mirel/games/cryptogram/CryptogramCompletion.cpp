/*
 * Builds the boards of the completion screen from a played result. The stored cells are turned
 * back into a puzzle. A won play shows only the revealed solution; a lost one shows the player's
 * board and, apart from it, the solution with its author.
 */
#include "mirel/games/cryptogram/CryptogramGame.h"

#include "mirel/games/cryptogram/CryptogramBoardController.h"
#include "mirel/games/cryptogram/CryptogramService.h"
#include "mirel/play/completion/ResultPage.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/layout/LayoutElement.h"

namespace Mirel::Cryptogram {

namespace {

void AddBoard(Builder& column, const CryptogramPuzzle& puzzle) {
  constexpr float MaxScale = 0.85f;
  auto& board = CryptogramBoardController::In(column.Child("Board", {.Height = 1}));
  board.CreateBoard(puzzle, MaxScale);
  // The reserved height must use the scale that fits the width: a board 400 high at scale 0.85
  // needs 340.
  float scale = std::min(MaxScale, Play::ResultPage::Width / board.Size().X);
  board.Find<LayoutElement>()->Set({.PreferredHeight = board.Size().Y * scale});
}

void AddSolution(Builder& column, CryptogramPuzzle puzzle) {
  // Works on a copy, so the caller's puzzle stays as it was played.
  puzzle.RevealAll();
  AddBoard(column, puzzle);
  auto author = puzzle.AuthorTitle.empty() ? puzzle.Author : fmt::format("{} - {}", puzzle.Author, puzzle.AuthorTitle);
  column.PlayerText("body", author, {.Align = HorizontalAlignment::Center}).Owner().Name = "Author";
}

}

void BuildBoard(const BasePuzzleResult& played, Play::ResultPage& page) {
  auto& result = dynamic_cast<const CryptogramResult&>(played);
  auto puzzle = result.Puzzle();
  puzzle.SetLetters(ToLetters(result.Play.Cells));
  if (result.Vitoria) return AddSolution(page.Player, puzzle);

  // ToLetters leaves LockState at Unlocked, so without this check no cell would count as locked.
  puzzle.CheckLockers();
  puzzle.CheckPossibleFullReveals();
  AddBoard(page.Player, puzzle);
  AddSolution(page.Solution, puzzle);
}

std::vector<std::string> ShareLines(const BasePuzzleResult&) { return {Words(TextKey::share_cryptogram_play_text)}; }

}
