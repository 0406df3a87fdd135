/*
 * Registers a player that guesses by position in the category's word list, where a distance is the
 * index of a word minus that of the secret word. CloseIn takes words ever nearer to the secret one
 * and then types it, while Miss aims 20 places before or after it in turn.
 */
#include "drive/games/TypedGuess.h"
#include "mirel/games/secretword/SecretWordPuzzleScene.h"

namespace Drive {

namespace {

using namespace Mirel::SecretWord;

const SecretWordPuzzle& PuzzleIn(Node& scene) { return scene.FindBelow<SecretWordPuzzleScene>()->Puzzle(); }

// The player comes closer with four guesses, and guesses the word with the fifth.
int GuessesLeft(Node& scene) {
  auto& puzzle = PuzzleIn(scene);
  if (puzzle.Finished || puzzle.GaveUp) return 0;
  // With eight attempts allowed and two made, 5 - 2 = 3 are left. The result stays at 1 or more
  // while the game is open.
  return std::max(1, std::min(5, puzzle.MaximumAttempts()) - puzzle.AttemptNumber());
}

// Returns the word whose distance from the secret word is nearest to `distance`.
std::string MissNear(const SecretWordPuzzle& puzzle, int distance) {
  auto& words = puzzle.Category->Words;
  int secret = puzzle.PalavraSecretaIndex();
  auto isOpen = [&](int index) {
    return index != secret &&
           std::ranges::count(puzzle.AttemptsResults, index - secret, &SecretWordAttemptResult::Distance) == 0;
  };
  auto open = std::views::iota(0, int(words.size())) | std::views::filter(isOpen);
  // The target may lie outside the list. With the secret word at 10 and a distance of -30 it is
  // -20, and index 0 wins if still open.
  return words[std::ranges::min(open, {}, [&](int index) { return std::abs(index - secret - distance); })].N;
}

void CloseIn(Play& play, Node& scene) {
  constexpr int PercentsAway[] = {-30, 18, -7, 2};
  auto& puzzle = PuzzleIn(scene);
  if (GuessesLeft(scene) == 1) return EnterGuess(play, scene, puzzle.PalavraSecreta.N);
  // In a category of 200 words, the first guess aims at -30 * 200 / 100 = -60. The last guess
  // returns above, which keeps the index within the four entries.
  EnterGuess(play, scene, MissNear(puzzle, PercentsAway[puzzle.AttemptNumber()] * puzzle.TotalWordsInCategory / 100));
}

void Miss(Play& play, Node& scene) {
  auto& puzzle = PuzzleIn(scene);
  EnterGuess(play, scene, MissNear(puzzle, puzzle.AttemptNumber() % 2 ? 20 : -20));
}

const RegisterGamePlayer Registered{{"secretword", "SecretWordPuzzle", GuessesLeft, CloseIn, Miss}};

}

}
