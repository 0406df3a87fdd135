#pragma once
#include "mirel/services/missions/Badge.h"
#include "mirel/widgets/dialogs/BaseLegacyModal.h"

namespace Mirel {
class InfiniteScroll;
class InfiniteScrollItem;
}

namespace Mirel::Missions {

// Leafs through the collection, one badge at a time and round and round. Only its button closes it.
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

// The index is one of the badges service's list. The callback runs when the dialog is gone.
LegacyModalSceneData BadgeModal(int selectedIndex, Action callback);

}
