/*
 * Builds and plays a dialog in which a hand taps a day on a sample calendar strip, travels to the
 * arrow and back, and starts again. CalendarIncentiveModal pairs the template, which fills Parts,
 * with a set-up step that calls Describe and wires the buttons. DidShow then fades the sample in
 * and starts the hand, which relies on the day that Describe has stored.
 */
#include "mirel/screens/home/calendar/NewCalendarOnboardingModalController.h"

#include "mirel/screens/home/calendar/DayHeaderController.h"
#include "mirel/services/calendar/CalendarService.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Home {

namespace {

// The highlight starts transparent, so it can't be seen until TapThenTravel blinks it.
CanvasGroup& AddHighlight(Node& node) {
  auto& highlight = Builder(node).Filling("Highlight", -3).Boxed("highlight").Add<CanvasGroup>();
  highlight.SetAlpha(0);
  return highlight;
}

void TapThenTravel(const Sequence& loop, Node& hand, CanvasGroup& highlight, Vec2 destination) {
  loop.Append(Animate(hand).Scale(0.8f, 0.15f)).Append(Animate(hand).Scale(1, 0.1f));
  for (int blink = 0; blink < 3; blink++)
    loop.Append(Animate(highlight).Alpha(1, 0.2f)).Append(Animate(highlight).Alpha(0, 0.2f));
  loop.Wait(1.2f).Append(Animate(hand).Position(destination, 1.2f).With(Ease::OutQuint));
}

void AddSample(Builder& panel, NewCalendarOnboardingModalController& dialog) {
  auto& parts = dialog.Parts;
  auto sample = panel.Panel("hint", {.Padding = {.Top = 10, .Bottom = 4}}).Named("Sample");
  sample.Here.Find<DsImageSolid>()->SetColor("paper");
  parts.Content = sample.Add<CanvasGroup>();
  // The sample is only a picture of the calendar, so it takes no presses.
  parts.Content->BlocksPointer = false;

  auto header = sample.Row({.Height = 60, .Padding = Margins::Of(16, 0), .Stretch = false});
  parts.MonthName = header.Text("heading", "", {.Grow = 1});
  parts.Arrow = AddHighlight(header.Round("down").Owner());
  parts.Days = DayHeaderController::Add(sample, /*sideMargin=*/16);
}

}

void NewCalendarOnboardingModalController::Describe(const CalendarMonth& month, DateTime today) {
  today_ = today.Day();
  Parts.MonthName->SetText(MonthTitle(month.Date));
  // The day action is empty, so the sample can't open a day.
  Parts.Days->SetupDayButtons(month, today, [](const CalendarDay&) {});
  Parts.Days->UpdateButtonStates(today);
  Parts.Days->CentralizeScrollAtDay(today_);
}

// Content and balloon are made invisible before the sequence starts, so neither flashes up first.
// The hand begins once the content has faded in, and the balloon grows 0.25 seconds later.
void NewCalendarOnboardingModalController::DidShow() {
  Parts.Content->SetAlpha(0);
  Parts.Balloon->Place.SetScale(0);
  Sequence(*this)
      .Append(Animate(Parts.Content).Alpha(1, 0.35f))
      .Call([this] { PlayHand(); })
      .Wait(0.25f)
      .Append(Animate(Parts.Balloon).Scale(1, 0.3f).With(Ease::OutQuint));
}

void NewCalendarOnboardingModalController::PlayHand() {
  // On the first of the month, day 1 stands in for yesterday: 1 gives max(0, 1) = 1, while 15
  // gives 14.
  auto* yesterday = Parts.Days->GetButton(std::max(today_ - 1, 1));
  if (!yesterday) return;

  auto& hand = *Parts.Hand;
  Vec2 onDay = yesterday->Place().Position();
  hand.SetActive(true);
  // The second half of the loop ends at this same place, so the hand doesn't jump when the loop
  // starts over.
  hand.Place.SetPosition(onDay);

  Sequence loop(*this);
  TapThenTravel(loop, hand, AddHighlight(yesterday->Owner()), Parts.Arrow->Place().Position());
  TapThenTravel(loop, hand, *Parts.Arrow, onDay);
  loop.Loop();
}

const Template<NewCalendarOnboardingModalController> CalendarIncentiveTemplate =
    [](Builder& ui) -> NewCalendarOnboardingModalController& {
  auto panel = Dialogs::DialogPanel(ui);
  auto& dialog = panel.Add<NewCalendarOnboardingModalController>();
  auto& parts = dialog.Parts;
  panel.Text("heading", TextKey::new_calendar_onboarding_title, {.Height = 50});
  AddSample(panel, dialog);

  auto balloon = panel.Panel("hint", {.Padding = Margins::Of(20, 16)});
  balloon.Text("strong", TextKey::new_calendar_onboarding_description);
  parts.Balloon = balloon.Here;

  auto buttons = Dialogs::DialogButtons(panel);
  parts.ConfirmButton =
      Clickable("Confirm", buttons.Button("Primary", {.Text = TextKey::new_calendar_onboarding_ok_button, .Grow = 1}),
                {Key::Enter});
  parts.CloseButton = Dialogs::AddCloseButton(panel);

  parts.Hand = panel.Pinned("Hand", {}, {68, 68}).Add<DsImage>("hand").Owner();
  parts.Hand->Place.SetPivot({0.4f, 0.95f});  // the fingertip
  // Stays hidden until PlayHand has found a day to point at.
  parts.Hand->SetActive(false);
  return dialog;
};

LegacyModalSceneData CalendarIncentiveModal(Action onClose) {
  auto setUp = [onClose](NewCalendarOnboardingModalController& dialog) {
    dialog.Describe(dialog.Scene->GetService<Calendar::CalendarService>().CurrentMonth(), WallClock::Today());
    // Both buttons do the same, so onClose doesn't learn which one was pressed.
    for (auto& button : {dialog.Parts.CloseButton, dialog.Parts.ConfirmButton})
      button->SetClick([&dialog, onClose] { dialog.CloseThen(onClose); });
  };
  return {"CalendarIncentiveModal", CalendarIncentiveTemplate, setUp};
}

}
