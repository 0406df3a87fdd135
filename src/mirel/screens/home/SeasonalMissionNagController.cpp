/*
 * Shows one seasonal mission as a card with a badge in a progress ring, a name and a countdown.
 * Add builds the card hidden, and Init then connects it to the scene and the missions service.
 * TryShowMissions asks the service for a mission. Later updates, the close button and the end of
 * the countdown change or hide the card.
 */
#include "mirel/screens/home/SeasonalMissionNagController.h"

#include "mirel/services/missions/MissionsService.h"
#include "mirel/widgets/controls/RingBarView.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "mirel/widgets/missions/BadgeIconController.h"
#include "mirel/widgets/missions/CountdownTimerController.h"
#include "mirel/widgets/tabs/TabScene.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/motion/Animate.h"

namespace Mirel::Home {

using namespace Missions;

SeasonalMissionNagController& SeasonalMissionNagController::Add(Builder& page) {
  auto place = page.Column();
  // The component sits on the outer column and not on the card, so Hide can switch the card off
  // without switching off the component.
  auto& nag = place.Add<SeasonalMissionNagController>();
  auto card = place.Row({.Padding = {.Left = 22, .Right = 22, .Top = 8, .Bottom = 14}}).Named("Nag");
  nag.card_ = card.Here;

  Stack stack{.Height = 84, .Grow = 1, .Spacing = 12, .Padding = {.Left = 10, .Right = 56}, .Stretch = false};
  auto face = card.Pressable("Card", stack, Axis::Horizontal);
  nag.goToMissionsButton_ = Clickable("GoToMissions", face.Control());
  nag.progressBar_ = RingBarView::Add(face, 70, "xp");
  auto middle = Builder(nag.progressBar_->Owner()).Pinned("Middle", {}, {48, 48});
  middle.Add<Row>();
  nag.badge_ = BadgeIconController::Add(middle, 48);

  auto lines = face.Column({.Width = 0, .Grow = 1, .Members = Align::Left});
  nag.name_ = lines.Text("strong", "");
  lines.Text("small", TextKey::seasonal_achievement_nag_description);
  nag.timer_ = CountdownTimerController::Add(face);

  // The corner belongs to the card row and not to the pressable face, so closing is a separate
  // press. The face's right padding of 56 leaves room for its width of 52.
  auto corner = card.Pinned("Corner", Anchors::At(1, 0.5f), {52, 84}, {-22, 3});
  corner.Add<Row>(Row::Options{.ExpandHeight = true});
  auto cross = corner.Pressable("Clear", {.Grow = 1, .Stretch = false});
  cross.Icon("close", 20, "soft");
  nag.closeButton_ = Clickable("HideNag", cross.Control());
  card.Here.SetActive(false);
  return nag;
}

void SeasonalMissionNagController::Init(Tabs::TabScene& scene) {
  scene_ = scene;
  goToMissionsButton_->SetClick([this] { scene_->GoTo(Tabs::TabSelect::Stickers).Detach(); });
  auto& service = scene.GetService<MissionsService>();
  closeButton_->SetClick([this, &service] {
    service.CloseNag();
    Hide();
  });

  // The XP of a prize can complete the mission while the card is visible. The card then shows the next one.
  service.OnMissionsUpdated.Subscribe(*this, [this, &service] {
    // An update must not bring back a card that is hidden. A visible one is only described anew,
    // without the entrance animation of Show.
    if (!isShown_) return;
    auto mission = service.GetNagSeasonalMission();
    if (mission)
      Describe(*mission);
    else
      Hide();
  });
}

void SeasonalMissionNagController::TryShowMissions() {
  if (auto mission = scene_->GetService<MissionsService>().GetNagSeasonalMission())
    Show(*mission);
  else if (isShown_)
    Hide();
}

void SeasonalMissionNagController::Show(const SeasonalMission& mission) {
  isShown_ = true;
  card_->SetActive(true);
  Describe(mission);
  card_->Place.SetScale(0);
  Animate(card_).Scale(1, 0.3f).With(Ease::OutBack).After(0.5f);
}

void SeasonalMissionNagController::Describe(const SeasonalMission& mission) {
  auto badge = Badge::Of(mission);
  badge_->Init(badge);
  name_->SetText(mission.Name);
  progressBar_->SetColor(ColorOf(badge));
  progressBar_->SetFill(Progress(mission));
  timer_->StartCountdown(Duration(mission), [this] { Run(RefreshMissions()); });
}

Task<> SeasonalMissionNagController::RefreshMissions() {
  auto& service = scene_->GetService<MissionsService>();
  auto request = [&service] { return service.RequestFixedMissions(); };
  auto response = co_await Loading::ShowLoading(scene_->GetApplication(), request, /*canCancel=*/true);
  auto next = service.GetNagSeasonalMission();
  if (response.Ok() && next)
    Show(*next);
  else
    Hide();
}

void SeasonalMissionNagController::Hide() {
  isShown_ = false;
  // Without this the countdown could still end and start a refresh that shows the card again.
  timer_->StopCountdown();
  // The card stays active until it has shrunk. The callback holds the card itself and not this
  // component.
  Animate(card_).Scale(0, 0.2f).OnComplete([card = card_] { card->SetActive(false); });
}

}
