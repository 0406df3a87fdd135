/*
 * Declares the tab with the badge collection, the holder that feeds its list and the cell for one
 * badge. The tab gives the holder a list and a click action, and the holder answers the list's
 * questions about count and contents.
 */
#pragma once
#include "mirel/services/missions/Badge.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/tabs/Tab.h"
#include "pelto/lists/RecyclableScrollRect.h"

namespace Mirel::Missions {

class BadgeIconController;
class BadgeTagController;

/* Holds references to the parts of one card. It stores no badge, because the same cell shows
   different ones in turn. */
struct CollectionBadgeController : ICell {
  Ref<BadgeIconController> Image;
  Ref<BadgeTagController> Label;
  Ref<TextController> Name;
  Ref<ButtonController> CallToAction;
};

class CollectionHolderController : public RecyclableScrollController<CollectionBadgeController> {
public:
  void Init(std::vector<Badge>, std::function<void(int index)> clickAction);

private:
  int GetItemCount() const override { return int(badges_.size()); }
  void SetCell(CollectionBadgeController&, int index) override;

  std::vector<Badge> badges_;
  /* Receives the index in `badges_`, not a position on the screen. */
  std::function<void(int)> clickAction_;
};

class CollectionTabController : public Tabs::TabPage {
public:
  TabPageIdentifier Identifier() const override { return TabPageIdentifier::Collection; }

  void Describe(const std::vector<Badge>&);

  Ref<TextController> CollectedBadgesText;
  Ref<CollectionHolderController> Holder;

protected:
  Task<> OnInit() override;
  Task<> OnShow() override;

private:
  void OnClickBadge(int index);
};

extern const Template<CollectionTabController> CollectionTabTemplate;

}
