/*
 * Builds the previews and tutorials without playing a game and looks for two kinds of fault: names
 * that the design doesn't define, and texts that don't fit. The first test draws each preview in a
 * bare engine for each colour mode. The others run the whole program in each local language, swap
 * the page to build and restart to show it.
 */
#include "drive/previews/Previews.h"

#include "drive/Arguments.h"
#include "drive/Driver.h"
#include "drive/TextFit.h"
#include "mirel/app/Games.h"
#include "mirel/services/locale/PlayerLocale.h"
#include "mirel/widgets/tutorial/TutorialController.h"
#include "pelto/design/DesignSystemManager.h"
#include "pelto/design/DsLogger.h"
#include "platform/frame/Engine.h"
#include "platform/scene/Camera.h"

namespace Drive {

// A colour, a style, an icon, a layout or an animation that a screen asks for and nobody has defined shows up here by
// its name.
TEST(Previews, AllLookRightInEveryTheme) {
  for (auto mode : AllColorModes)
    for (auto& preview : AllPreviews()) {
      Engine engine;
      DesignSystemManager design(ASSETS "/design");
      design.SetOverride(mode);
      // Names noted while the design was loading are thrown away here, so the list read below
      // belongs to this preview alone.
      DsLogger::TakeUnknown();

      auto& root = engine.Tree.Root();
      root.AddChild("Camera").Add<Camera>();
      root.BuildBelow([&] {
        auto page = Builder(root).Sheet();
        preview.Build(page);
      });
      // Thirty frames of a tenth make three seconds, which gives animations and late parts time to
      // ask for their names.
      for (int i = 0; i < 30; i++) engine.Frame(0.1f);
      EXPECT_EQ(DsLogger::TakeUnknown(), std::vector<std::string>()) << preview.Name;
    }
}

struct PreviewsIn : testing::TestWithParam<std::string_view> {
  Mirel::ProgramOptions Options() {
    auto options = Arguments({"preview"}).GameOptions("270x480");
    // The lambda looks up Build when the page is made, not now. That is how Show can change the
    // page with a mere restart.
    options.Preview = [this](Builder& page) { Build(page); };
    options.PreviewLanguage = GetParam();
    return options;
  }

  void Show(std::function<void(Builder&)> build) {
    Build = std::move(build);
    Game.Restart();
    Clock.Frames(1);
    Clock.WaitForScene("Preview");
  }

  void ExpectRoomForEveryText(const std::string& name) {
    Clock.Seconds(1);
    for (auto& unfit : UnfitTexts()) ADD_FAILURE() << name << ": " << unfit;
  }

  // Stands before Game, because members are set up in this order and the options given to Game
  // hold a lambda that calls Build.
  std::function<void(Builder&)> Build = [](Builder&) {};
  Mirel::Program Game{Options()};
  Driver Clock;
};

TEST_P(PreviewsIn, HaveRoomForEveryText) {
  for (auto& preview : AllPreviews()) {
    Show(preview.Build);
    ExpectRoomForEveryText(preview.Name);
  }
}

TEST_P(PreviewsIn, HaveRoomForEveryStepOfEveryTutorial) {
  using namespace Mirel::Tutorial;
  std::vector<TutorialData> tutorials;
  for (auto type : {MenuTutorialType::Daily, MenuTutorialType::Flame, MenuTutorialType::Badges, MenuTutorialType::Feed})
    tutorials.push_back(GetMenuTutorialData(type));
  for (auto& game : Mirel::AllGames())
    for (auto mode : {PuzzlePlayMode::DailyRegular, PuzzlePlayMode::DailyHard})
      tutorials.push_back(GetTutorialData(game.Tutorials(), {.Type = game.Type, .Mode = mode}));

  for (auto& data : tutorials) {
    Ref<TutorialController> tutorial;
    data.Video.reset();
    Show([&](Builder& page) { tutorial = page.Add<TutorialController>(); });
    // Show has waited for the scene by now, so the page is built and the reference is set.
    tutorial->Init(data);
    tutorial->OpenTutorial({});
    for (auto& step : data.Steps) {
      ExpectRoomForEveryText(NameOf(step.Text));
      // The last step has no next one, so it is only measured.
      if (&step != &data.Steps.back()) tutorial->NextStep();
    }
  }
}

INSTANTIATE_TEST_SUITE_P(, PreviewsIn, testing::ValuesIn(Mirel::Locale::LocalLanguages),
                         [](const auto& language) { return std::string(language.param); });

}
