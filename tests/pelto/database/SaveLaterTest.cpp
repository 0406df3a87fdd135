/*
 * Checks that saves handed to the background keep the newest state and don't survive a clearing.
 * SaveLater queues the work, and Background.Finish waits for it, so a test may look at the store
 * only after that call.
 */
#include "pelto/database/SaveLater.h"

#include "platform/frame/Engine.h"
#include "tests/pelto/database/Diary.h"
#include "tests/platform/TemporaryFolder.h"

namespace Pelto {

using Example::Mood;

TEST(SaveLater, TheLastOfManyQuickChangesIsKept) {
  TemporaryFolder folder;
  Engine engine;
  auto database = std::make_shared<Database>(folder.Path);
  auto mood = std::make_shared<Mood>();
  for (int round = 0; round < 200; round++) {
    // Two to five changes a round, so that a change can arrive while an earlier save is waiting or
    // running.
    for (int change = 0; change < 2 + round % 4; change++) {
      mood->Stars++;
      SaveLater(database, mood);
    }
    engine.Background.Finish();
    ASSERT_EQ(First<Mood>(*database)->Stars, mood->Stars);
    engine.Frame(0);
  }
}

TEST(SaveLater, WhatStillWaitsIsClearedToo) {
  TemporaryFolder folder;
  Engine engine;
  auto database = std::make_shared<Database>(folder.Path);
  SaveLater(database, std::make_shared<Mood>());
  ASSERT_TRUE(database->ClearData());
  // The waiting save gets its chance to run here, after the clearing, and must not bring the mood
  // back.
  engine.Background.Finish();
  EXPECT_FALSE(First<Mood>(*database));
}

}
