#include "mirel/games/sudoku/SudokuPuzzleScene.h"

#include "mirel/games/sudoku/SudokuStates.h"
#include "mirel/widgets/controls/Texts.h"
#include "platform/input/KeyboardShortcuts.h"

namespace Mirel::Sudoku {

using Input = SudokuInputSymbolState;

void SudokuPuzzleScene::SetUp() {
  Parts.HintButton->Init(CoinsSink(Coins::CoinsSinkType::SudokuHint), States.Sender(&Input::OnPowerUpHint));
  Parts.DeleteButton->SetClick(States.Sender(&Input::EraseTile));
  Parts.NotesButton->SetClick(States.Sender(&Input::OnNotes));
  Parts.Keyboard->OnSymbol.Subscribe(*this, States.Sender(&Input::InputSymbol));
  Parts.Board->OnClickTile.Subscribe(*this, States.Sender(&Input::OnClickTile));
  Parts.Shortcuts->OnKey.Subscribe(*this, [this](const KeyPress& key) { OnKey(key); });

  Parts.Board->DrawBoard(Puzzle().Cells);
  Parts.Board->BoardEntryAnimation().Detach();
  UpdateBoard();
  UpdateMistakesText();
  SetNoteIcon(Puzzle().NoteMode);
}

void SudokuPuzzleScene::BeginPlay() { States.SwapState<SudokuInputSymbolState>(); }

void SudokuPuzzleScene::OnKey(const KeyPress& key) {
  bool erases = key.Which == Key::Backspace || key.Which == Key::Delete;
  if (erases && Parts.DeleteButton->InnerButton().IsInteractable()) States.Send(&Input::EraseTile);
}

void SudokuPuzzleScene::UpdateBoard() {
  auto& selected = Puzzle().SelectedCell();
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
  Parts.Board->UpdateAllViews(Puzzle().Cells, nullptr);
  return Parts.Board->BoardVictoryAnimation();
}

}
