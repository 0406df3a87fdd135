/*
 * Loads sprites, texts and sounds through the current Assets from a temporary folder that is
 * filled anew for each test. The fixture writes the files first and then points Assets at the
 * folder. Its Load starts an asynchronous load and runs frames of the engine until the result is
 * there, while Get hands over an asset at once.
 */
#include "platform/assets/Assets.h"

#include "platform/draw/Sprite.h"
#include "platform/frame/Engine.h"
#include "platform/log/Log.h"
#include "platform/sound/AudioClip.h"
#include "tests/platform/TemporaryFolder.h"

namespace Platform {

struct AssetsTest : testing::Test {
  TemporaryFolder Folder;
  // Folder must be declared first: Shipped is built from its path, and the engine below is
  // destroyed before both.
  Files Shipped{Folder.Path};
  Engine Running;

  void SetUp() override {
    std::filesystem::copy(ASSETS "/sounds/blip.ogg", Folder / "blip.ogg");
    Write("fox.svg", R"(<svg xmlns="http://www.w3.org/2000/svg" width="64" height="32"/>)");
    // The entry spy leads out of the folder and has to load as null.
    Write("references.json", R"({"44e81b81-99f2-4cb7-9dab-fa9cda9f1459": "fox.svg", "spy": "../secret"})");
    Assets::LookIn(Folder.Path);
  }
  void Write(std::string_view path, std::string_view text) { EXPECT_TRUE(Shipped.WriteText(path, text, Flush::Later)); }

  template <class T>
  std::shared_ptr<const T> Load(const std::string& name) {
    auto loaded = Assets::Current().Load<T>(name).Loaded();
    while (!loaded.Done()) Running.Frame(0);
    return loaded.await_resume();
  }
};

TEST_F(AssetsTest, ThingsAreFoundByPathAndByReference) {
  auto fox = Load<Sprite>("44e81b81-99f2-4cb7-9dab-fa9cda9f1459");
  EXPECT_EQ(fox->Size, (Vec2{64, 32}));
  EXPECT_EQ(Assets::Current().Get<Sprite>("fox.svg"), fox);
  EXPECT_EQ(Load<std::string>("fox.svg")->substr(0, 4), "<svg");
  EXPECT_EQ(Assets::Current().Get<AudioClip>("blip.ogg")->Name, "blip");
}

TEST_F(AssetsTest, WhatFailedCanBeTriedAgain) {
  std::vector<std::string> said;
  auto console = Log::ListenWith([&](LogType, std::string_view text) { said.emplace_back(text); });
  for (auto name : {"later.txt", "spy", "/etc/passwd"}) EXPECT_EQ(Load<std::string>(name), nullptr) << name;
  EXPECT_EQ(Assets::Current().Get<AudioClip>("fox.svg"), nullptr);
  Log::ListenWith(console);
  EXPECT_EQ(said.size(), 5);  // the sound says more than the asset

  Write("later.txt", "here");
  EXPECT_EQ(*Load<std::string>("later.txt"), "here");
}

TEST_F(AssetsTest, WhatNobodyHoldsIsReleased) {
  auto& assets = Assets::Current();
  auto held = assets.Get<Sprite>("fox.svg");
  // Only a weak pointer is kept, so the text lives on through the reference that Assets holds
  // until ReleaseUnused.
  std::weak_ptr forgotten = assets.Get<std::string>("fox.svg");
  auto loading = assets.Load<AudioClip>("blip.ogg");
  EXPECT_EQ(loading.Status(), AssetStatus::Loading);
  EXPECT_FALSE(forgotten.expired());

  assets.ReleaseUnused();
  EXPECT_TRUE(forgotten.expired());
  EXPECT_EQ(assets.Get<Sprite>("fox.svg"), held);
  while (loading.Status() == AssetStatus::Loading) Running.Frame(0);
  // The sound was still loading when unused assets were released, yet its handle must end with the
  // same object that Get returns.
  EXPECT_EQ(assets.Get<AudioClip>("blip.ogg"), loading.Get());
  assets.Load<Sprite>("fox.svg");
  assets.Load<AudioClip>("again.ogg");  // under way when everything ends
}

}
