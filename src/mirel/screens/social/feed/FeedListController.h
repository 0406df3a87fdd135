#pragma once
#include "mirel/screens/social/feed/ProgressPostController.h"
#include "pelto/lists/RecyclableScrollRect.h"

namespace Mirel {
class IGenericSceneManager;
}

namespace Mirel::Social {

class PiggyBankBarController;

// A row of the feed. The first one invites friends, each of the others is a post.
struct FeedCell : ICell {
  Ref<Node> Promo;
  Ref<ButtonController> InviteButton;
  Ref<ProgressPostController> Post;
  int Index = 0;
};

// The posts of the feed. Only those that can be seen have a row, so all that is known of a post is kept here.
class FeedListController : public RecyclableScrollController<FeedCell> {
public:
  void Init(IGenericSceneManager&, PiggyBankBarController&);  // without it the rows do nothing
  void Show(std::vector<FeedEntry>);

private:
  int GetItemCount() const override { return int(entries_.size()) + 1; }
  void SetCell(FeedCell&, int index) override;
  void Bind(FeedCell&);
  FeedEntry& EntryAt(int index) { return entries_.at(std::size_t(index - 1)); }
  FeedCell* CellAt(int index) const;  // null if it has none now
  void SetLike(int index, FeedEntry::LikeState);
  Task<> Like(int index);

  std::vector<FeedEntry> entries_;
  Ref<IGenericSceneManager> screen_;
  Ref<PiggyBankBarController> piggyBank_;
};

}
