/*
 * Moves four tiles around a square and fades them in and out. loopTween_ drives the tiles and
 * showHideTween_ the opacity, so the tiles keep moving while Hide fades them out.
 */
#include "mirel/widgets/loading/LoadingVfx.h"

#include "platform/motion/Animate.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Loading {

// The animation appears a little later, so that it isn't visible during short calls.
void LoadingVfx::Show() {
  Loop();
  showHideTween_.Kill();
  Group->BlocksPointer = true;
  showHideTween_ = Sequence(*this).Wait(0.1f).Append(Animate(*Group).Alpha(1, 0.5f));
}

void LoadingVfx::Hide(std::function<void()> callback) {
  showHideTween_.Kill();
  Group->BlocksPointer = false;
  // If nothing has become visible yet, there is nothing to fade. The callback must not be empty,
  // because it is called without a check.
  if (Group->Alpha() == 0) return callback();
  showHideTween_ = Animate(*Group).Alpha(0, 0.5f).OnComplete([this, callback] {
    loopTween_.Kill();
    callback();
  });
}

void LoadingVfx::Loop() {
  constexpr float Far = MoveValue;
  constexpr Vec2 corners[] = {{-Far, Far}, {Far, Far}, {Far, -Far}, {-Far, -Far}};

  loopTween_.Kill();
  Rect->Place.SetScale(1);
  Sequence loop(*this);
  for (std::size_t i = 0; i < Quads.size(); i++) {
    Quads[i]->Place.SetLocalPosition(corners[i]);
    // In each round a tile moves on by two corners: the first goes from (-25, 25) to (25, 25) and,
    // a second later, to (25, -25).
    loop.Insert(0, Animate(*Quads[i]).LocalPosition(corners[(i + 1) % 4], 0.3f).With(Ease::OutQuad));
    loop.Insert(1, Animate(*Quads[i]).LocalPosition(corners[(i + 2) % 4], 0.3f).With(Ease::OutQuad));
  }
  for (double beat : {0.2, 1.2}) loop.Insert(beat, Animate(*Rect).PunchScale({0.1f, 0.1f}, 0.4f, {.Vibrato = 0}));
  loop.Wait(0.6f).Loop();
  loopTween_ = loop;
}

void LoadingVfx::Disabled() {
  loopTween_.Kill();
  showHideTween_.Kill();
}

}
