/*
 * Lays out the puzzle cards in a scrolling area, under a clear button that OpenOverlay switches on
 * to take their presses. Add has to come first, as it sets the references that the other methods
 * use. Init can be repeated, since it rebuilds all rows from its list and returns to the start.
 */
#include "mirel/screens/home/cards/PuzzleCardHolderController.h"

#include "mirel/screens/home/cards/PuzzleCardTemplate.h"
#include "platform/frame/Engine.h"
#include "platform/ui/CanvasGroup.h"
#include "platform/ui/ScrollView.h"

namespace Mirel::Home {

namespace {

constexpr float Gap = 12;
constexpr int MostWideCards = 4;

// Up to four cards get one column. With more, a screen at least 1.6 times as tall as it is wide
// gets three columns and any other gets four: 1080 by 1920 is about 1.78, so three.
int ColumnsFor(int cards) {
  if (cards <= MostWideCards) return 1;
  auto screen = Engine::Current().ScreenSize;
  return screen.Y / screen.X >= 1.6f ? 3 : 4;
}

}

PuzzleCardHolderController& PuzzleCardHolderController::Add(Builder& page) {
  auto area = page.Column({.Grow = 1}).Named("Cards");
  auto& holder = area.Add<PuzzleCardHolderController>();
  Margins margins{.Left = 22, .Right = 22, .Top = 8, .Bottom = 26};
  auto cards = area.Scrolling({.Grow = 1, .Spacing = Gap + 2, .Padding = margins});
  cards.Add<CanvasGroup>();
  holder.cards_ = cards.Here;
  holder.scroll_ = *cards.Here.FindAbove<ScrollView>();

  auto& cover = area.Filling("Cover").Pressable("Clear").Control();
  cover.Place().Fill();
  holder.overlayClickArea_ = Clickable("CardsCover", cover);
  holder.CloseOverlay();
  return holder;
}

void PuzzleCardHolderController::Init(const std::vector<PuzzleCard>& cards,
                                      std::function<void(PuzzleType)> clickAction) {
  int count = int(cards.size());
  int columns = ColumnsFor(count);
  cards_->DestroyChildren();
  cards_->BuildBelow([&] {
    for (int first = 0; first < count; first += columns) {
      auto row = Builder(*cards_).Row({.Spacing = Gap});
      for (int i = first; i < first + columns; i++) {
        // Pads the last row to the full number of places: 7 cards in 3 columns leave one card and
        // two gaps.
        if (i >= count) {
          row.Gap();
          continue;
        }
        auto& button = columns == 1 ? AddWideCard(row, cards[i]) : AddSquareCard(row, cards[i]);
        button.SetClick(std::bind_front(clickAction, cards[i].GameMode));
      }
    }
  });
  // A scroll still in motion would otherwise carry the new cards away from the start position set
  // next.
  scroll_->StopMovement();
  cards_->Place.SetAnchoredPosition({});
}

void PuzzleCardHolderController::KeepPositionIn(Vec2& position) { scroll_->KeepPositionIn(position); }

void PuzzleCardHolderController::OpenOverlay(Action onClickOverlay) {
  overlayClickArea_->SetClick(std::move(onClickOverlay), /*force=*/true);
  overlayClickArea_->SetActive(true);
  cards_->Find<CanvasGroup>()->SetAlpha(0.5f);
}

void PuzzleCardHolderController::CloseOverlay() {
  overlayClickArea_->SetActive(false);
  cards_->Find<CanvasGroup>()->SetAlpha(1);
}

}
