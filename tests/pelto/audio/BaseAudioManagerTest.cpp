/*
 * Plays real sound files through an audio manager and checks the blip, the cross-fade and the
 * stopping of tracks. Time passes in engine frames, and what can be heard is read from the looping
 * sources below the manager.
 */
#include "pelto/audio/BaseAudioManager.h"

#include <fstream>

#include "platform/frame/Engine.h"
#include "platform/object/Node.h"

namespace Pelto {

namespace {

AudioClip::Ref Clip(const std::string& name) {
  std::ifstream file(ASSETS "/sounds/" + name + ".ogg", std::ios::binary);
  return AudioClip::FromBytes({std::istreambuf_iterator<char>(file), {}}, name);
}

// Opens up the inherited members the tests call and counts how often the blip is asked for.
class Player : public BaseAudioManager {
public:
  using BaseAudioManager::StopTrack;
  using BaseAudioManager::UpdateMusicState;
  using BaseAudioManager::UpdateSoundState;

  AudioClip::Ref BlipClip() const override { return Blips++, Clip("blip"); }
  mutable int Blips = 0;
};

class AudioManagerTest : public testing::Test {
protected:
  AudioManagerTest() { setenv("SDL_AUDIODRIVER", "dummy", 1); }
  // What plays in a loop, and how loud.
  std::string Music() {
    std::string heard;
    for (auto* track : Sounds.Owner().FindAllBelow<AudioSource>())
      if (track->Loop && track->IsPlaying()) heard += fmt::format("{} {:.1f} ", track->Clip->Name, track->Volume());
    return heard;
  }
  void Seconds(float seconds) {
    // The 0.01 absorbs rounding, so that no extra frame is run at the end.
    for (; seconds > 0.01f; seconds -= 0.05f) Running.Frame(0.05f);
  }

  Engine Running;
  Player& Sounds = Running.Scenes.Persistent().Add<Player>();
};

}

TEST_F(AudioManagerTest, BlipsWhenSoundIsOnAgain) {
  // Sound was on already, so this makes no blip; only the change from off to on does.
  Sounds.UpdateSoundState(true);
  Sounds.UpdateSoundState(false);
  Sounds.PlaySfx(Clip("win"));
  EXPECT_EQ(Sounds.Blips, 0);
  Sounds.UpdateSoundState(true);
  EXPECT_EQ(Sounds.Blips, 1);
  EXPECT_THROW(Sounds.PlaySfx(nullptr), std::invalid_argument);
}

TEST_F(AudioManagerTest, FadesFromOneMusicIntoTheNext) {
  auto win = Clip("win"), lose = Clip("lose");
  Sounds.PlayMusic(win, 2).Detach();
  Seconds(1);
  EXPECT_EQ(Music(), "win 0.5 ");
  Seconds(1.1f);
  Sounds.PlayMusic(lose).Detach();
  Seconds(0.45f);
  // Almost halfway through the default fade of about a second, both tracks sound and round to 0.5.
  EXPECT_EQ(Music(), "win 0.5 lose 0.5 ");
  Seconds(0.6f);
  EXPECT_EQ(Music(), "lose 1.0 ");

  Sounds.UpdateMusicState(false);
  // Music chosen while it is off is remembered, and starts at full volume once it is on.
  Sounds.PlayMusic(win).Detach();
  EXPECT_EQ(Music(), "");
  Sounds.UpdateMusicState(true);
  EXPECT_EQ(Music(), "win 1.0 ");
  Sounds.StopMusic().Detach();
  Seconds(1.1f);
  EXPECT_EQ(Music(), "");

  auto& track = Running.Scenes.Persistent().AddChild("Track").Add<AudioSource>();
  track.Clip = win;
  track.Play();
  Sounds.StopTrack(track).Detach();
  Seconds(1.1f);
  EXPECT_FALSE(track.IsPlaying());
  // The volume is restored after the fade, so that the source can be played again.
  EXPECT_EQ(track.Volume(), 1);
}

}
