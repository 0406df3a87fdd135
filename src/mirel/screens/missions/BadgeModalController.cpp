/*
 * Shows the earned badges as a carousel with the texts of the focused badge below. The setup
 * function copies the list from the badges service, adds a card for each badge and then connects
 * the buttons. The arrows just ask the carousel to move; the focus event of the new card updates
 * the texts and the current index. Sharing uses that index, so it follows what the player sees.
 */
#include "mirel/screens/missions/BadgeModalController.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/locale/DateWords.h"
#include "mirel/services/missions/BadgesService.h"
#include "mirel/services/share/ShareService.h"
#include "mirel/widgets/controls/InfiniteScroll.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "mirel/widgets/missions/BadgeIconController.h"
#include "pelto/text/TextKeys.h"
#include "platform/motion/Animate.h"
#include "platform/ui/CanvasGroup.h"
#include "platform/ui/Mask.h"

namespace Mirel::Missions {

constexpr Vec2 CardSize{240, 270};
constexpr float SideCardAlpha = 0.55f;

// The index must be valid for the service's list, and the list must not be empty. The callback
// runs when the player closes the dialog with the button.
void BadgeModalController::Init(int selectedIndex, Action callback) {
  Describe(Scene->GetService<BadgesService>().Badges, selectedIndex);
  Parts.PreviousButton->SetClick([this] { Select(-1); });
  Parts.NextButton->SetClick([this] { Select(1); });
  Parts.ShareButton->SetClick([this] { Run(ShareBadge()); });
  Parts.CloseButton->SetClick([this, callback] { CloseThen(callback); });
}

void BadgeModalController::Describe(std::vector<Badge> badges, int selectedIndex) {
  badges_ = std::move(badges);
  for (int index = 0; index < std::ssize(badges_); ++index)
    Parts.Carousel->AddToList([this, index](Builder& ui) -> auto& { return AddCard(ui, index); });
  // The carousel can go to the selected card only after the cards have been added.
  Parts.Carousel->Init(selectedIndex);
  // The texts are filled here directly, so the first badge does not depend on a focus event.
  ShowBadgeData(selectedIndex);
}

// Reads the badge from `badges_`, so that list must be set before a card is built. The handlers
// keep the index and not a reference to the badge.
InfiniteScrollItem& BadgeModalController::AddCard(Builder& ui, int index) {
  const auto& badge = badges_[index];
  auto card = ui.Pinned("Card", {}, CardSize).Boxed("wash", ColorOf(badge) + "-wash");
  card.Add<Column>(Column::Options{.Spacing = 6, .ChildAlignment = Align::Center});
  BadgeIconController::Add(card, 190).Init(badge);
  BadgeTagController::Add(card).SetLayout(badge);

  auto& cover = card.Filling("Cover").Pressable("Clear").Control();
  cover.Place().Fill();
  auto& look = card.Add<CanvasGroup>();
  // Each card starts dim. Gaining focus raises it to full opacity, and losing focus takes it back
  // to this value.
  look.SetAlpha(SideCardAlpha);

  auto& item = card.Add<InfiniteScrollItem>();
  // No callbacks are given here, because the subscriptions below handle the focus, and a click
  // needs no further action.
  item.SetupCardButton(Clickable("BadgeCard", cover), /*onFocus=*/nullptr, /*onClick=*/nullptr);
  item.OnFocus.Subscribe(*this, [this, index] { ShowBadgeData(index); });
  item.OnFocus.Subscribe(look, [&look] { Animate(look).Alpha(1, 0.2f); });
  item.OnLoseFocus.Subscribe(look, [&look] { Animate(look).Alpha(SideCardAlpha, 0.2f); });
  return item;
}

void BadgeModalController::ShowBadgeData(int index) {
  // `at` throws for an index outside the list, and it does so before the current index changes.
  const auto& badge = badges_.at(index);
  currentIndex_ = index;
  Parts.Name->SetText(badge.Name);
  Parts.Description->SetText(badge.Description);
  Parts.AquisitionDate->SetText(DateWords(badge.AquisitionDate.ToLocal()));
}

void BadgeModalController::Select(int step) {
  int count = int(badges_.size());
  // Adding the count keeps the sum from going below zero. With 5 badges, a step back from 0 gives
  // (0 - 1 + 5) % 5 = 4, and a step forward from 4 gives 10 % 5 = 0. The current index is not
  // changed here but when the new card gets the focus.
  Parts.Carousel->TryGoToIndex((currentIndex_ + step + count) % count);
}

Task<> BadgeModalController::ShareBadge() {
  // A copy, because the task pauses below and the current index or the list could change
  // meanwhile.
  auto badge = badges_.at(currentIndex_);
  auto message = Words(TextKey::share_badge_earned_title) + "\n" + Filled(TextKey::share_badge_earned_text, badge.Name);
  // Captures the analytics service and not the dialog. The event is sent when the share service
  // calls this function, not when the button is pressed.
  auto onShared = [&analytics = Scene->GetService<Analytics::MirelAnalyticsService>()] {
    analytics.share_button_click(Analytics::ShareOrigin::Badge);
  };
  auto loading = co_await Loading::Cover(Scene->GetApplication());
  co_await Scene->GetService<Share::ShareService>().ShareProfileBadge(message, onShared, badge.Id, badge.Name);
  loading->Hide();
}

const Template<BadgeModalController> BadgeModalTemplate = [](Builder& ui) -> auto& {
  auto panel = Dialogs::DialogPanel(ui);
  auto& dialog = panel.Add<BadgeModalController>();
  auto& parts = dialog.Parts;
  panel.Child("Top", {.Height = 38});
  parts.Carousel = InfiniteScroll::Add(panel, {.Height = CardSize.Y}, {.CardWidth = CardSize.X});
  // Cuts off the parts of the neighbouring cards that reach beyond the carousel.
  parts.Carousel->Owner().Add<Mask>();

  auto row = panel.Row({.Spacing = 8, .Padding = {.Top = 8}, .Stretch = false});
  parts.PreviousButton = Clickable("Previous", row.Round("back"));
  // With no width of its own and a growth of 1, the name takes the space that the two round
  // buttons leave.
  parts.Name = row.Text("title", "", {.Align = HorizontalAlignment::Center, .Width = 0, .Height = 49, .Grow = 1});
  parts.Name->Owner().Name = "BadgeName";
  parts.NextButton = Clickable("Next", row.Round("next"));
  parts.Description = panel.Text("body", "", {.Height = 60});
  parts.AquisitionDate = panel.Text("small", "");

  ButtonFace share{.Text = TextKey::flame_share_button, .Icon = "share", .Grow = 1};
  parts.ShareButton = Clickable("Share", Dialogs::DialogButtons(panel).Button("Primary", share), {Key::Enter});
  parts.CloseButton = Dialogs::AddCloseButton(panel);
  return dialog;
};

LegacyModalSceneData BadgeModal(int selectedIndex, Action callback) {
  // Copies the index and the callback, because this setup runs after `BadgeModal` has returned.
  auto setUp = [=](BadgeModalController& dialog) { dialog.Init(selectedIndex, callback); };
  return {"VisualizeBadgeModal", BadgeModalTemplate, setUp};
}

}
