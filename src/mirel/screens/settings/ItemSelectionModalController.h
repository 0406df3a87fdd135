#pragma once
#include "mirel/widgets/dialogs/BaseLegacyModal.h"

namespace Mirel {
class SelectableScrollerController;
}

namespace Mirel::Settings {

class ItemSelectionModalController : public Dialogs::BaseLegacyModal {
public:
  void Init(TextKey title, TextKey selectLabel, Action onShown = {});
  // The button for confirming works only after this call. If `currentIndex` is invalid, the first row is selected.
  void Populate(const std::vector<std::string>& labels, int currentIndex, std::function<void(int index)> onSelect);

  void DidShow() override;

  struct {
    Ref<TextController> Title;
    Ref<SelectableScrollerController> List;
    Ref<ButtonController> CloseButton, SelectButton;
  } Parts;

private:
  void ShortenListToItsRows();

  Action onShown_;
  std::function<void(int index)> onSelect_;
};

extern const Template<ItemSelectionModalController> ItemSelectionModalTemplate;

}
