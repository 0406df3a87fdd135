#include "drive/previews/Previews.h"
#include "mirel/games/connected/ConnectedTutorial.h"
#include "mirel/games/consensus/ConsensusTutorial.h"
#include "mirel/games/crossword/CrosswordTutorial.h"
#include "mirel/games/cryptogram/CryptogramTutorial.h"
#include "mirel/games/hashtag/HashtagTutorial.h"
#include "mirel/games/password/PasswordTutorial.h"
#include "mirel/games/permuto/PermutoTutorial.h"
#include "mirel/games/rungle/RungleTutorial.h"
#include "mirel/games/search/SearchTutorial.h"
#include "mirel/games/secretword/SecretWordTutorial.h"
#include "mirel/games/sudoku/SudokuTutorial.h"
#include "mirel/games/tangle/TangleTutorial.h"
#include "mirel/games/wordchain/WordChainTutorial.h"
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

void Open(Builder& page, TutorialData data, int step) {
  AddBackdrop(page);
  auto& tutorial = page.Add<TutorialController>();
  tutorial.Init(std::move(data));
  tutorial.OpenTutorial({});
  while (tutorial.Step() < step) tutorial.NextStep();
}

// The video comes straight from the server's assets.
void AddVideo(Builder& page) {
  auto data = SudokuTutorial(PuzzlePlayMode::DailyRegular);
  data.Video->Url = "http://127.0.0.1/";
  auto sender = HttpLine::SendWith([](HttpRequest) {
    auto video = ReadWholeFile(ProgramFolders::Find("mirel").Assets / "server/videos/Sudoku/en_Sudoku_Regular.mp4");
    return Ready(FinishedHttpRequest{.Data = *video});
  });
  Open(page, data, /*step=*/int(data.Steps.size()) - 1);
  HttpLine::SendWith(sender);
}

// The pictures of many steps on one page, at two fifths of their size.
void AddPictures(Builder& page, const std::vector<std::vector<TutorialStep>>& tutorials) {
  constexpr Vec2 Size{490, 389};
  constexpr float Scale = 0.4f;
  for (int index = 0; auto& step : tutorials | std::views::join) {
    Vec2 corner = Vec2{float(index % 3), -float(index / 3)} * (Size * Scale + Vec2{4, 4});
    auto frame = page.Pinned("Picture", Anchors::At(0, 1), Size, corner).Boxed("card", "paper");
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

template <PuzzleOnboardingConfig (*Tutorials)()>
void AddGamePictures(Builder& page) {
  auto tutorials = Tutorials();
  AddPictures(page, {tutorials.Regular, tutorials.Hard});
}

const RegisterPreviews Registered{
    {"tutorial", [](Builder& page) { Open(page, SudokuTutorial(PuzzlePlayMode::DailyRegular), /*step=*/3); }},
    {"tutorial-hard", [](Builder& page) { Open(page, SudokuTutorial(PuzzlePlayMode::DailyHard), /*step=*/1); }},
    {"tutorial-video", AddVideo},
    {"tutorial-flame", [](Builder& page) { Open(page, GetMenuTutorialData(MenuTutorialType::Flame), /*step=*/0); }},
    {"tutorial-badges", [](Builder& page) { Open(page, GetMenuTutorialData(MenuTutorialType::Badges), /*step=*/0); }},
    {"tutorial-pictures-menu", AddMenuPictures},
    {"tutorial-pictures-permuto", AddGamePictures<Mirel::Permuto::PermutoTutorials>},
    {"tutorial-pictures-password", AddGamePictures<Mirel::Password::PasswordTutorials>},
    {"tutorial-pictures-hashtag", AddGamePictures<Mirel::Hashtag::HashtagTutorials>},
    {"tutorial-pictures-tangle", AddGamePictures<Mirel::Tangle::TangleTutorials>},
    {"tutorial-pictures-rungle", AddGamePictures<Mirel::Rungle::RungleTutorials>},
    {"tutorial-pictures-secretword", AddGamePictures<Mirel::SecretWord::SecretWordTutorials>},
    {"tutorial-pictures-consensus", AddGamePictures<Mirel::Consensus::ConsensusTutorials>},
    {"tutorial-pictures-wordchain", AddGamePictures<Mirel::WordChain::WordChainTutorials>},
    {"tutorial-pictures-search", AddGamePictures<Mirel::Search::SearchTutorials>},
    {"tutorial-pictures-sudoku", AddGamePictures<Mirel::Sudoku::SudokuTutorials>},
    {"tutorial-pictures-connected", AddGamePictures<Mirel::Connected::ConnectedTutorials>},
    {"tutorial-pictures-cryptogram", AddGamePictures<Mirel::Cryptogram::CryptogramTutorials>},
    {"tutorial-pictures-crossword", AddGamePictures<Mirel::Crossword::CrosswordTutorials>},
};

}

}
