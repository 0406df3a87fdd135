/*
 * Turns a puzzle's tutorial settings into the data that the panel shows. The mode picks the steps,
 * older players get their own texts, and a step for the video is added at the end.
 */
#include "mirel/widgets/tutorial/TutorialData.h"

#include "mirel/services/locale/PlayerLocale.h"
#include "mirel/services/values/GameFacts.h"
#include "mirel/services/values/MemberName.h"
#include "mirel/widgets/tutorial/TutorialPictures.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Tutorial {

const std::vector<TutorialStep>& PuzzleOnboardingConfig::GetTutorial(PuzzlePlayMode mode) const {
  // An empty list falls through to Regular. The result refers into the config, which must outlive
  // it.
  if (mode == PuzzlePlayMode::DailyHard && !Hard.empty()) return Hard;
  if (mode == PuzzlePlayMode::PlayTest && !PlayTest.empty()) return PlayTest;
  return Regular;
}

TutorialData GetTutorialData(const PuzzleOnboardingConfig& config, const PuzzleTutorialContext& context) {
  auto& facts = FactsOf(context.Type);
  std::string game(facts.Name);
  TutorialData data{.Title = facts.Title,
                    .Subtitle = TextKey::dropdown_settings_tutorial,
                    .Icon = game,
                    .Color = game,
                    .Hard = context.Mode == PuzzlePlayMode::DailyHard,
                    .Steps = config.GetTutorial(context.Mode)};
  if (context.IsOldUser)
    for (auto& step : data.Steps) step.Text = step.OldUserText.value_or(step.Text);
  if (context.Mode == PuzzlePlayMode::PlayTest) return data;

  // This text and emblem show until the video has loaded, and remain if it doesn't.
  data.Steps.push_back(
      {TextKey::onboarding_video_text_fail_load, [game](Builder picture) { AddEmblem(picture, game); }});
  data.Video = context.Video;
  return data;
}

std::string GetVideoPath(std::string_view baseUrl, std::string_view language, PuzzleType type, PuzzlePlayMode mode) {
  if (!std::ranges::count(Locale::LocalLanguages, language)) language = Locale::LocalLanguages[0];
  auto game = MemberName(type);
  auto* difficulty = mode == PuzzlePlayMode::DailyHard ? "Hard" : "Regular";
  // The base is joined without a separator, so it must end with its own slash.
  return fmt::format("{}{}/{}_{}_{}.mp4", baseUrl, game, language, game, difficulty);
}

}
