/*
 * Builds the nodes of the feed page and stores references to them in the controllers, which later
 * fill in texts, colours and visibility. The page has the piggy bank on top and the list of rows
 * below it. The list makes its rows with AddCell, and each cell contains both a promo and a post,
 * so it can serve as either kind of row. What depends on data starts out empty or hidden.
 */
#include "mirel/screens/social/Looks.h"
#include "mirel/screens/social/feed/FeedListController.h"
#include "mirel/screens/social/feed/FeedTabPageController.h"
#include "mirel/screens/social/feed/PiggyBankBarController.h"
#include "mirel/widgets/controls/LevelBarVfx.h"
#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/ProgressBar.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Social {

namespace {

// Promo and posts share one height because the list has a single cell size. The note for an empty
// feed is moved down by the same amount, so these must change together.
constexpr float RowHeight = 138, AvatarSize = 62;

void AddPromo(Builder& row, FeedCell& cell) {
  auto card = row.Filling("Promo").Boxed("card-wash");
  card.Add<Row>(Row::Options{.Spacing = 14, .Padding = Margins::Of(17, 0), .ChildAlignment = Align::Center});
  cell.Promo = card.Here;
  AddThreeFaces(card, 92);
  auto words = card.Column({.Grow = 1, .Members = Align::Left});
  words.Text("strong", TextKey::app_name);
  words.Text("small", TextKey::feed_post_promo_invite_friends);
  auto invite = SmallButton(card, "Ghost", "", TextKey::feed_post_promo_invite_friends_button, 52);
  cell.InviteButton = Clickable("Invite", invite.Control());
}

void AddTimeline(Builder& row, ProgressPostController& post) {
  auto column = row.Column({.Width = AvatarSize, .Spacing = 5, .Padding = {.Top = 7}, .Stretch = false});
  auto face = column.Pressable("Clear", {.Stretch = false});
  // The avatar and the author's name are separate buttons in ProfileButtons. The list gives all of
  // them the same click handler, so another one added here would open the profile too.
  post.ProfileButtons.emplace_back(Clickable("OpenProfile", face.Control()));
  post.Author.Avatar = RemotePicture::Add(face, AvatarSize);
  column.Child("Line", {.Width = 2.5f, .Grow = 1}).Boxed("plain", "line");
}

void AddReactions(Builder& column, ProgressPostController& post) {
  auto row = column.Row({.Height = 54, .Spacing = 9, .Members = Align::BottomLeft, .Stretch = false});
  // The button and the Liked row below have the same size, 86 by 44. Describe shows one or the
  // other, so the follow button beside them doesn't move when a like is given.
  auto like = row.Pressable("Ghost", {.Width = 86, .Height = 44, .Spacing = 7, .Stretch = false}, Axis::Horizontal);
  like.Icon("heart", 24, "bad");
  post.NumberOfLikes = like.Text("pill", "");
  post.LikeButton = Clickable("Like", like.Control());

  auto liked = row.Row({.Width = 86, .Height = 44, .Spacing = 7, .Members = Align::Left, .Stretch = false});
  post.Liked = liked.Named("Liked").Here;
  liked.Icon("heart-on", 24, "bad");
  post.NumberOfLikesGiven = liked.Text("pill", "", {.Color = "bad"});
  post.FollowButton = FollowButtonController::Add(row, 44);
}

ProgressPostController& AddPost(Builder& cell) {
  auto row = cell.Filling("Post");
  row.Add<Row>(Row::Options{.Spacing = 11, .ExpandHeight = true});
  auto& post = row.Add<ProgressPostController>();
  AddTimeline(row, post);

  auto card = row.Row({.Grow = 1, .Spacing = 8, .Padding = {.Left = 18, .Right = 11}, .Stretch = false}).Boxed("card");
  // The heights of the name, the message and the reactions, 32 + 27 + 54, come to 119 with the
  // bottom padding of 6. They have to fit into the RowHeight of 138.
  auto words = card.Column({.Grow = 1, .Padding = {.Bottom = 6}, .Members = Align::Left});
  auto name = words.Pressable("Clear", {.Height = 32});
  post.ProfileButtons.emplace_back(Clickable("Author", name.Control()));
  post.Time = post.Author.AddUsername(name, "strong").Text("small", "");
  post.Message = words.PlayerText("post", "", {.Height = 27});
  AddReactions(words, post);

  auto patch = card.Column({.Width = 114, .Height = 114, .Stretch = false}).Boxed("picture");
  // Describe colours this patch by the type of the post. The picture is 80 wide on a patch of 114,
  // so the colour remains visible around it.
  post.Patch = *patch.Here.Find<DsImageSolid>();
  post.Picture = RemotePicture::Add(patch, 80);
  return post;
}

FeedCell& AddCell(Builder& ui) {
  auto row = ui.Child("FeedRow");
  auto& cell = row.Add<FeedCell>();
  // Both parts fill the whole cell and lie on top of each other. SetCell activates exactly one of
  // them, by the index of the row.
  AddPromo(row, cell);
  cell.Post = AddPost(row);
  return cell;
}

}

