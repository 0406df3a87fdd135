#include "drive/GamePlayer.h"
#include "drive/games/TypedGuess.h"
#include "mirel/games/wordchain/WordChainStates.h"

namespace Drive {

namespace {

using namespace Mirel::WordChain;

WordChainPuzzleScene& SceneIn(Node& scene) { return *scene.FindBelow<WordChainPuzzleScene>(); }

int WordsLeft(Node& scene) {
  auto& puzzle = SceneIn(scene).Puzzle();
  return puzzle.Finished() ? 0 : int(std::ranges::count(puzzle.WordsList, false, &WordChainWord::Revealed));
}

void AwaitValidation(Play& play, Node& scene) {
  auto isOver = [open = Ref<Node>(scene)] {
    return !open || !SceneIn(*open).States.CurrentState<WordChainValidateState>();
  };
  if (!play.WaitFor(isOver)) Fail("The row is still being judged.");
}

// Fills the current row anew and sends it.
void SendRow(Play& play, Node& scene, std::string (*letterFor)(const WordChainTile&)) {
  AwaitValidation(play, scene);
  if (WordsLeft(scene) == 0) return;

  auto& word = SceneIn(scene).Puzzle().GetCurrentWord();
  for (auto& tile : word.Tiles) {
    bool needsErasing = tile.N.empty() && !tile.InputLetter.empty();
    if (!tile.IsHiddenLetter() && !needsErasing) continue;
    if (SceneIn(scene).Puzzle().CurrentTile() != &tile) play.Tap(Mirel::Play::Board::TileName(tile.X, tile.Y));
    play.Tap(needsErasing ? "Key-Erase" : "Key-" + letterFor(tile));
  }
  play.Tap("Submit");
  AwaitValidation(play, scene);
}

void SendRightWord(Play& play, Node& scene) {
  SendRow(play, scene, [](const WordChainTile& tile) { return tile.N; });
}

void SendWrongWord(Play& play, Node& scene) {
  SendRow(play, scene, [](const WordChainTile& tile) {
    auto letters = KeyboardLetters();
    return letters[tile.N == letters[0] ? 1 : 0];
  });
}

const RegisterGamePlayer Registered{{"wordchain", "WordChainPuzzle", WordsLeft, SendRightWord, SendWrongWord}};

}

}
