/*
 * Plays sounds through an AudioSource in a running Engine and checks how many are heard, how long
 * they last and how fades end. Each test sets SDL_AUDIODRIVER before it first plays: the dummy
 * driver takes sound without a device, while an unknown name leaves no card to open. The tests
 * with the dummy run frames until the expected number of voices is heard; those without a card
 * move time on in steps of 0.01 seconds.
 */
#include "platform/files/AtomicFile.h"
#include "platform/frame/Engine.h"
#include "platform/frame/Wait.h"
#include "platform/log/Log.h"
#include "platform/object/Node.h"
#include "platform/sound/AudioSource.h"
#include "platform/sound/SoundCard.h"

namespace Platform {

struct Audio : testing::Test {
  // Stands first because Source is made inside its tree.
  Engine Running;
  AudioSource& Source = Running.Tree.Root().AddChild("Speaker").Add<AudioSource>();
  AudioClip::Ref Blip = Load("blip"), Win = Load("win");

  static std::string Bytes(const std::string& name) { return *ReadWholeFile(ASSETS "/sounds/" + name + ".ogg"); }
  static AudioClip::Ref Load(const std::string& name) { return AudioClip::FromBytes(Bytes(name), name); }

  // Rounds up to whole frames: 0.125 seconds become 13.
  void Wait(double seconds) {
    for (int frames = int(std::ceil(seconds * 100)); frames > 0; frames--) Running.Frame(0.01f);
  }
  int Heard() { return Running.Only<SoundCard>().Heard(); }
  // Frames of no length let the voices change without moving the game's time on.
  void WaitToHear(int voices) {
    while (Heard() != voices) Running.Frame(0);
  }
};

TEST_F(Audio, SoundsOverlapAndStopTogether) {
  setenv("SDL_AUDIODRIVER", "dummy", 1);
  Source.Clip = Win;
  Source.Loop = true;
  Source.Play();
  for (int i = 0; i < 3; i++) Source.PlayOneShot(Win);
  // One from Play and three from PlayOneShot.
  WaitToHear(4);
  Source.Play();  // from the start, not twice
  EXPECT_EQ(Heard(), 4);
  Source.Owner().SetActive(false);
  EXPECT_EQ(Heard(), 0);
  EXPECT_FALSE(Source.IsPlaying());
}

TEST_F(Audio, WithoutACardSoundsLastAsLong) {
  setenv("SDL_AUDIODRIVER", "none such", 1);
  Source.Clip = Blip;
  EXPECT_NEAR(Blip->Seconds, 0.25, 0.1);
  Source.Play();
  Wait(Blip->Seconds / 2);
  EXPECT_TRUE(Source.IsPlaying());
  // One and a half lengths have now passed since Play.
  Wait(Blip->Seconds);
  EXPECT_FALSE(Source.IsPlaying());

  Source.Loop = true;
  Source.Play();
  Wait(Blip->Seconds * 3);
  EXPECT_TRUE(Source.IsPlaying());
}

TEST_F(Audio, FadesAreEvenAndEndWithTheSound) {
  setenv("SDL_AUDIODRIVER", "none such", 1);
  Source.Clip = Blip;
  Source.Loop = true;
  Source.SetVolume(0.2f);
  Source.Play();
  auto up = Source.FadeTo(1, 1);
  Wait(0.5);
  // Halfway from 0.2 to 1 is 0.2 + 0.8 / 2 = 0.6.
  EXPECT_NEAR(Source.Volume(), 0.6, 0.05);
  Wait(0.6);
  EXPECT_EQ(Source.Volume(), 1);
  EXPECT_TRUE(up.Done());

  // The comma makes the fade start before the volume is read: one of zero seconds must arrive at
  // once.
  EXPECT_EQ((Source.FadeTo(0.5f, 0).Detach(), Source.Volume()), 0.5f);
  auto down = Source.FadeTo(0, 1);
  Wait(0.5);
  Source.Stop();
  Wait(0.1);
  EXPECT_TRUE(down.Done());
  // Stop ended the fade halfway from 0.5 to 0, and the wait after it changes nothing more.
  EXPECT_NEAR(Source.Volume(), 0.25, 0.05);

  Source.Play();
  auto orphan = Source.FadeTo(1, 1);
  // Source dangles from here on, so only the fade may be asked.
  Source.Owner().Destroy();
  Wait(0.1);
  EXPECT_TRUE(orphan.Done());
  EXPECT_FALSE(orphan.Failed());
}

TEST_F(Audio, BrokenSoundsAreRefused) {
  auto whole = Bytes("blip");
  // Swallows the complaints about broken sounds; the listener before it is put back at the end.
  auto console = Log::ListenWith([](LogType, std::string_view) {});
  for (auto& bytes : {std::string(), std::string("OggS"), whole.substr(0, 45), "x" + whole})
    EXPECT_EQ(AudioClip::FromBytes(bytes, "broken"), nullptr) << bytes.size();

  setenv("SDL_AUDIODRIVER", "dummy", 1);
  Source.Clip = AudioClip::FromBytes(whole.substr(0, 80) + whole.substr(whole.size() - 200), "gap");
  Source.Play();
  Source.PlayOneShot(Win);
  WaitToHear(1);
  Log::ListenWith(console);
}

}
