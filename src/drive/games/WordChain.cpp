/*
 * Registers a player that fills in the current row and submits it. Both moves go through SendRow,
 * which is given a function that picks the letter for a tile. It waits for validation before it
 * reads the puzzle and again after submitting.
 */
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
  // An empty reference counts as over, so a scene that goes away during the wait isn't searched.
  auto isOver = [open = Ref<Node>(scene)] {
    return !open || !SceneIn(*open).States.CurrentState<WordChainValidateState>();
  };
  if (!play.WaitFor(isOver)) Fail("The row is still being judged.");
}

void SendRow(Play& play, Node& scene, std::string (*letterFor)(const WordChainTile&)) {
  AwaitValidation(play, scene);
  if (WordsLeft(scene) == 0) return;

  auto& puzzle = SceneIn(scene).Puzzle();
  auto& tiles = puzzle.GetCurrentWord().Tiles;
  auto select = [&](const WordChainTile& tile) {
    if (puzzle.CurrentTile() != &tile) play.Tap(Mirel::Play::Board::TileName(tile.X, tile.Y));
  };
  // Letters left from an earlier attempt are erased first, so that the new ones go into an empty
  // row.
  for (auto& tile : tiles) {
    if (tile.InputLetter.empty()) continue;
    select(tile);
    play.Tap("Key-Erase");
  }
  // Only the first hidden tile is selected. The letters after it rely on the selection moving on
  // by itself as keys are pressed.
  select(*std::ranges::find_if(tiles, &WordChainTile::IsHiddenLetter));
  for (auto& tile : tiles)
    if (tile.IsHiddenLetter()) play.Tap("Key-" + letterFor(tile));
  play.Tap("Submit");
  AwaitValidation(play, scene);
}

void SendRightWord(Play& play, Node& scene) {
  SendRow(play, scene, [](const WordChainTile& tile) { return tile.N; });
}

void SendWrongWord(Play& play, Node& scene) {
  SendRow(play, scene, [](const WordChainTile& tile) {
    auto letters = KeyboardLetters();
    // Gives the first keyboard letter, or the second where SendRightWord would type the first, so
    // each hidden tile gets a wrong letter.
    return letters[tile.N == letters[0] ? 1 : 0];
  });
}

const RegisterGamePlayer Registered{{"wordchain", "WordChainPuzzle", WordsLeft, SendRightWord, SendWrongWord}};

}

}
