/*
 * Builds and fills the dialog that announces a new seasonal mission. The template creates the
 * parts with empty or default content, SetModalInfo then fills them from the mission, and
 * NewSeasonalMission binds both steps to the button actions. Either button closes the dialog first
 * and then runs its own action.
 */
#include "mirel/widgets/missions/NewSeasonalMissionModal.h"

#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "mirel/widgets/missions/BadgeIconController.h"
#include "mirel/widgets/rewards/GodRaysVfx.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Missions {

void NewSeasonalMissionModalController::SetModalInfo(const SeasonalMission& mission) {
  using enum TextKey;
  // Without a badge the rays take the default colour "xp", and the icon and the tag are hidden.
  auto badge = Badge::Of(mission);
  Parts.Rays->SetColor(ColorOf(badge));
  Parts.Badge->Init(badge);
  Parts.Tag->SetLayout(badge);

  bool special = IsSpecial(mission);
  Parts.Title->SetText(
      Filled(special ? seasonal_achievement_modal_special_title : seasonal_achievement_modal_title, mission.Name));
  Parts.Message->SetTextKey(special ? seasonal_achievement_modal_special_description
                                    : seasonal_achievement_modal_description);
  // The type is tested apart from IsSpecial, so this line appears for influencer missions only,
  // whichever title they get.
  Parts.InfluencerText->Owner().SetActive(mission.Type == Wire::SeasonalMissionType::Influencer);
}

const Template<NewSeasonalMissionModalController> NewSeasonalMissionTemplate = [](Builder& ui) -> auto& {
  auto panel = Dialogs::DialogPanel(ui);
  auto& dialog = panel.Add<NewSeasonalMissionModalController>();
  auto& parts = dialog.Parts;
  auto stage = panel.Column({.Height = 240, .Spacing = 4, .Stretch = false});
  // "xp" is only a start value; SetModalInfo replaces it.
  parts.Rays = GodRaysVfx::Add(stage, 270, "xp");
  parts.Badge = BadgeIconController::Add(stage, 180);
  parts.Tag = BadgeTagController::Add(stage);

  parts.Title = panel.Text("heading", "");
  parts.InfluencerText = panel.Text("strong", TextKey::influencer_achievement_modal_text, {.Color = "hard"});
  parts.Message = Dialogs::DialogMessage(panel, "");
  auto buttons = Dialogs::DialogButtons(panel);
  parts.BeginButton =
      Clickable("Begin", buttons.Button("Primary", {.Text = TextKey::seasonal_achievement_modal_button, .Grow = 1}),
                {Key::Enter});
  parts.CloseButton = Dialogs::AddCloseButton(panel);
  return dialog;
};

LegacyModalSceneData NewSeasonalMission(SeasonalMission mission, Action onClickBegin, Action onClickClose) {
  // Copies the mission and both actions, because the set-up may run after this function has
  // returned. The click handlers refer to the dialog that holds their buttons.
  auto setUp = [=](NewSeasonalMissionModalController& dialog) {
    dialog.SetModalInfo(mission);
    dialog.Parts.BeginButton->SetClick([&dialog, onClickBegin] { dialog.CloseThen(onClickBegin); });
    dialog.Parts.CloseButton->SetClick([&dialog, onClickClose] { dialog.CloseThen(onClickClose); });
  };
  return {"NewSeasonalMissionModal", NewSeasonalMissionTemplate, setUp};
}

}
