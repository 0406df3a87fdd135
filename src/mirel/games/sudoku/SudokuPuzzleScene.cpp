/*
 * Connects the controls of the sudoku scene to the input state and shows the puzzle in them.
 * Buttons, symbol keys, taps and shortcuts are sent through States to the input state, which
 * BeginPlay swaps in. The Update methods go the other way and redraw from the puzzle, so they have
 * to be called after it changes.
 */
#include "mirel/games/sudoku/SudokuPuzzleScene.h"

#include "mirel/games/sudoku/SudokuStates.h"
#include "mirel/widgets/controls/Texts.h"
#include "pelto/text/TextKeys.h"
#include "platform/input/KeyboardShortcuts.h"

namespace Mirel::Sudoku {

using Input = SudokuInputSymbolState;

static const std::map<Key, std::pair<int, int>> Arrows = {
    {Key::Left, {-1, 0}}, {Key::Right, {1, 0}}, {Key::Up, {0, -1}}, {Key::Down, {0, 1}}};

void SudokuPuzzleScene::SetUp() {
  Parts.HintButton->Init(CoinsSink(Coins::CoinsSinkType::SudokuHint), States.Sender(&Input::OnPowerUpHint));
  Parts.DeleteButton->SetClick(States.Sender(&Input::EraseTile));
  Parts.NotesButton->SetClick(States.Sender(&Input::OnNotes));
  Parts.Keyboard->OnSymbol.Subscribe(*this, States.Sender(&Input::InputSymbol));
  Parts.Board->OnClickTile.Subscribe(*this, States.Sender(&Input::OnClickTile));
  Shortcuts->OnKey.Subscribe(*this, [this](const KeyPress& key) { OnKey(key); });

  // The tiles must exist before UpdateBoard looks them up. DrawBoard shows them without a
  // selection, which UpdateBoard then adds; for that the puzzle must have a selected cell.
  Parts.Board->DrawBoard(Puzzle().Cells);
  // Detached, so the rest of the setup does not wait for the animation.
  Parts.Board->BoardEntryAnimation().Detach();
  UpdateBoard();
  UpdateMistakesText();
  SetNoteIcon(Puzzle().NoteMode);
}

void SudokuPuzzleScene::BeginPlay() { States.SwapState<SudokuInputSymbolState>(); }

void SudokuPuzzleScene::OnKey(const KeyPress& key) {
  bool erases = key.Which == Key::Backspace || key.Which == Key::Delete;
  // The keys obey the button, which UpdateBoard turns off for a cell with its right number.
  // Clearing a given cell would throw.
  if (erases && Parts.DeleteButton->InnerButton().IsInteractable()) States.Send(&Input::EraseTile);

  if (key.Which == Key::N) States.Send(&Input::OnNotes);

  auto step = Arrows.find(key.Which);
  if (step == Arrows.end()) return;
  auto& from = Puzzle().SelectedCell().Position;
  // Keeps the step on the board: on a width of 9, going right from x = 8 gives 9, which is clamped
  // back to 8.
  int x = std::clamp(from.X + step->second.first, 0, Puzzle().Width() - 1);
  int y = std::clamp(from.Y + step->second.second, 0, Puzzle().Height() - 1);
  // Arrow keys send the same message as a tap, so both ways of selecting share one handler.
  States.Send(&Input::OnClickTile, x, y);
}

void SudokuPuzzleScene::UpdateBoard() {
  auto& selected = Puzzle().SelectedCell();
  // Correct covers given and solved cells. Wrong, noted and empty ones stay open to input, hint
  // and eraser.
  bool open = !selected.Correct();
  Parts.Board->UpdateAllViews(Puzzle().Cells, &selected);
  Parts.Keyboard->Enable(open, Puzzle().FinishedSymbols());
  Parts.HintButton->SetInteractable(open);
  Parts.DeleteButton->SetInteractable(open);
}

void SudokuPuzzleScene::UpdateMistakesText() {
  Parts.Mistakes->Show(TextKey::sudoku_mistakes, Puzzle().NumeroDeErros(), Puzzle().LimiteDeErros());
}

void SudokuPuzzleScene::SetNoteIcon(bool noteMode) {
  Parts.NotesButton->InnerButton().SetSelected(noteMode);
  Parts.Keyboard->SetColors(noteMode);
}

Task<> SudokuPuzzleScene::PlayVictoryAnimation() {
  PlaySfx(Play::Audio::Win);
  // Dropping the selection takes away its highlights before the sweep starts.
  Parts.Board->UpdateAllViews(Puzzle().Cells, nullptr);
  return Parts.Board->BoardVictoryAnimation();
}

}
