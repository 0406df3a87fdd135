/*
 * Shows a game in which words spelled from a pool of letters fill a crossing grid. One factory
 * makes the half-solved puzzle that the scene, the bonus word dialog and the completion screen all
 * use. The mode decides the pool and the colour, and the scene previews also select letters as if
 * a word were being spelled.
 */
#include "drive/previews/Completion.h"
#include "drive/previews/Header.h"
#include "drive/previews/Previews.h"
#include "mirel/games/permuto/PermutoGame.h"
#include "mirel/games/permuto/PermutoPuzzleScene.h"
#include "mirel/games/permuto/PermutoService.h"
#include "mirel/widgets/scene/EntryLeaveVfx.h"
#include "wire/config/PuzzleConfig.h"

namespace Drive {

namespace {

using namespace Mirel::Permuto;

PermutoPuzzle Begun(PuzzlePlayMode mode) {
  using enum WordOrientation;
  std::vector<PermutoWord> words;
  auto add = [&](const char* word, Cell at, WordOrientation way) { words.push_back({word, word, at, way}); };
  // Cells are column, then row, and words must agree where they cross: "tape" runs down column 0
  // and has its p in row 2, where "pet" starts at {0, 2} and ends on the t of "petal" in column 2.
  add("tape", {0, 0}, Vertical);
  add("petal", {2, 0}, Vertical);
  add("planet", {2, 0}, Horizontal);
  add("ten", {7, 0}, Vertical);
  add("pet", {0, 2}, Horizontal);
  add("plan", {4, 2}, Horizontal);
  add("panel", {4, 2}, Vertical);
  add("plant", {1, 4}, Horizontal);
  add("leap", {4, 6}, Horizontal);
  bool isHard = mode == PuzzlePlayMode::DailyHard;
  if (isHard) add("planets", {}, Horizontal);

  PermutoPuzzle puzzle;
  // The generator keeps its default seed, so Create draws the same random numbers on each run and
  // the preview stays the same.
  std::mt19937 random;
  puzzle.PuzzlePlayMode = mode;
  puzzle.Create(isHard ? "planets" : "planet", words, random);
  puzzle.Color = isHard ? PermutoColor::BlueMunsell : PermutoColor::DeepLilac;
  puzzle.FillOnly({"tape", "petal", "pet", "plant", "leap"});
  // Bonus words can be spelled from the letters of "planet" but are not among the words of the
  // grid.
  for (auto* word : {"ant", "lap", "lean", "plate"}) puzzle.FoundBonusWords.push_back({word, word});
  return puzzle;
}

void AddPermuto(Builder& page, PuzzlePlayMode mode, std::string_view spelled) {
  auto puzzle = Begun(mode);
  auto& scene = page.Add(PermutoPuzzleSceneTemplate);
  auto& parts = scene.Parts;
  scene.Find<EntryLeaveVfx>()->SetAlpha(1);
  FillHeader(*scene.Header, PuzzleType::Permuto, mode);
  scene.Draw(puzzle);
  parts.RevealLetterButton->ShowCost(100);
  parts.RevealTileButton->ShowCost(200);
  parts.RevealFiveLettersButton->ShowCost(300);
  // The text must be spellable from the pool, as value() has no fallback. "plan" fits the letters
  // of "planet", and "planets" needs the hard pool with its s. Each slot then adds a piece of line
  // and a letter, in spelling order.
  auto slots = puzzle.Spell(spelled).value();
  for (int slot : slots) {
    parts.LetterPool->AddSelectionLine(slot);
    parts.SelectedLetters->AddLetter(puzzle.Letters[slot].Letter);
  }
}

void AddBonusWords(Builder& page) {
  AddDialog(page, PermutoBonusWordsModalTemplate)
      .Init(Begun(PuzzlePlayMode::DailyRegular).FoundBonusWords,
            {.CoinsPerBonusEnabled = true, .CoinsPerBonusAmount = 2}, [] {});
}

void AddResult(Builder& page, bool won) {
  PermutoResult result;
  result.BasePuzzle = std::make_shared<PermutoPuzzle>(Begun(PuzzlePlayMode::DailyRegular));
  result.Vitoria = won;
  // A win fills the remaining tiles, and a loss leaves them as they are. This must happen before
  // FilledWords is read on the next line, or a won game would list only the words filled so far.
  for (auto& tile : result.Puzzle().Tiles) tile.Filled |= won;
  result.Play.Words = result.Puzzle().FilledWords();
  result.Play.BonusWords = {"ant", "plate"};
  AddCompletion(page, PermutoGame(), result);
}

const RegisterPreviews Registered{
    {"permuto", [](Builder& page) { AddPermuto(page, PuzzlePlayMode::DailyRegular, "plan"); }},
    {"permuto-hard", [](Builder& page) { AddPermuto(page, PuzzlePlayMode::DailyHard, "planets"); }},
    {"permuto-bonus-words", AddBonusWords},
    {"permuto-won", [](Builder& page) { AddResult(page, true); }},
    {"permuto-lost", [](Builder& page) { AddResult(page, false); }},
};

}

}
