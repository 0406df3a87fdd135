#pragma once
#include "mirel/widgets/dialogs/BaseLegacyModal.h"

namespace Mirel {
class SelectableScrollerController;
}

namespace Mirel::Settings {

// A dialog in which the player chooses one row of a list and confirms it.
class ItemSelectionModalController : public Dialogs::BaseLegacyModal {
public:
  void Init(TextKey title, TextKey selectLabel, Action onShown = {});
  // The select button does nothing until the list has rows. An index that the list lacks chooses the first.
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