PiggyBankBarController& PiggyBankBarController::Add(Builder& column) {
  auto card = column.Panel("card", {.Spacing = 12, .Padding = Margins::Of(15, 14)}).Named("PiggyBank");
  auto& bank = card.Add<PiggyBankBarController>();
  auto row = card.Row({.Spacing = 15, .Stretch = false});
  auto patch = row.Column({.Width = 74, .Height = 74, .Stretch = false}).Boxed("picture", "piggy-wash");
  // The node of the icon is kept, not that of the patch, because coins fly to it and it alone
  // changes its scale when they arrive.
  bank.pig_ = patch.Icon("piggy", 58).Owner();
  bank.AddFigures(row);

  auto collect = SmallButton(row, "Primary", "video", TextKey::coins_collect_button_label, 52);
  // Only the icon's node is kept, so Describe can hide it when no ad has to be watched, while the
  // button stays.
  bank.adIcon_ = collect.Here.FindBelow<DsImage>()->Owner();
  bank.collectButton_ = Clickable("Collect", collect.Control());
  bank.explanation_ = card.Text("small", TextKey::feed_tooltip_coins).Owner();
  // The explanation starts closed, and each press of the info button turns it on or off.
  bank.explanation_->SetActive(false);
  return bank;
}

void PiggyBankBarController::AddFigures(Builder& row) {
  auto column = row.Column({.Grow = 1, .Spacing = 4});
  auto figures = column.Row({.Stretch = false});
  figures.Row({.Padding = {.Right = 7}}).Icon("coin", 25);
  // Describe puts a slash before the size, so the two texts stand directly side by side and read
  // as one figure. The coin has a row of its own to get its gap of 7 without parting them.
  coins_ = figures.Text("heading", "");
  coins_->Owner().Name = "Saved";
  size_ = figures.Text("card", "", {.Color = "soft", .Grow = 1});

  auto info = figures.Pressable("Clear", {.Width = 40, .Height = 40, .Members = Align::Right, .Stretch = false});
  info.Icon("info", 27, "soft");
  tooltipButton_ = Clickable("Info", info.Control());
  // The bar starts at 0, which matches the first value of currentBarPercentage_, so the first
  // Describe fills it from there.
  bar_ = column.Progress("coin", 0, {.Height = 13}).Owner().Add<LevelBarVfx>();
}

const Template<FeedTabPageController> FeedTabPageTemplate = [](Builder& ui) -> FeedTabPageController& {
  auto column = PageColumn(ui, "FeedPage");
  auto& page = column.Add<FeedTabPageController>();
  page.PiggyBank = PiggyBankBarController::Add(column);

  CellLayout rows{.CellSize = {0, RowHeight}, .Spacing = CardGap, .ContentEndMargin = CardGap};
  auto& scrolling = column.List(Template<FeedCell>(AddCell), rows);
  // The controller sits on the list's own node, because CellAt looks for the cells below its
  // owner.
  page.List = scrolling.Owner().Add<FeedListController>();
  page.List->RecyclableScrollRect = scrolling;

  // The note lies over the list. Its top padding of one RowHeight leaves the promo uncovered,
  // which is there even when there are no posts.
  auto belowPromo = Builder(scrolling.Owner()).Filling("BelowPromo");
  belowPromo.Add<Column>(Column::Options{.Padding = {.Top = RowHeight}, .ExpandWidth = true});
  page.EmptyNote =
      AddEmptyNote(belowPromo, TextKey::social_onboarding_feed_title, TextKey::social_onboarding_feed_text_1).Here;
  // Hidden until BuildFeed knows whether there are posts, so that it doesn't appear during the
  // request.
  page.EmptyNote->SetActive(false);
  return page;
};

}
