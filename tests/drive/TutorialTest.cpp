/*
 * Checks how video paths are put together, and then how a tutorial panel opens, steps and closes.
 * The panel sits on the home screen's header, and the fixture gathers what it reports: the step it
 * closed on, and how often a video was played for the first time. The video itself is asked
 * directly for its time, sound and state.
 */
#include "drive/Play.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/widgets/tutorial/TutorialController.h"
#include "mirel/widgets/tutorial/TutorialVideoPlayerController.h"
#include "pelto/text/TextKeys.h"
#include "platform/video/VideoPlayer.h"

namespace Drive {

using namespace Mirel::Tutorial;

TEST(TutorialData, VideosAreNamedByGameLanguageAndDifficulty) {
  using enum PuzzlePlayMode;
  // Unlimited uses the regular video, and a language that isn't known, such as "../x", becomes en
  // and never gets into the path.
  struct {
    const char* Language;
    PuzzlePlayMode Mode;
    const char* Path;
  } cases[] = {
      {"pt", DailyHard, "v/Sudoku/pt_Sudoku_Hard.mp4"},
      {"de", Unlimited, "v/Sudoku/de_Sudoku_Regular.mp4"},
      {"../x", DailyRegular, "v/Sudoku/en_Sudoku_Regular.mp4"},
  };
  for (auto [language, mode, path] : cases) EXPECT_EQ(GetVideoPath("v/", language, PuzzleType::Sudoku, mode), path);
}

// A tutorial of its own above the home screen.
struct TutorialTest : testing::Test {
  TutorialTest() {
    Do({"home"});
    Panel = Finder::Seen("Header")->Add<TutorialController>();
  }

  void Do(std::initializer_list<const char*> steps) {
    for (auto* step : steps) ASSERT_TRUE(Game.Do(step)) << step << "\n" << Finder::Tree();
  }
  void Open() {
    Panel->OpenTutorial([this](std::string step) { ClosedOn.push_back(step); });
  }
  void OpenOneStep(PuzzlePlayMode mode, bool audioOn = true) {
    auto& base = Game.Service<Config::ConfigService>().Config().Onboarding.OnboardingBaseUrl;
    TutorialVideo video{GetVideoPath(base, "en", PuzzleType::Sudoku, mode), audioOn, [this] { FirstPlays++; }};
    // Gives one step for regular play, so what else the panel shows depends on the mode and the
    // video.
    Panel->PuzzleInit({.Regular = {{TextKey::sudoku_tutorial_step_0, [](Builder) {}}}},
                      {.Type = PuzzleType::Sudoku, .Mode = mode, .Video = video});
    Open();
  }
  VideoPlayer& Video() { return *Game.Program().Running.Tree.Root().FindBelow<VideoPlayer>(); }

  Play Game{Arguments({"drive", "--size", "270x480"})};
  Ref<TutorialController> Panel;
  std::vector<std::string> ClosedOn;
  int FirstPlays = 0;
};

TEST_F(TutorialTest, EachOpeningReportsOnceHowFarThePlayerGot) {
  Panel->HomeInit(MenuTutorialType::Daily);
  Open();
  Do({"tap Tutorial/Next"});
  // Opened again while still open on step 2. The final list holds a single "2/4", so this call
  // adds no report, nor does the second tap outside.
  Open();
  Do({"tap 50%,3%", "tap 50%,3%", "gone Tutorial"});

  Panel->DisableClose();
  Open();
  // With closing disabled, the tap outside does nothing. Three times Next leads from step 1 to 4,
  // and Play then closes the panel with "4/4".
  Do({"gone Tutorial/Close", "tap 50%,3%", "tap Next", "tap Next", "tap Next", "tap Play", "gone Tutorial"});
  EXPECT_EQ(ClosedOn, (std::vector<std::string>{"2/4", "4/4"}));
}

TEST_F(TutorialTest, APlayTestHasNoVideo) {
  // A video is passed here too, but in a play test the single step ends with Play and the count
  // stays "1/1".
  OpenOneStep(PuzzlePlayMode::PlayTest);
  Do({"gone StepCounter", "gone Tutorial/Previous", "tap Tutorial/Play", "gone Tutorial"});
  EXPECT_EQ(ClosedOn, std::vector<std::string>{"1/1"});
}

TEST_F(TutorialTest, TheVideoFollowsItsControls) {
  OpenOneStep(PuzzlePlayMode::DailyRegular, /*audioOn=*/false);
  // With a video, Next leads from the only step to one more page, which holds the player.
  Do({"tap Tutorial/Next", "see PlayVideo"});
  EXPECT_TRUE(Video().IsMuted());
  Do({"tap Video/Sound", "tap Watch", "frames 15", "tap PlayPause", "tap PlayPause"});
  EXPECT_FALSE(Video().IsMuted());
  // The video was started, paused and started again, yet only the first start is told.
  EXPECT_EQ(FirstPlays, 1);

  Do({"tap SeekBar"});
  // A tap lands in the middle of the bar, which stands for half the length.
  EXPECT_NEAR(Video().Time(), Video().Length() / 2, 0.2);
  EXPECT_TRUE(Video().IsPlaying());

  Panel->PreviousStep();
  EXPECT_FALSE(Video().IsPlaying());
  Do({"gone PlayVideo", "tap Tutorial/Next", "see Watch"});
  // Going back a step has stopped the video, and on return it waits at the beginning instead of
  // where it was.
  EXPECT_EQ(Video().Time(), 0);

  Game.Program().Running.Tree.Root().FindBelow<TutorialVideoPlayerController>()->HideAll();
  Do({"gone Watch"});
}

}
