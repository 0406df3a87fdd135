#include "mirel/widgets/loading/LoadingVfx.h"

#include "platform/motion/Animate.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Loading {

// Work that is done at once isn't worth a word.
void LoadingVfx::Show() {
  Loop();
  ShowHideTween.Kill();
  Group->BlocksPointer = true;
  ShowHideTween = Sequence(*this).Wait(0.1f).Append(Animate(*Group).Alpha(1, 0.5f));
}

void LoadingVfx::Hide(std::function<void()> callback) {
  ShowHideTween.Kill();
  Group->BlocksPointer = false;
  if (Group->Alpha() == 0) return callback();
  ShowHideTween = Animate(*Group).Alpha(0, 0.5f).OnComplete([this, callback] {
    LoopTween.Kill();
    callback();
  });
}

void LoadingVfx::Loop() {
  constexpr float Far = MoveValue;
  constexpr Vec2 corners[] = {{-Far, Far}, {Far, Far}, {Far, -Far}, {-Far, -Far}};

  LoopTween.Kill();
  Rect->Place.SetScale(1);
  Sequence loop(*this);
  for (std::size_t i = 0; i < Quads.size(); i++) {
    Quads[i]->Place.SetLocalPosition(corners[i]);
    loop.Insert(0, Animate(*Quads[i]).LocalPosition(corners[(i + 1) % 4], 0.3f).With(Ease::OutQuad));
    loop.Insert(1, Animate(*Quads[i]).LocalPosition(corners[(i + 2) % 4], 0.3f).With(Ease::OutQuad));
  }
  for (double beat : {0.2, 1.2}) loop.Insert(beat, Animate(*Rect).PunchScale({0.1f, 0.1f}, 0.4f, {.Vibrato = 0}));
  loop.Wait(0.6f).Loop();
  LoopTween = loop;
}

void LoadingVfx::Disabled() {
  LoopTween.Kill();
  ShowHideTween.Kill();
}

}
