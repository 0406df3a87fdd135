/*
 * Builds previews of word chain puzzles, their endings and the play-test dialogs. Begun makes a
 * puzzle from a list of words and plays it part of the way; AddWordChain draws it and AddResult
 * turns it into a won or lost result. The play-test dialogs need no puzzle and get only numbers
 * and sample text.
 */
#include "drive/previews/Completion.h"
#include "drive/previews/Header.h"
#include "drive/previews/Previews.h"
#include "mirel/games/wordchain/WordChainGame.h"
#include "mirel/games/wordchain/WordChainPuzzleScene.h"
#include "mirel/games/wordchain/WordChainService.h"
#include "mirel/play/keyboard/InputController.h"
#include "mirel/screens/home/PlayTestOfferSurveyModalController.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/dialogs/PlayTestModals.h"
#include "mirel/widgets/scene/EntryLeaveVfx.h"
#include "pelto/text/TextKeys.h"
#include "platform/ui/TextField.h"
#include "platform/ui/Toggle.h"
#include "wire/config/PuzzleConfig.h"

namespace Drive {

namespace {

using namespace Mirel::WordChain;
using namespace Dialogs;

// Needs at least four words, because those at indexes 1 to 3 are marked as found.
WordChainPuzzle Begun(const std::vector<std::string>& words, PuzzlePlayMode mode) {
  WordChainPuzzle puzzle;
  puzzle.PuzzlePlayMode = mode;
  for (auto& word : words) puzzle.WordsList.push_back({.W = word, .N = word});
  // Joins each word to the one before it, so eight words give seven pairs, the first being
  // "mountain" and "spring". Counting from 1 also keeps an empty or single-word list from making a
  // pair.
  for (std::size_t i = 1; i < words.size(); i++) puzzle.ExpressionsList.push_back({words[i - 1], words[i]});
  // Marked before InitPuzzle, so that the puzzle starts from a chain that is already partly
  // solved.
  for (int found : {1, 2, 3}) puzzle.WordsList[found].Revealed = true;
  puzzle.InitPuzzle({.MaxMistakes = 3});
  puzzle.RevealLetters(2);
  // The same two letters are typed whatever the words are, so every sample stops in the middle of
  // a guess.
  for (auto* letter : {"C", "H"}) puzzle.InputLetter(letter);
  return puzzle;
}

WordChainPuzzle Regular() {
  return Begun({"mountain", "spring", "chicken", "soup", "kitchen", "window", "shopping", "basket"},
               PuzzlePlayMode::DailyRegular);
}

// Nine words, with eleven letters in the first and the last, against eight words of at most eight
// letters in Regular. This tests the board's room in both directions.
WordChainPuzzle Largest() {
  return Begun({"electricity", "bill", "board", "game", "show", "business", "class", "room", "temperature"},
               PuzzlePlayMode::DailyHard);
}

void AddWordChain(Builder& page, const WordChainPuzzle& puzzle) {
  auto& scene = page.Add(WordChainPuzzleSceneTemplate);
  scene.Find<EntryLeaveVfx>()->SetAlpha(1);
  FillHeader(*scene.Header, PuzzleType::WordChain, puzzle.PuzzlePlayMode);
  // Both numbers are fixed here and not read from the puzzle. The 3 has to agree with
  // `MaxMistakes` in Begun.
  scene.Parts.Mistakes->Show(TextKey::sudoku_mistakes, /*made=*/1, /*allowed=*/3);
  scene.Parts.Board->CreateBoard(puzzle.WordsList);
  // The selection works on the tiles, so the board is created first.
  scene.Parts.Board->UpdateTileSelection(puzzle.CurrentTile());
  scene.Parts.RevealLetterButton->ShowCost(100);
  scene.Parts.RevealLettersButton->ShowCost(200);
  scene.InputController->KeyboardController->Setup({"en", "US", Mirel::Play::KeyboardType::WordChain});
}

void AddResult(Builder& page, bool won) {
  WordChainResult result;
  result.BasePuzzle = std::make_shared<WordChainPuzzle>(Regular());
  result.Vitoria = won;
  // A win counts every word as answered. A loss counts just the revealed ones, such as "spring",
  // "chicken" and "soup", so the completion screen gets a mix of right and wrong.
  for (auto& word : result.Puzzle().WordsList) result.Play.Respostas.push_back({word.W, won || word.Revealed});
  AddCompletion(page, WordChainGame(), result);
}

void AddOffer(Builder& page) {
  AddDialog(page, BasicModalTemplate).Init(PlayTestOfferContent(PuzzleType::WordChain, /*totalPuzzles=*/3));
}

void AddNextPuzzle(Builder& page) {
  AddDialog(page, BasicModalTemplate).Init(PlayTestPuzzleCompleteContent(/*gamesPlayed=*/1, /*totalPuzzles=*/3));
}

void AddSurvey(Builder& page) {
  auto& survey = AddDialog(page, Home::PlayTestSurveyOfferModalTemplate);
  // All three play-test previews use a total of three puzzles: the offer names it, the next step
  // stands at one and the survey at three. Change them together so they still read as one run.
  survey.ShowProgress(/*gamesPlayed=*/3, /*totalPuzzles=*/3);
  survey.Parts.WantToPlayToggle->Set(true);
  survey.Parts.FeedbackInput->SetText("I like it when the last link snaps shut.");
}

const RegisterPreviews Registered{
    {"wordchain", [](Builder& page) { AddWordChain(page, Regular()); }},
    {"wordchain-largest", [](Builder& page) { AddWordChain(page, Largest()); }},
    {"wordchain-won", [](Builder& page) { AddResult(page, /*won=*/true); }},
    {"wordchain-lost", [](Builder& page) { AddResult(page, /*won=*/false); }},
    {"play-test-offer", AddOffer},
    {"play-test-next", AddNextPuzzle},
    {"play-test-survey", AddSurvey},
};

}

}
