/*
 * Tests the video decoder by itself and then the video player inside a running engine, both with
 * one sample MP4 from the assets. The fixture answers HTTP requests out of a field of its own,
 * without the network, and adds a word to a string when the player reports something. A test loads
 * a video, runs frames by hand and compares that string, so nothing is heard unless frames are run
 * in between.
 */
#include "platform/files/AtomicFile.h"
#include "platform/frame/Engine.h"
#include "platform/net/HttpLine.h"
#include "platform/object/Node.h"
#include "platform/sound/SoundCard.h"
#include "platform/video/VideoDecoder.h"
#include "platform/video/VideoPlayer.h"

namespace Platform {

namespace {

std::string SampleVideo() { return *ReadWholeFile(ASSETS "/server/videos/Sudoku/en_Sudoku_Regular.mp4"); }

}

TEST(VideoDecoder, SeekingGivesThePictureThatPlayingGives) {
  VideoDecoder played(SampleVideo()), sought(SampleVideo());
  auto first = played.PictureAt(0);
  // So soon after the first picture no new one is due, and the result is empty.
  EXPECT_FALSE(played.PictureAt(0.001));
  for (double time : {1, 2, 3}) played.PictureAt(time);
  auto later = played.PictureAt(4);
  ASSERT_TRUE(first && later);
  EXPECT_TRUE(first->Data != later->Data);

  // From the end, both further requests are jumps backward, while the other decoder came to 4 in
  // steps.
  EXPECT_TRUE(sought.PictureAt(sought.Length()));
  EXPECT_TRUE(sought.PictureAt(4).value().Data == later->Data);
  EXPECT_TRUE(sought.PictureAt(0).value().Data == first->Data);
}

TEST(VideoDecoder, AFileThatIsCutShortPlaysAsFarAsItGoes) {
  auto whole = SampleVideo();
  VideoDecoder decoder(whole.substr(0, whole.size() / 2));
  EXPECT_TRUE(decoder.PictureAt(decoder.Length()));
  EXPECT_TRUE(decoder.PictureAt(0));
}

struct Video : testing::Test {
  Video() {
    HttpLine::SendWith([this](HttpRequest) { return Ready(Answer); });
    Player.OnPrepared.Subscribe([this] { Heard += "prepared"; });
    Player.OnError.Subscribe([this](std::string_view) { Heard += "error"; });
    Player.OnFinished.Subscribe([this] { Heard += "finished"; });
  }
  // The sender holds a pointer to this fixture and must not outlive it.
  ~Video() override { HttpLine::SendWith(nullptr); }

  void Frames(int count) {
    while (count-- > 0) {
      // Background work is finished before the frame, so that the number of frames decides how far
      // loading gets, not the speed of the machine.
      Running.Background.Finish();
      Running.Frame(0.1f);
    }
  }
  std::string Load(std::string url) {
    Player.Fetch(std::move(url));
    Player.Prepare();
    Frames(5);
    // Hands over what was heard and empties it, so that the next load is compared without the
    // words of the last one.
    return std::exchange(Heard, {});
  }

  Engine Running;
  // Refers into the tree of the engine, which therefore has to be declared before it.
  VideoPlayer& Player = Running.Tree.Root().AddChild("Video").Add<VideoPlayer>();
  FinishedHttpRequest Answer{.Data = SampleVideo()};
  std::string Heard;
};

TEST_F(Video, OnlyAnMp4FromTheWebIsPlayed) {
  struct {
    const char* Url;
    std::optional<std::string> Bytes;
    const char* Outcome;
  } cases[] = {
      {"https://videos.example/a.mp4", SampleVideo(), "prepared"},
      {"file:///a.mp4", SampleVideo(), "error"},
      {"Sudoku/a.mp4", SampleVideo(), "error"},
      {"http://videos.example/missing.mp4", std::nullopt, "error"},
      {"http://videos.example/empty.mp4", "", "error"},
      {"http://videos.example/playlist.mp4", "#EXTM3U\n#EXTINF:1,\nfile:///a.mp4\n", "error"},
      {"http://videos.example/head.mp4", SampleVideo().substr(0, 600), "error"},
  };
  for (auto& [url, bytes, outcome] : cases) {
    // The sender reads this field when a request comes, so it must be set before the load. Where
    // the sample comes with a wrong address, the address alone can cause the error.
    Answer.Data = bytes;
    EXPECT_EQ(Load(url), outcome) << url;
    EXPECT_EQ(Player.IsPrepared(), outcome == std::string("prepared")) << url;
  }
}

TEST_F(Video, ItEndsOnceAndThenLetsTheProgramSleep) {
  Load("http://videos.example/a.mp4");
  Player.Seek(Player.Length() - 0.5);
  Player.Play();
  // Ten frames of 0.1 make one second, twice the half second that is left. A second report would
  // make the string "finishedfinished".
  Frames(10);
  EXPECT_EQ(Heard, "finished");
  EXPECT_EQ(Player.Time(), Player.Length());
  EXPECT_LT(Running.Idle(), 0);
}

TEST_F(Video, ItIsHeardWhileItPlaysUnmuted) {
  // Has to be set before the card opens. The dummy driver of SDL needs no sound hardware.
  setenv("SDL_AUDIODRIVER", "dummy", 1);
  auto& card = Running.Only<SoundCard>();
  Load("http://videos.example/a.mp4");
  ASSERT_TRUE(Player.HasSound());

  Player.Play();
  while (card.Heard() == 0) Running.Frame(0);  // the card opens on another thread
  Player.SetMuted(true);
  EXPECT_EQ(card.Heard(), 0);
  Player.SetMuted(false);
  Player.Seek(3);
  // Exactly one: the sound from before the seek must not go on beside the new one.
  EXPECT_EQ(card.Heard(), 1);
  Player.Pause();
  EXPECT_EQ(card.Heard(), 0);
}

TEST_F(Video, ItMayGoAtAnyMomentOfItsLoading) {
  // Loading is given five frames elsewhere. Here the player goes after 0 to 4 of them, and is told
  // to seek just before.
  for (int frames = 0; frames < 5; frames++) {
    auto& player = Running.Tree.Root().AddChild("Brief").Add<VideoPlayer>();
    player.Fetch("http://videos.example/a.mp4");
    player.Prepare();
    Frames(frames);
    player.Seek(5);
    player.Owner().Destroy();
  }
  // Gives whatever was still under way a chance to arrive after its player has gone.
  Frames(2);
  EXPECT_LT(Running.Idle(), 0);
}

}
