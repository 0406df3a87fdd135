#include "drive/games/TypedGuess.h"
#include "mirel/games/consensus/ConsensusPuzzleScene.h"

namespace Drive {

namespace {

using namespace Mirel::Consensus;

const ConsensusPuzzle& PuzzleIn(Node& scene) { return scene.FindBelow<ConsensusPuzzleScene>()->Puzzle(); }

const ConsensusWord& FirstHidden(const ConsensusPuzzle& puzzle) {
  return *std::ranges::find(puzzle.Answers, false, &ConsensusWord::Revealed);
}

// A guess may also reveal a hint with further answers. So the guesses are counted by playing to the end on a copy.
int GuessesLeft(Node& scene) {
  auto puzzle = PuzzleIn(scene);
  int guesses = 0;
  for (; !puzzle.Finished(); guesses++) puzzle.AttemptWord(FirstHidden(puzzle).Resposta.Rn);
  return guesses;
}

// If the player has bought letters, they must be placed before anything can be typed.
void Move(Play& play, Node& scene, std::string guess) {
  auto& puzzle = PuzzleIn(scene);
  if (puzzle.LettersPaidFor > 0) return play.Tap(fmt::format("GuessItem-{}/Hidden", FirstHidden(puzzle).Index));
  EnterGuess(play, scene, guess);
}

void GuessRight(Play& play, Node& scene) { Move(play, scene, FirstHidden(PuzzleIn(scene)).Resposta.Rn); }

void GuessWrong(Play& play, Node& scene) {
  auto letters = KeyboardLetters();
  Move(play, scene, letters[0] + letters[1] + letters[0] + letters[PuzzleIn(scene).CurrentAttempt % letters.size()]);
}

const RegisterGamePlayer Registered{{"consensus", "ConsensusPuzzle", GuessesLeft, GuessRight, GuessWrong}};

}

}
