#pragma once
#include "mirel/games/rungle/RunglePuzzleScene.h"
#include "mirel/play/states/SpendStates.h"

namespace Mirel::Rungle {

using RungleState = Play::StateOf<RunglePuzzleScene>;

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

  std::optional<int> place_;  // the tile that was selected last; in a new phase none is selected
  std::string typed_;         // the letters typed so far, while the player may be typing the whole answer
  Motion typingPause_;
};

// This state stays below the offer of more mistakes or time until the player has paid for it.
class RungleCheckGameResultState : public RungleState {
public:
  void Init() override;

private:
  void OfferMoreMistakes();
  void OfferMoreTime();
};

// The clock stands still while the player pays for skipping a phase.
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
