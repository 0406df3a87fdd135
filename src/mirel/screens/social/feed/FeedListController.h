#pragma once
#include "mirel/screens/social/feed/ProgressPostController.h"
#include "pelto/lists/RecyclableScrollRect.h"

namespace Mirel {
class IGenericSceneManager;
}

namespace Mirel::Social {

class PiggyBankBarController;

// The first row invites friends, and each of the others shows a post.
struct FeedCell : ICell {
  Ref<Node> Promo;
  Ref<ButtonController> InviteButton;
  Ref<ProgressPostController> Post;
  int Index = 0;
};

// Only visible posts have a row, so the data of all posts are kept here.
class FeedListController : public RecyclableScrollController<FeedCell> {
public:
  void Init(IGenericSceneManager&, PiggyBankBarController&);
  void Show(std::vector<FeedEntry>);

private:
  int GetItemCount() const override { return int(entries_.size()) + 1; }
  void SetCell(FeedCell&, int index) override;
  void Bind(FeedCell&);
  FeedEntry& EntryAt(int index) { return entries_.at(std::size_t(index - 1)); }
  FeedCell* CellAt(int index) const;  // returns null if the post isn't visible
  void SetLike(int index, FeedEntry::LikeState);
  Task<> Like(int index);

  std::vector<FeedEntry> entries_;
  Ref<IGenericSceneManager> screen_;
  Ref<PiggyBankBarController> piggyBank_;
};

}
