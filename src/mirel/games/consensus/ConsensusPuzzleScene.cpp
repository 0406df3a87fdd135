/*
 * Connects the controls of the puzzle page to the play states and shows the puzzle's results on
 * them. SetUp binds buttons, keys and tiles to messages for a state and fills in the question,
 * board and mistake counter; BeginPlay then enters the guessing state. From there on the states
 * change the puzzle and call the scene to show it.
 */
#include "mirel/games/consensus/ConsensusPuzzleScene.h"

#include "mirel/games/consensus/ConsensusStates.h"
#include "mirel/games/consensus/ConsensusWrongWords.h"
#include "mirel/widgets/controls/Texts.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Consensus {

using Input = ConsensusInputGuessState;

void ConsensusPuzzleScene::SetUp() {
  auto bind = [this](Play::PowerUpButtonController& button, Coins::CoinsSinkType sink, int letters) {
    // Three letters are offered only while some answer still hides at least two; the condition for
    // the single letter is constantly true.
    auto hidesMore = [](auto& answer) { return answer.HiddenLetters() > 1; };
    button.Init(
        CoinsSink(sink), [=, this] { States.Send(&Input::RevealLetters, sink, letters); },
        [=, this] { return letters == 1 || std::ranges::any_of(Puzzle().Answers, hidesMore); });
  };
  bind(*Parts.RevealLetterButton, Coins::CoinsSinkType::ConsensusRevealLetter, 1);
  bind(*Parts.RevealThreeLettersButton, Coins::CoinsSinkType::ConsensusRevealLetters, 3);
  Play::BindGuessKeys(*this, *Parts.Line, Play::KeyboardType::Consensus);
  Parts.Line->InputLimit = ConsensusPuzzle::InputLimit;
  Parts.WrongWordsButton->SetClick(States.Sender(&Input::ClickWrongWords));
  Parts.Board->OnClickTile.Subscribe(*this, States.Sender(&ConsensusPowerUpRevealLettersState::ClickTile));

  Parts.Question->SetText(Puzzle().Theme);
  Parts.Board->Init(Puzzle());
  SetTotalAttemptsText();
}

void ConsensusPuzzleScene::BeginPlay() { States.SwapState<ConsensusInputGuessState>(); }

void ConsensusPuzzleScene::SetTotalAttemptsText() {
  Parts.Mistakes->Show(TextKey::sudoku_mistakes, Puzzle().CurrentMistakes, Puzzle().MaximumMistakes());
}

void ConsensusPuzzleScene::OnIncorrectAttempt(const std::string& word, const ConsensusAttemptResult& result) {
  Parts.Line->IncorrectAnim();
  // The puzzle already holds the new letters, but the board shows them only when the wrong word
  // has finished its flight. The result is captured by value because the caller's reference may be
  // gone by then.
  FlyWrongWord(word, *Parts.FlightLayer, Parts.Board->Owner(), Parts.Mistakes->Pips()).OnComplete([this, result] {
    Parts.Board->RevealLetters(result);
  });
}

void ConsensusPuzzleScene::SetChoosing(bool choosing) {
  Parts.Board->SetChoosing(choosing);
  Parts.PowerUpOverlay->SetActive(choosing);
}

Task<> ConsensusPuzzleScene::PlayVictoryAnimation() {
  PlaySfx(Play::Audio::Win);
  return Parts.Board->BoardVictoryAnimation();
}

Task<> ConsensusPuzzleScene::PlayLoseAnimation() {
  PlaySfx(Play::Audio::Lose);
  return Ready();
}

}
