/*
 * Times one frame of the whole game while a feed of 200 posts scrolls. The hidden program keeps
 * its data in a temporary folder, and the driver waits for the preview scene and two seconds more
 * before the loop starts.
 */
#include <benchmark/benchmark.h>

#include "drive/Driver.h"
#include "drive/previews/Social.h"
#include "mirel/app/Program.h"
#include "pelto/lists/RecyclableScrollRect.h"
#include "platform/files/ProgramFolders.h"

namespace Mirel {

namespace {

// Down and up again through 200 posts, a fifth of one in every frame.
void AFrameOfTheScrollingFeed(benchmark::State& state) {
  auto data = std::filesystem::temp_directory_path() / "mirel-feed-bench";
  Program game({.Assets = ProgramFolders::Find("measure").Assets,
                .Data = data,
                .Theme = ColorModes::DefaultMode,
                .Hidden = true,
                .Quiet = true,
                .Preview = [](Builder& page) { Drive::AddFeed(page, 200); }});
  Drive::Driver driver;
  driver.WaitForScene("Preview");
  driver.Seconds(2);

  auto& content = game.Running.Tree.Root().FindBelow<RecyclableScrollRect>()->Content->Place;
  float step = 30;
  for (auto _ : state) {
    // With content 5,000 high, the step turns round once next exceeds 3,920, and that round still
    // moves there. At the top, max holds the position at 0.
    float next = content.AnchoredPosition().Y + step;
    if (next < 0 || next > content.Size().Y - 1080) step = -step;
    content.SetAnchoredPosition({0, std::max(next, 0.0f)});
    driver.Frames(1);
  }
  std::filesystem::remove_all(data);
}
BENCHMARK(AFrameOfTheScrollingFeed)->Unit(benchmark::kMillisecond);

}

}
