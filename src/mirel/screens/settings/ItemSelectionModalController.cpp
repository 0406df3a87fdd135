/*
 * Lets the player pick one of several labelled items. Init sets the title and buttons, Populate
 * brings the rows and the handler, and both are needed before a selection can be reported.
 */
#include "mirel/screens/settings/ItemSelectionModalController.h"

#include "mirel/widgets/controls/SelectableScrollerController.h"
#include "pelto/ui/TextController.h"
#include "platform/layout/LayoutElement.h"

namespace Mirel::Settings {

void ItemSelectionModalController::Init(TextKey title, TextKey selectLabel, Action onShown) {
  onShown_ = std::move(onShown);
  Parts.Title->SetText(Words(title));
  Parts.CloseButton->SetSingleClick([this] { Close(); });
  Parts.SelectButton->SetLabel(selectLabel);
  Parts.SelectButton->SetClick([this] {
    // Without a selected row the click does nothing.
    if (auto index = Parts.List->SelectedIndex()) onSelect_(*index);
  });
}

void ItemSelectionModalController::Populate(const std::vector<std::string>& labels, int currentIndex,
                                            std::function<void(int)> onSelect) {
  onSelect_ = std::move(onSelect);
  Parts.List->Init(labels, currentIndex);
  ShortenListToItsRows();
}

void ItemSelectionModalController::ShortenListToItsRows() {
  auto& window = *Parts.List->Owner().Parent()->Find<LayoutElement>();
  // The rows must be laid out first, or Size would still be the old one. With a preferred height
  // of 600, rows of 240 shorten the window to 240, while rows of 900 leave it at 600.
  LayoutNow();
  auto room = window.Get();
  room.PreferredHeight = std::min(room.PreferredHeight, Parts.List->Place().Size().Y);
  room.MinHeight = room.PreferredHeight;
  window.Set(room);
}

void ItemSelectionModalController::DidShow() {
  if (onShown_) onShown_();
}

}
