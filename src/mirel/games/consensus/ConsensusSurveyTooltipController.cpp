/*
 * Adds a card with the survey question to the completion screen if there is a survey for the
 * puzzle. TryShowSurvey starts the fetch, Add builds the card beside the footer, and Init connects
 * its two buttons. Pressing the card hides the banner and opens the dialog. Closing either the
 * dialog or the card brings the banner back and switches the card off.
 */
#include "mirel/games/consensus/ConsensusSurveyTooltipController.h"

#include "mirel/games/consensus/ConsensusSurveyModalController.h"
#include "mirel/games/consensus/ConsensusSurveyService.h"
#include "mirel/play/completion/FooterController.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/widgets/ads/BaseBannerController.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Consensus {

// A failed request and a response without a survey end the same way: no card is added and the
// player isn't told.
static Task<> GetSurveyAsync(Ref<Play::PuzzleCompleteScene> scene) {
  auto& surveys = scene->GetService<ConsensusSurveyService>();
  auto response = co_await surveys.GetSurvey(scene->Puzzle().Type(), scene->SceneData().OriginScene);
  if (response.Fail() || !response.Data) co_return;
  auto& question = response.Data->Question;
  ConsensusSurveyTooltipController::Add(*scene, question).Init(*scene, question);
}

void TryShowSurvey(Play::PuzzleCompleteScene& scene) { scene.Run(GetSurveyAsync(scene)); }

// The buttons do nothing until Init has given them their actions, so a call of Init has to follow.
ConsensusSurveyTooltipController& ConsensusSurveyTooltipController::Add(Play::PuzzleCompleteScene& scene,
                                                                        const std::string& question) {
  auto& footer = scene.Parts.Footer->Owner();
  auto place = Builder(*footer.Parent()).Column({.Padding = {.Left = 22, .Right = 22, .Top = 8, .Bottom = 12}});
  // Taking over the footer's index puts the card in front of the footer instead of behind
  // everything that is already in the parent.
  place.Named("Survey").Here.SetSiblingIndex(footer.SiblingIndex());
  auto& card = place.Add<ConsensusSurveyTooltipController>();

  auto face = place.Pressable(
      "Card", {.Height = 104, .Spacing = 14, .Padding = {.Left = 16, .Right = 76}, .Stretch = false}, Axis::Horizontal);
  face.Child("Disc", {.Width = 60, .Height = 60}).Boxed("dot", "consensus-wash").Icon("people", 38, "consensus-text");
  auto texts = face.Column({.Grow = 1, .Members = Align::Left});
  texts.Text("small", TextKey::consensus_survey_tooltip_title);
  texts.PlayerText("card", question);
  card.openButton_ = Clickable("OpenSurvey", face.Control());

  auto corner = place.Pinned("Corner", Anchors::At(1, 0.5f), {49, 49}, {-38, 2});
  card.closeButton_ = Clickable("CloseSurvey", corner.Round("close"));
  return card;
}

void ConsensusSurveyTooltipController::Init(Play::PuzzleCompleteScene& scene, std::string question) {
  // The question is moved into the subject here, so the parameter must not be read after this
  // line.
  ConsensusSurveyModalController::Subject subject{std::move(question), scene.Puzzle().Language, scene.Puzzle().Country};
  auto close = [this, &scene] {
    scene.Parts.Banner->Show();
    Owner().SetActive(false);
  };
  closeButton_->SetClick(close);
  // The subject and the close action are locals of Init, so the handler holds copies of them for a
  // later press. The scene is held by reference and has to outlive the card.
  openButton_->SetSingleClick([&scene, subject, close] {
    scene.Parts.Banner->HideBanner();
    scene.LegacyPushOverlay(ConsensusSurveyModal(subject, close));
  });
  auto& analytics = scene.GetService<Analytics::MirelAnalyticsService>();
  analytics.consensus_survey_tooltip_appeared(subject.Language, subject.Country);
}

}
