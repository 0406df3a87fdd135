#pragma once
#include "mirel/games/rungle/RunglePuzzleScene.h"
#include "mirel/play/states/SpendStates.h"

namespace Mirel::Rungle {

using RungleState = Play::StateOf<RunglePuzzleScene>;

// Shows the countdown before a timed puzzle.
class RungleBeginState : public RungleState {
public:
  void Init() override;
  void OnBackRequested() override;
  void OnClickSettings() override;

private:
  void Count(int seconds);
  void Start();

  Motion countdown_;
};

// The player selects a tile and types its new letter.
class RungleTileState : public Play::StateOf<RunglePuzzleScene, Play::PlayState> {
public:
  void Init() override { CheckGameResult(); }
  void Resume() override;  // the time may have run out while another state was on top

  void ClickTile(int index);
  void MoveSelection(int by);
  void InputLetter(const std::string&);
  void OnSkip();
  void OnMistakeModeHint();
  void OnMistakeModeRevealAnswer();
  void CheckGameResult();

  void OnDebugWinPuzzle() override;
  void OnDebugLosePuzzle() override;

private:
  void Judge(const std::string& letter, int index);
  void JudgeTyped();
  void ShowHint(bool watchedAd);
  void Skip(bool watchedAd);
  void GoToNextLevel();

  std::string typed_;  // the letters typed so far, while the player may be typing the whole answer
  Motion typingPause_;
};

// The player has used up all mistakes or the time. This state stays below the offer of more until the player has paid
// for it.
class RungleCheckGameResultState : public RungleState {
public:
  void Init() override;

private:
  void OfferMoreMistakes();
  void OfferMoreTime();
};

// Takes the coins for skipping a phase of a timed puzzle. The clock stands still meanwhile.
class RungleSkipPowerUpUseState : public Play::SpendCoinState {
public:
  explicit RungleSkipPowerUpUseState(std::function<void(bool watchedAd)> skip)
      : SpendCoinState(Coins::CoinsSinkType::RungleSkip), skip_(std::move(skip)) {}

  void Init() override;

private:
  void OnSpendCoins(bool watchedAd) override;
  void OnCloseNoCoinsOffer() override;

  std::function<void(bool)> skip_;
};

}
