/*
 * Registers previews of tutorials, either opened at a chosen step or as a sheet of all their
 * pictures. Open works through the real TutorialController, while AddPictures skips it and has
 * each step build its picture in a small frame. Most names stand in a fixed list, and
 * RegisterGamePictures adds one more for each game.
 */
#include "drive/previews/Previews.h"
#include "mirel/app/Games.h"
#include "mirel/games/sudoku/SudokuGame.h"
#include "mirel/services/values/GameFacts.h"
#include "mirel/widgets/tutorial/TutorialController.h"
#include "mirel/widgets/tutorial/TutorialPictures.h"
#include "platform/files/AtomicFile.h"
#include "platform/files/ProgramFolders.h"
#include "platform/net/HttpLine.h"

namespace Drive {

namespace {

using namespace Mirel::Tutorial;

TutorialData SudokuTutorial(PuzzlePlayMode mode) {
  return GetTutorialData(Mirel::Sudoku::SudokuTutorials(), {.Type = PuzzleType::Sudoku, .Mode = mode});
}

// `step` counts from zero and is reached by going through the steps before it. It must be one the
// tutorial can reach, because the loop has no other end.
void Open(Builder& page, TutorialData data, int step) {
  AddBackdrop(page);
  auto& tutorial = page.Add<TutorialController>();
  tutorial.Init(std::move(data));
  tutorial.OpenTutorial({});
  while (tutorial.Step() < step) tutorial.NextStep();
}

// The video is read directly from the server's assets.
void AddVideo(Builder& page) {
  auto data = SudokuTutorial(PuzzlePlayMode::DailyRegular);
  // The sender below ignores the request it gets, so the address has no effect on what it answers.
  data.Video->Url = "http://127.0.0.1/";
  // SendWith hands back the sender it replaces, which is put in place again at the end. A request
  // is answered from the file only if it is sent while Open runs.
  auto sender = HttpLine::SendWith([](HttpRequest) {
    auto video = ReadWholeFile(ProgramFolders::Find("mirel").Assets / "server/videos/Sudoku/en_Sudoku_Regular.mp4");
    return Ready(FinishedHttpRequest{.Data = *video});
  });
  // `data` is copied and not moved, because its size is read in the same call.
  Open(page, data, /*step=*/int(data.Steps.size()) - 1);
  HttpLine::SendWith(sender);
}

void AddPictures(Builder& page, const std::vector<std::vector<TutorialStep>>& tutorials) {
  constexpr Vec2 Size{490, 389};
  constexpr float Scale = 0.4f;
  for (int index = 0; auto& step : tutorials | std::views::join) {
    // Places three pictures in a row, each taking 200 by 159.6 with its gap. Index 4 lands at
    // (200, -159.6); y is negative because the rows go down from the top corner.
    Vec2 corner = Vec2{float(index % 3), -float(index / 3)} * (Size * Scale + Vec2{4, 4});
    auto frame = page.Pinned("Picture", Anchors::At(0, 1), Size, corner).Boxed("card", "paper");
    // The frame keeps its full size and is scaled as a whole, so the picture is laid out as usual
    // and then shrunk.
    frame.Here.Place.SetScale(Scale);
    step.BuildPicture(AddPictureColumn(frame));
    index++;
  }
}

void AddMenuPictures(Builder& page) {
  using enum MenuTutorialType;
  std::vector<std::vector<TutorialStep>> tutorials{{ReportContentStep()}};
  for (auto type : {Daily, Flame, Badges, Feed}) tutorials.push_back(GetMenuTutorialData(type).Steps);
  AddPictures(page, tutorials);
}

const RegisterPreviews Registered{
    {"tutorial", [](Builder& page) { Open(page, SudokuTutorial(PuzzlePlayMode::DailyRegular), /*step=*/3); }},
    {"tutorial-hard", [](Builder& page) { Open(page, SudokuTutorial(PuzzlePlayMode::DailyHard), /*step=*/1); }},
    {"tutorial-video", AddVideo},
    {"tutorial-flame", [](Builder& page) { Open(page, GetMenuTutorialData(MenuTutorialType::Flame), /*step=*/0); }},
    {"tutorial-badges", [](Builder& page) { Open(page, GetMenuTutorialData(MenuTutorialType::Badges), /*step=*/0); }},
    {"tutorial-pictures-menu", AddMenuPictures},
};

struct RegisterGamePictures {
  RegisterGamePictures() {
    for (auto& game : Mirel::AllGames())
      RegisterPreviews{{"tutorial-pictures-" + std::string(FactsOf(game.Type).Name), [&game](Builder& page) {
                          // The tutorials are fetched when the preview is built. The lambda holds
                          // `game` by reference, so the games must outlive the registration.
                          auto tutorials = game.Tutorials();
                          AddPictures(page, {tutorials.Regular, tutorials.Hard});
                        }}};
  }
};
// Exists for its constructor, which calls AllGames and FactsOf during static initialization, so
// both must work that early.
const RegisterGamePictures RegisteredGames;

}

}
