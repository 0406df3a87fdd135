#pragma once
#include "mirel/games/secretword/SecretWordGuessItemController.h"
#include "mirel/games/secretword/SecretWordPuzzle.h"
#include "mirel/play/board/ScrollController.h"

namespace Mirel::SecretWord {

// The guesses in the order of the word list, with the row of the secret word among them. That row is kept in the
// middle.
class SecretWordBoardController : public Component {
public:
  static constexpr float InsertSeconds = 1.15f;  // until a new guess has settled in its row
  static SecretWordBoardController& Add(Builder& column);

  void Init(const SecretWordPuzzle&);
  // A card shows the guess, and then flies to its row.
  void InsertNewGuess(const SecretWordAttemptResult&);
  Task<> ShowCorrectAnswer(SecretWordAttemptResult);
  void RevealLetter(const std::string& prefix);

  // The player begins to drag the list, and lets go of it.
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
  float SecretMiddle() const;  // below the top of the list
  void ScrollTo(float offset);

  Ref<Play::ScrollController> scroll_;
  Ref<Node> list_, invitation_;
  Ref<Item> secret_;
  float height_ = 0;
  Motion focus_;
};

}
