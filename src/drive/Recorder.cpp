/*
 * Turns the frames of a run into a video by piping raw pictures to an encoder. AddFrame writes one
 * picture for each frame that isn't paused, and notes the frames in which a press begins. Finish
 * closes the silent video and, if there were presses, makes a second pass that adds the ticks.
 * frames_ counts only written frames, which keeps sound and picture together across pauses.
 */
#include "drive/Recorder.h"

#include <numbers>

#include "platform/draw/Screen.h"
#include "platform/frame/Engine.h"

namespace Drive {

namespace {

constexpr int SampleRate = 22050;

Encoder::Options PictureOptions(const std::filesystem::path& mp4, Vec2 size, int framesPerSecond) {
  return {
      {"-f", "rawvideo"},
      {"-pixel_format", "rgba"},
      {"-video_size", fmt::format("{}x{}", int(size.X), int(size.Y))},
      {"-framerate", std::to_string(framesPerSecond)},
      {"-i", "pipe:0"},
      // The rows come from the bottom up, and H.264 needs an even width and height.
      {"-vf", "vflip,crop=trunc(iw/2)*2:trunc(ih/2)*2"},
      {"-sws_flags", "accurate_rnd+full_chroma_inp"},
      {"-c:v", "libx264"},
      {"-preset", "slower"},
      {"-tune", "animation"},
      {"-crf", "31"},
      {"-g", "900"},  // only a few key frames, because one is as large as several seconds of play
      {"-pix_fmt", "yuv420p"},
      {"-y", "file:" + mp4.string()},
  };
}

Encoder::Options SoundOptions(const std::filesystem::path& silent, const std::filesystem::path& mp4) {
  return {
      {"-i", "file:" + silent.string()},
      {"-f", "f32le"},
      {"-ar", std::to_string(SampleRate)},
      {"-i", "pipe:0"},
      {"-c:v", "copy"},
      {"-c:a", "aac"},
      {"-b:a", "16k"},
      {"-movflags", "+faststart"},
      {"-y", "file:" + mp4.string()},
  };
}

void AddTick(std::span<float> samples) {
  constexpr float Hertz = 740, Loudness = 0.25f, Decay = 110;
  // At most 1102 samples, or 0.05 seconds, are touched, by which time the tick has faded to
  // exp(-5.5), or 0.4 percent. Close to the end of the video, fewer are left.
  for (int index = 0; float& sample : samples | std::views::take(SampleRate / 20)) {
    float time = float(index++) / SampleRate;
    sample += Loudness * std::exp(-Decay * time) * std::sin(2 * std::numbers::pi_v<float> * Hertz * time);
  }
}

}

Recorder::Recorder(std::filesystem::path mp4, int framesPerSecond)
    : mp4_(std::move(mp4)),
      framesPerSecond_(framesPerSecond),
      encoder_(PictureOptions(mp4_, Engine::Current().ScreenSize, framesPerSecond)) {}

void Recorder::AddFrame() {
  if (Paused) return;
  FollowFinger();

  auto& engine = Engine::Current();
  // The screen is read only after a new drawing. Otherwise the last picture is written again, so
  // that the video keeps its pace.
  if (std::exchange(pictureNumber_, engine.PicturesDrawn) != engine.PicturesDrawn) picture_ = engine.Screen->Read();
  encoder_.Write(std::as_bytes(std::span(picture_.Data)));
  frames_++;
}

void Recorder::FollowFinger() {
  auto& pointers = Engine::Current().Input.Pointers();
  auto finger = std::ranges::find(pointers, true, &Pointer::Pressed);
  bool isPressed = finger != pointers.end();
  if (isPressed) Hand.PressAt(finger->Position);
  if (isPressed && !wasPressed_) framesWithPress_.push_back(frames_);
  if (wasPressed_ && !isPressed) Hand.Lift();
  wasPressed_ = isPressed;
}

void Recorder::Finish() {
  encoder_.Finish();
  if (!framesWithPress_.empty()) AddSound();
}

void Recorder::AddSound() {
  // Frame 30 at 60 frames per second falls on sample 30 * 22050 / 60 = 11025. The conversion comes
  // first, because the product would overflow an int from frame 97392 on.
  auto sampleOf = [this](int frame) { return std::size_t(frame) * SampleRate / framesPerSecond_; };
  std::vector<float> samples(sampleOf(frames_));
  for (int frame : framesWithPress_) AddTick(std::span(samples).subspan(sampleOf(frame)));

  // The encoder reads the silent video while it writes, so the result needs a file of its own:
  // a.sound.mp4 replaces a.mp4 at the end.
  auto withSound = std::filesystem::path(mp4_).replace_extension(".sound.mp4");
  Encoder encoder(SoundOptions(mp4_, withSound));
  encoder.Write(std::as_bytes(std::span(samples)));
  encoder.Finish();
  std::filesystem::rename(withSound, mp4_);
}

}
