/*
 * Builds two debug dialogs, one to try out the consent forms and one that lists the state of the
 * ad network. DebugCmp adds a CmpDebugController to the dialog's node, and its buttons act on
 * platform_ and then rewrite the label and the text that show the platform's state. DebugMediation
 * prints what it finds while the dialog is being filled, so it has to be opened again to show
 * later changes.
 */
#include <fmt/ranges.h>

#include "mirel/debug/DebugPanel.h"
#include "mirel/debug/DebugService.h"
#include "mirel/debug/Panels.h"
#include "pelto/plugins/ConsentManagerPlatform.h"
#include "platform/device/AdMediation.h"

namespace Mirel::Debug {

namespace {

// Has its own ConsentManagerPlatform and doesn't use the game's.
class CmpDebugController : public Component {
public:
  explicit CmpDebugController(DebugPanel&);

  void AddControls(DebugPanel&);

private:
  // The dialog can be closed while the operation runs, and its texts are then no longer there to
  // be set. So Gone() is asked after the wait and not before it.
  template <class Result>
  Task<> UpdateAfter(Task<Result> operation) {
    co_await operation;
    if (!Gone()) UpdateTexts();
  }
  void UpdateTexts();

  const std::shared_ptr<ConsentManagerPlatform> platform_;
  Ref<ButtonController> forceEeaButton_;
  Ref<TextController> iabTcfDataText_;
};

CmpDebugController::CmpDebugController(DebugPanel& panel)
    : platform_(panel.Service<DebugService>().NewConsentPlatform()) {}

void CmpDebugController::AddControls(DebugPanel& panel) {
  panel.AddButton("Initialize", "Initialize", [this] { UpdateAfter(platform_->Init()).Detach(); });
  panel.AddButton("ShowForm", "Show form if required",
                  [this] { UpdateAfter(platform_->ShowConsentFormIfRequired()).Detach(); });
  panel.AddButton("ShowPrivacyForm", "Show privacy form",
                  [this] { UpdateAfter(platform_->ShowPrivacyOptionsForm()).Detach(); });
  panel.AddButton("ResetConsent", "Reset", [this] {
    platform_->Reset();
    UpdateTexts();
  });
  // Gets its label from UpdateTexts, since it changes with each press.
  forceEeaButton_ = panel.AddButton("ForceEea", "", [this] {
    platform_->SetDebugSettings(!platform_->ForcesEea());
    UpdateTexts();
  });
  panel.AddButton("Back", "Back", [&panel] { panel.Close(); });
  iabTcfDataText_ = panel.AddText("IabTcfData");
  // Has to come last, as it writes to both forceEeaButton_ and iabTcfDataText_, which are empty
  // until the lines above have run.
  UpdateTexts();
}

void CmpDebugController::UpdateTexts() {
  forceEeaButton_->SetLabel(fmt::format("Force EEA {}", TextOf(platform_->ForcesEea())));
  iabTcfDataText_->SetText(fmt::format("PrivacyOptionsRequired - {}\n{}", TextOf(platform_->PrivacyOptionsRequired()),
                                       Json(platform_->IabTcfData()).dump(/*indent=*/2)));
}

void FillMediation(DebugPanel& panel) {
  auto& network = AdMediation::Current();
  panel.AddText("Initialized", fmt::format("Initialized: {}", TextOf(network.IsInitialized())));
  panel.AddText("Consent", fmt::format("Consent: {}", TextOf(network.HasUserConsent)));
  panel.AddText("Muted", fmt::format("Muted: {}", TextOf(network.Muted)));
  panel.AddText("User", "User: " + network.UserId);
  // A segment can have several values: key "a" with the values 1 and 2 gives the row "Segment a:
  // 1, 2".
  for (const auto& [key, values] : network.Segments)
    panel.AddText("Segment", fmt::format("Segment {}: {}", key, fmt::join(values, ", ")));
}

}

LegacyModalSceneData DebugCmp() {
  return Panel("DebugCmp", "Ad consent",
               [](DebugPanel& panel) { panel.Owner().Add<CmpDebugController>(panel).AddControls(panel); });
}

LegacyModalSceneData DebugMediation() { return Panel("DebugMediation", "Ad mediation", FillMediation); }

}
