/*
 * Builds the nodes of the video player and hands them to the controller and its effects. Add
 * creates the player and the content, which stays off until PrePlayVideo, and the Build methods
 * fill the frame with the picture, the large play button and the bar. Buttons with the same task
 * are collected in lists, so that BindControls can give them one action. Groups for the panel and
 * for the full screen go to the effects, which fade between them.
 */
#include "mirel/widgets/tutorial/TutorialVideoPlayerController.h"
#include "mirel/widgets/tutorial/TutorialVideoPlayerVfx.h"
#include "platform/ui/Mask.h"
#include "platform/ui/Slider.h"
#include "platform/video/VideoPlayer.h"

namespace Mirel::Tutorial {

namespace {

constexpr float BarHeight = 58, BarButtonWidth = 44;

// Anchors are shares of the parent's size: {{0.5, 0}, {1, 1}} is its right half.
Builder AddBetween(Builder& parent, std::string name, Anchors anchors) {
  auto part = parent.Filling(std::move(name));
  part.Here.Place.SetAnchors(anchors);
  return part;
}

// Adds an invisible button that fills the area, and returns the node for its contents.
Builder FillWithButton(Builder area) {
  auto face = area.Pressable("Clear", {.Stretch = false});
  face.Control().Place().Fill();
  return face;
}

DsImage& AddIconButton(Builder area, std::string_view icon) { return FillWithButton(area).Icon(icon, 28, "on-film"); }

// The icon lies within the face of its button, so the button is found by going up from it.
ButtonController& ButtonOf(std::string name, const DsImage& icon) {
  return Clickable(std::move(name), *icon.FindAbove<DsButton>());
}

Slider& AddSeekBar(Builder& bar) {
  auto area = bar.Child("Room", {.Grow = 1}).Filling("SeekBar").Boxed("clear");
  // The bar is 24 narrower than its room, which leaves space at the ends for the handle, 19 wide.
  area.Here.Place.SetSizeDelta({-24, 0});
  auto track = AddBetween(area, "Track", {{0, 0.5f}, {1, 0.5f}}).Boxed("dot", "film-track");
  // Both anchors are at half the height, so 7 is the full thickness of the track. Its width
  // follows the bar.
  track.Here.Place.SetSizeDelta({0, 7});
  auto done = track.Filling("Done").Boxed("dot", "film-done");
  auto handle = area.Pinned("Handle", {}, {19, 19}).Boxed("dot", "on-film");
  return area.Add<Slider>(handle.Here, done.Here);
}

}

TutorialVideoPlayerController& TutorialVideoPlayerController::Add(Builder& screen, Rect inlineArea) {
  auto root = screen.Filling("Video");
  auto& video = root.Add<TutorialVideoPlayerController>();
  video.player_ = root.Add<VideoPlayer>();

  auto content = root.Filling("Content");
  content.Here.SetActive(false);
  video.content_ = content.Here;
  auto& vfx = content.Add<TutorialVideoPlayerVfx>();
  // Must be set before the Build methods run, because they store their nodes through `vfx_`.
  video.vfx_ = vfx;
  vfx.InlineArea = inlineArea;
  vfx.BarHeight = BarHeight;
  vfx.FullscreenBackground = content.Filling("Background").Boxed("plain", "film").Add<CanvasGroup>();

  auto frame = content.Filling("Frame").Boxed("picture", "film");
  vfx.Frame = frame.Here;
  video.BuildWindow(frame);

  auto controls = frame.Filling("Controls");
  video.controls_ = controls.Add<CanvasGroup>();
  video.BuildPlayButton(controls);
  video.BuildBar(controls);

  // A child of the frame and not of the controls, so in full screen the video can still be closed
  // while the controls are hidden.
  auto corner = frame.Pinned("Corner", Anchors::At(1, 1), {49, 49}, {-8, -8});
  vfx.FullscreenControls.emplace_back(corner.Add<CanvasGroup>());
  video.closeButtons_.emplace_back(ButtonOf("Close", AddIconButton(corner.Boxed("dot", "film"), "close")));

  // Comes last, because it subscribes to the slider and goes through the lists of buttons filled
  // above.
  video.BindControls();
  return video;
}

void TutorialVideoPlayerController::BuildWindow(Builder& frame) {
  auto window = frame.Filling("Window").Boxed("plain", "film-paper");
  // Cuts off the picture, which in the panel is higher than its window.
  window.Add<Mask>(11);
  vfx_->Window = window.Here;
  videoImage_ = window.Filling("Picture").Add<Image>();
  vfx_->Picture = videoImage_->Owner();

  auto addSeekFeedback = [&](Anchors half, std::string_view icon) {
    auto shade = AddBetween(window, "SeekFeedback", half).Boxed("plain", "film-shade");
    shade.Add<Column>(Column::Options{.ChildAlignment = Align::Center});
    shade.Icon(icon, 56, "on-film");
    return SeekFeedback{shade.Here, shade.Text("title", "", {.Color = "on-film"})};
  };
  // The shades lie in the window too, so the mask rounds them off along with the picture.
  left_ = addSeekFeedback({{0, 0}, {0.5f, 1}}, "seek-back");
  right_ = addSeekFeedback({{0.5f, 0}, {1, 1}}, "seek-forward");
}

// The button covers only the middle third of the video, so that double taps work on both sides.
void TutorialVideoPlayerController::BuildPlayButton(Builder& controls) {
  auto third = AddBetween(controls, "Middle", {{0.33f, 0}, {0.67f, 1}});
  // Raises the lower edge above the bar, so that the button takes no presses meant for it.
  third.Here.Place.SetOffsetMin({0, BarHeight});
  auto face = FillWithButton(third);
  playButtons_.emplace_back(Clickable("PlayVideo", face.Control()));

  auto sign = face.Child("PlaySign", {.Width = 93, .Height = 93}).Boxed("dot", "film");
  vfx_->PlaySign = sign.Add<CanvasGroup>();
  playIcon_ = sign.Icon("play", 56, "on-film");
}

void TutorialVideoPlayerController::BuildBar(Builder& controls) {
  auto bar = AddBetween(controls, "Bar", {{0, 0}, {1, 0}});
  // Both anchors are on the lower edge, so this offset is the height of the bar.
  bar.Here.Place.SetOffsetMax({0, BarHeight});
  bar.Add<Row>(Row::Options{.Padding = Margins::Of(10, 0), .ExpandHeight = true});
  // Added before the other parts of the bar, so that they lie over it and it gets the presses
  // between them.
  timeBarButton_ = Clickable("TimeBar", FillWithButton(bar.Filling("Ground")).Control());

  barPlayIcon_ = AddIconButton(bar.Child("Room", {.Width = BarButtonWidth}), "play");
  playButtons_.emplace_back(ButtonOf("PlayPause", *barPlayIcon_));
  slider_ = AddSeekBar(bar);
  timerText_ = bar.Text("pill", "", {.Color = "on-film", .Align = HorizontalAlignment::Center, .Width = 132});
  timerText_->Owner().Name = "VideoTime";
  audioIcon_ = AddIconButton(bar.Child("Room", {.Width = BarButtonWidth}), "sound-on");
  audioButton_ = ButtonOf("Sound", *audioIcon_);

  auto last = bar.Child("Room", {.Width = BarButtonWidth});
  // Both buttons fill the same room. The effects let just one of them take presses, depending on
  // the full screen.
  auto open = last.Filling("Inline"), close = last.Filling("Fullscreen");
  vfx_->InlineControls.emplace_back(open.Add<CanvasGroup>());
  vfx_->FullscreenControls.emplace_back(close.Add<CanvasGroup>());
  // Acts like the other play buttons: it starts the video, and that opens the full screen.
  playButtons_.emplace_back(ButtonOf("Watch", AddIconButton(open, "fullscreen")));
  closeButtons_.emplace_back(ButtonOf("CloseFullscreen", AddIconButton(close, "fullscreen-off")));
}

}
