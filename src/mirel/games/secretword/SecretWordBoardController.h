#pragma once
#include "mirel/games/secretword/SecretWordGuessItemController.h"
#include "mirel/games/secretword/SecretWordPuzzle.h"
#include "mirel/play/board/ScrollController.h"

namespace Mirel::SecretWord {

// Shows the guesses in the order of the word list. The row of the secret word stays in the middle.
class SecretWordBoardController : public Component {
public:
  static constexpr float InsertSeconds = 1.15f;  // how long it takes a new guess to reach its row
  static SecretWordBoardController& Add(Builder& column);

  void Init(const SecretWordPuzzle&);
  void InsertNewGuess(const SecretWordAttemptResult&);
  Task<> ShowCorrectAnswer(SecretWordAttemptResult);
  void RevealLetter(const std::string& prefix);

  Signal<>& OnBoardPressDown() const;
  Signal<>& OnBoardPressUp() const;

protected:
  void Created() override { MindPlace(); }
  void PlaceChanged() override;

private:
  using Item = SecretWordGuessItemController;

  Item& AddRow(const SecretWordAttemptResult&);
  Node& AddCard(const SecretWordAttemptResult&);
  void FocusOnSecret(float seconds);
  float SecretMiddle() const;  // the distance from the top of the list to the middle of the secret word's row
  void ScrollTo(float offset);

  Ref<Play::ScrollController> scroll_;
  Ref<Node> list_, invitation_;
  Ref<Item> secret_;
  float height_ = 0;
  Motion focus_;
};

}
