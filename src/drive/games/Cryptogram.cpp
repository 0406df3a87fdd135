/*
 * Registers how Cryptogram is played, one letter at a time. Both moves use SelectOpenCell to get a
 * cell whose letter is missing, then press the right key or a wrong one.
 */
#include "drive/GamePlayer.h"
#include "drive/games/TypedGuess.h"
#include "mirel/games/cryptogram/CryptogramPuzzleScene.h"
#include "platform/text/Culture.h"

namespace Drive {

namespace {

using namespace Mirel::Cryptogram;

const CryptogramPuzzle& PuzzleIn(Node& scene) { return scene.FindBelow<CryptogramPuzzleScene>()->Puzzle(); }

int LettersLeft(Node& scene) {
  auto& puzzle = PuzzleIn(scene);
  if (puzzle.Finished()) return 0;
  auto missing = puzzle.AllLetters() | std::views::filter(&CryptogramLetter::IsMissing);
  std::set<int> moves;
  // The set keeps each value once. With AutoFill, missing cells numbered 7, 7 and 3 make two
  // moves; without it they are told apart by Index and make three.
  for (auto& cell : missing) moves.insert(puzzle.AutoFill ? cell.CryptoNumber : cell.Index);
  return int(moves.size());
}

const CryptogramLetter& SelectOpenCell(Play& play, const CryptogramPuzzle& puzzle) {
  if (!puzzle.GetSelectedLetter().IsMissing()) play.Tap("Next");
  return puzzle.GetSelectedLetter();
}

void TypeRightLetter(Play& play, Node& scene) {
  play.Tap("Key-" + ToCultureUpper(SelectOpenCell(play, PuzzleIn(scene)).CharacterNormalized));
}

void TypeWrongLetter(Play& play, Node& scene) {
  auto useless = PuzzleIn(scene).GreyKeys();
  // The wrong key must be neither grey nor the right one. Keys are compared in upper case, and the
  // search below needs at least one other letter on the keyboard.
  useless.insert(ToCultureUpper(SelectOpenCell(play, PuzzleIn(scene)).CharacterNormalized));
  auto letters = KeyboardLetters();
  play.Tap("Key-" + *std::ranges::find_if(letters, [&](const auto& letter) { return !useless.contains(letter); }));
  play.Seconds(0.7);
}

const RegisterGamePlayer Registered{{"cryptogram", "CryptogramPuzzle", LettersLeft, TypeRightLetter, TypeWrongLetter}};

}

}
