#pragma once
#include "mirel/services/missions/Badge.h"
#include "mirel/widgets/dialogs/BaseLegacyModal.h"

namespace Mirel {
class InfiniteScroll;
class InfiniteScrollItem;
}

namespace Mirel::Missions {

// Shows one badge at a time. After the last one comes the first. The player can close the dialog only with its button.
class BadgeModalController : public Dialogs::BaseLegacyModal {
public:
  void Init(int selectedIndex, Action callback);
  void Describe(std::vector<Badge>, int selectedIndex);

  struct {
    Ref<InfiniteScroll> Carousel;
    Ref<TextController> Name, Description, AquisitionDate;
    Ref<ButtonController> PreviousButton, NextButton, ShareButton, CloseButton;
  } Parts;

private:
  InfiniteScrollItem& AddCard(Builder&, int index);
  void ShowBadgeData(int index);
  void Select(int step);
  Task<> ShareBadge();

  std::vector<Badge> badges_;
  int currentIndex_ = 0;
};

extern const Template<BadgeModalController> BadgeModalTemplate;

// `selectedIndex` is an index in the list of the badges service.
LegacyModalSceneData BadgeModal(int selectedIndex, Action callback);

}
