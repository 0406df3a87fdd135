/*
 * Shows the Consensus game with two sample surveys, its two results, and the dialogs for wrong
 * words and for a new survey. `Begun` turns a short table of answers into a puzzle that is partly
 * solved. `AddPuzzle` puts such a puzzle on the game scene, and `AddResult` turns the beach puzzle
 * into a finished play for `AddCompletion`. Both puzzles are constants built once at startup and
 * shared by the previews.
 */
#include "drive/previews/Completion.h"
#include "drive/previews/Header.h"
#include "drive/previews/Previews.h"
#include "mirel/games/consensus/ConsensusGame.h"
#include "mirel/games/consensus/ConsensusPuzzleScene.h"
#include "mirel/games/consensus/ConsensusService.h"
#include "mirel/games/consensus/ConsensusSurveyModalController.h"
#include "mirel/games/consensus/ConsensusSurveyTooltipController.h"
#include "mirel/games/consensus/ConsensusWrongWords.h"
#include "mirel/play/keyboard/InputController.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/scene/EntryLeaveVfx.h"
#include "pelto/text/TextKeys.h"

namespace Drive {

namespace {

using namespace Mirel::Consensus;

// Negative, so it can't be mistaken for a number of revealed letters, where 0 is a real value.
constexpr int Found = -1;
constexpr auto SurveyQuestion = "Name something people lose all the time.";

struct Sample {
  const char* Text;
  double Percent;
  int Letters;  // the number of revealed letters, or Found
};

// Builds a puzzle from its question and answers, and calls `InitPuzzle` last, when the answers are
// in place. `Found` becomes `Revealed` with a length of 0, because `std::max` lifts the -1. An
// entry such as swimsuit with 3 stays unrevealed with a length of 3.
ConsensusPuzzle Begun(std::string question, PuzzlePlayMode mode, std::initializer_list<Sample> answers) {
  ConsensusPuzzle puzzle;
  puzzle.Theme = std::move(question);
  puzzle.PuzzlePlayMode = mode;
  for (auto [text, percent, letters] : answers)
    puzzle.Answers.push_back({.Resposta = {text, text},
                              .Percent = percent,
                              .LengthRevealed = std::max(letters, 0),
                              .Revealed = letters == Found});
  puzzle.InitPuzzle({});
  return puzzle;
}

const ConsensusPuzzle Beach = Begun("What do you pack for a day at the beach?", PuzzlePlayMode::DailyRegular,
                                    {{"towel", 31, Found},
                                     {"sunscreen", 22, Found},
                                     {"swimsuit", 12, 3},
                                     {"umbrella", 10, Found},
                                     {"water", 8, 1},
                                     {"snacks", 6, 0},
                                     {"hat", 5, Found},
                                     {"book", 3, 0}});

// Has a question of many words and nine answers, one more than `Beach`, to fill the scene further.
const ConsensusPuzzle Longest =
    Begun("Name something that people promise to do at the beginning of every year and have given up by February.",
          PuzzlePlayMode::DailyHard,
          {{"spend more time outside", 24, Found},
           {"learn a foreign language", 18, 5},
           {"exercise", 14, 0},
           {"read", 10, Found},
           {"save money", 8, 2},
           {"sleep", 6, 0},
           {"cook", 5, 0},
           {"travel", 4, 1},
           {"tidy up", 3, 0}});

// Returns the scene so that a preview can change it further, as the choosing one does with
// `SetChoosing`.
ConsensusPuzzleScene& AddPuzzle(Builder& page, const ConsensusPuzzle& puzzle) {
  auto& scene = page.Add(ConsensusPuzzleSceneTemplate);
  auto& parts = scene.Parts;
  scene.Find<EntryLeaveVfx>()->SetAlpha(1);
  FillHeader(*scene.Header, PuzzleType::Consensus, puzzle.PuzzlePlayMode);
  scene.InputController->KeyboardController->Setup({"en", "us", Mirel::Play::KeyboardType::Consensus});
  parts.Question->SetText(puzzle.Theme);
  parts.Mistakes->Show(TextKey::sudoku_mistakes, 2, 5);
  parts.Board->Init(puzzle);
  parts.RevealLetterButton->ShowCost(100);
  parts.RevealThreeLettersButton->ShowCost(200);
  // These letters begin "swimsuit", an answer still open in `Beach`. The longest puzzle shows the
  // same letters, though it has no such answer.
  parts.Line->SetLetters("swimsu");
  return scene;
}

void AddResult(Builder& page, bool won) {
  ConsensusResult result;
  // The puzzle is copied because `AddCompletion` writes a date and a language into it, and `Beach`
  // is constant and shared.
  result.BasePuzzle = std::make_shared<ConsensusPuzzle>(Beach);
  result.Vitoria = won;
  // A win marks the eight answers as found. A loss keeps the state in `Beach`, where towel,
  // sunscreen, umbrella and hat are found and the other four are not.
  for (auto& answer : Beach.Answers)
    result.Play.Respostas.push_back({answer.Resposta.R, won || answer.Revealed, answer.Percent});
  auto& scene = AddCompletion(page, ConsensusGame(), result);
  // The tooltip hangs on the scene that `AddCompletion` returned, so it can't be added earlier.
  if (won) ConsensusSurveyTooltipController::Add(scene, SurveyQuestion);
}

void AddWrongWords(Builder& page) {
  AddDialog(page, ConsensusWrongWordsModalTemplate).Init({"skis", "winter coat", "laptop"}, [] {});
}

void AddSurvey(Builder& page) {
  AddDialog(page, ConsensusSurveyModalTemplate).Init({.Question = SurveyQuestion}, [] {});
}

const RegisterPreviews Registered{
    {"consensus", [](Builder& page) { AddPuzzle(page, Beach); }},
    {"consensus-longest", [](Builder& page) { AddPuzzle(page, Longest); }},
    {"consensus-choosing", [](Builder& page) { AddPuzzle(page, Beach).SetChoosing(true); }},
    {"consensus-won", [](Builder& page) { AddResult(page, true); }},
    {"consensus-lost", [](Builder& page) { AddResult(page, false); }},
    {"consensus-wrong-words", AddWrongWords},
    {"consensus-survey", AddSurvey}};

}

}
