#pragma once
#include "mirel/services/puzzle/BasePuzzle.h"
#include "mirel/widgets/dialogs/BaseLegacyModal.h"

namespace Platform {
class TextField;
}

namespace Mirel {
class FeedbackController;
}

namespace Mirel::Dialogs {

class DialogIcon;

// Lets the player write what is wrong with a puzzle, sends it and thanks him. A text that isn't sent stays in the
// field.
class ReportPuzzleModalController : public BaseLegacyModal {
public:
  static constexpr int CharacterLimit = 500;

  struct Subject {
    Guid PuzzleId;
    PuzzleType Type{};
    PuzzlePlayMode PlayMode{};
    DateTime Date;
    std::string Language;
  };

  void Init(Subject, Action onClose);
  void ShowValidFeedback();
  void DidShow() override;

  struct {
    Ref<DialogIcon> Icon;
    Ref<Node> Form, ConfirmationText;
    Ref<TextField> FeedbackInput;
    Ref<ButtonController> OkButton, CloseButton;
    Ref<FeedbackController> Toast;
  } Parts;

private:
  Task<> SendReport(std::string text);

  Subject subject_;
  Action onClose_;
  std::optional<Task<>> sending_;
};

extern const Template<ReportPuzzleModalController> ReportPuzzleModalTemplate;

// `onClose` runs when the dialog is gone, whether or not anything was sent.
LegacyModalSceneData ReportPuzzle(ReportPuzzleModalController::Subject, Action onClose);
LegacyModalSceneData ReportPuzzle(const BasePuzzle&, Action onClose);

}
