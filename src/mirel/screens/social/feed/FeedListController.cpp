/*
 * Keeps the state of the posts in entries_ and copies it into cells that the scroll list uses
 * again for other rows. Row 0 is the promo, so post n stands in row n and is read from entries_ at
 * n - 1. A like goes through SetLike, which changes the entry first and then redraws the row if
 * one shows it. Init has to come before Show, because SetCell binds the buttons only once screen_
 * is set.
 */
#include "mirel/screens/social/feed/FeedListController.h"

#include "mirel/screens/social/InviteFriends.h"
#include "mirel/screens/social/feed/PiggyBankBarController.h"
#include "mirel/screens/social/players/PlayerDialogs.h"
#include "mirel/services/social/SocialFeedService.h"

namespace Mirel::Social {

using enum FeedEntry::LikeState;

void FeedListController::Init(IGenericSceneManager& screen, PiggyBankBarController& piggyBank) {
  screen_ = screen;
  piggyBank_ = piggyBank;
  screen.GetService<ProfileService>().OnFollowStatusChange.Subscribe(*this, [this](Guid player, bool followed) {
    for (auto& entry : entries_)
      if (entry.Post.Player.Id == player) entry.Post.Player.Followed = followed;
  });
}

void FeedListController::Show(std::vector<FeedEntry> entries) {
  entries_ = std::move(entries);
  RecyclableScrollController::Init();
}

void FeedListController::SetCell(FeedCell& cell, int index) {
  cell.Index = index;
  cell.Promo->SetActive(index == 0);
  cell.Post->Owner().SetActive(index > 0);
  if (index > 0) cell.Post->Describe(EntryAt(index));
  if (screen_) Bind(cell);
}

void FeedListController::Bind(FeedCell& cell) {
  // The handlers read cell.Index at the click instead of capturing a number, since the same cell
  // may show another post by then.
  auto openProfile = [this, &cell] {
    screen_->LegacyPushOverlay(OtherPlayerModal(EntryAt(cell.Index).Post.Player, FollowOrigin::Feed));
  };
  for (auto& button : cell.Post->ProfileButtons) button->SetClick(openProfile, /*force=*/true);
  cell.Post->LikeButton->SetClick([this, &cell] { Like(cell.Index).Detach(); }, /*force=*/true);
  cell.Post->FollowButton->Init(screen_->GetService<ProfileService>(), FollowOrigin::Feed);
  cell.InviteButton->SetClick([this] { InviteFriends(screen_.Get()).Detach(); }, /*force=*/true);
}

FeedCell* FeedListController::CellAt(int index) const {
  for (auto* cell : Owner().FindAllBelow<FeedCell>())
    if (cell->Owner().IsActive() && cell->Index == index) return cell;
  return nullptr;
}

void FeedListController::SetLike(int index, FeedEntry::LikeState state) {
  EntryAt(index).Like = state;
  if (auto* cell = CellAt(index)) cell->Post->Describe(EntryAt(index));
}

// If only the answer was lost, a second like brings no coins, but the piggy bank already has those of the first.
Task<> FeedListController::Like(int index) {
  // While the like is UnderWay the button can't be pressed, so a second tap doesn't send it again.
  SetLike(index, UnderWay);
  auto liked = co_await screen_->GetService<SocialFeedService>().Like(EntryAt(index).Post);
  if (Gone()) co_return;
  if (liked.Fail()) co_return SetLike(index, Possible);

  // Looked up after the wait, because the player may have scrolled. Without a visible row, or with
  // 0 coins, no coins fly and just the number changes.
  auto* cell = CellAt(index);
  Ref<Node> from = cell && liked.Data.CoinsReceived > 0 ? &cell->Post->LikeButton->Owner() : nullptr;
  co_await piggyBank_->UpdatePiggyBank(liked.Data.PiggyBank, from);
  EntryAt(index).Post.Likes++;
  SetLike(index, Given);
}

}
