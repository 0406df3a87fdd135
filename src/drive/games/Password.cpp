/*
 * Registers a player that types towards a target word and presses Enter once the row holds it. A
 * right move is a single key towards the answer, while a wrong move types a whole other word
 * chosen by WorstGuess. TypeTowards serves both and compares the row with the target on each call,
 * so it goes on from whatever has been typed.
 */
#include <set>

#include "drive/GamePlayer.h"
#include "mirel/games/password/PasswordStates.h"
#include "platform/text/Culture.h"
#include "platform/text/Utf.h"

namespace Drive {

namespace {

using namespace Mirel::Password;

PasswordPuzzleScene& SceneIn(Node& scene) { return *scene.FindBelow<PasswordPuzzleScene>(); }

// Each letter is a move, and Enter is another one.
int MovesLeft(Node& scene) {
  auto& puzzle = SceneIn(scene).Puzzle();
  if (puzzle.Finished()) return 0;

  auto typed = puzzle.CurrentAttemptLetters();
  int moves = 1;
  // Starting from 1 for Enter, each column that differs adds a move. With CRATE typed for the
  // answer CRANE, one letter differs and two moves are left.
  for (int column = 0; char32_t letter : puzzle.CorrectWord()) moves += typed[column++] != letter;
  return moves;
}

// Returns false if the word is complete.
bool TypeTowards(Play& play, Node& scene, const Letters& word) {
  auto& game = SceneIn(scene);
  if (!play.WaitFor([&] { return game.States.CurrentState<PasswordInputWordState>() != nullptr; }))
    Fail("No row is open.");

  auto& puzzle = game.Puzzle();
  auto typed = puzzle.CurrentAttemptLetters();
  // This is the first column where the row differs from the word. If there is none, it equals the
  // length of the word, which means complete.
  int column = int(std::ranges::mismatch(word, typed).in1 - word.begin());
  if (column == word.Count()) return false;

  if (column != puzzle.SelectedColumn()) play.Tap(game.Parts.Board->GetTileByIndex(column).Owner());
  play.Tap("Key-" + ToUtf8(puzzle.CultureInfo().Upper(word[column])));
  return true;
}

void GoodMove(Play& play, Node& scene) {
  if (!TypeTowards(play, scene, SceneIn(scene).Puzzle().CorrectWord())) play.Tap("Enter");
}

// Returns the valid word that reveals the least. In a hard puzzle it leaves the most words for later guesses.
Letters WorstGuess(const PasswordPuzzle& puzzle) {
  auto answer = puzzle.CorrectWord();
  auto& earlier = puzzle.AttemptResults();
  std::optional<std::pair<int, Letters>> worst;
  for (auto& word : puzzle.ValidWords()) {
    auto guess = GetWordValidationResult(word, answer);
    if (guess.Correct() || std::ranges::count(earlier, word, &PasswordAttemptResult::Word)) continue;
    if (puzzle.IsDailyHard() && GetHardModeWordValidationResult(guess, earlier, answer)) continue;

    Letters letters(word);
    int told = int(std::set(letters.begin(), letters.end()).size());
    // A low score tells little: the number of different letters plus twice the sum of the letter
    // states. Four different letters with states adding up to 3 score 4 + 6 = 10. Repeated letters
    // lower the score, and on a tie the earlier word stays.
    for (auto& letter : guess.LetterStates) told += 2 * int(letter.State);
    if (!worst || told < worst->first) worst = {told, letters};
  }
  if (!worst) Fail("No wrong guess is allowed any more.");
  return worst->second;
}

void GuessWrong(Play& play, Node& scene) {
  // The word is chosen once, before the loop, so that each letter is typed towards the same
  // target.
  auto word = WorstGuess(SceneIn(scene).Puzzle());
  while (TypeTowards(play, scene, word)) continue;
  play.Tap("Enter");
}

const RegisterGamePlayer Registered{{"password", "PasswordPuzzle", MovesLeft, GoodMove, GuessWrong}};

}

}
