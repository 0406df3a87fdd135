/*
 * Declares a report form on top of FormModal: Init stores what the report is about, and the Send
 * override combines that with the typed text.
 */
#pragma once
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/widgets/dialogs/FormModal.h"

namespace Mirel::Dialogs {

class ReportPuzzleModalController : public FormModal {
public:
  static constexpr int CharacterLimit = 500;

  // Holds its own values rather than a puzzle, so a caller without a BasePuzzle can fill it in.
  struct Subject {
    Guid PuzzleId;
    PuzzleType Type{};
    PuzzlePlayMode PlayMode{};
    DateTime Date;
    std::string Language;
  };

  void Init(Subject, Action onClose);

private:
  Task<> Send(std::string text) override;

  Subject subject_;
};

extern const Template<ReportPuzzleModalController> ReportPuzzleModalTemplate;

// `onClose` runs when the dialog has closed, even if nothing was sent.
LegacyModalSceneData ReportPuzzle(ReportPuzzleModalController::Subject, Action onClose);
LegacyModalSceneData ReportPuzzle(const BasePuzzle&, Action onClose);

}
