/*
 * Draws a flame in layers and animates its change of strength. SetState shows a state at once.
 * DoStateChangeAnimation begins with SetState for the old state and then runs one sequence, which
 * calls Shine, Become and ThrowSparks at fixed times. That sequence is kept in change_, so the
 * next SetState can stop it.
 */
#include "mirel/widgets/flame/FlameIconVfx.h"

#include "mirel/widgets/rewards/GodRaysVfx.h"
#include "pelto/design/DsImage.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/scene/ParticleSystem.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Flame {

namespace {

constexpr Vec2 Foot{0.5f, 0.125f};
// Seconds from the start of the sequence. The flame squashes from 0.6 to 1.2, the rays brighten
// from 0.9 to 1.2, and at 1.2 the picture changes.
constexpr float BreathAt = 0.6f, RaysAt = 0.9f, ChangeAt = 1.2f;

const ParticleStyle Sparks{.Burst = 26,
                           .Duration = 0.1f,
                           .Lifetime = {0.6f, 1.1f},
                           .Speed = {200, 380},
                           .Size = {18, 34},
                           .EndSize = 0,
                           .Direction = {-10, 190},
                           .Spin = {-180, 180},
                           .Gravity = {0, -340}};

float FaceSizeOf(FlameState state) { return state == FlameState::Fraca ? 0.75f : 1; }

}

const char* IconOf(FlameState state) {
  // Indexed by LevelOf, so the order must follow the levels from 0 to 3.
  constexpr const char* icons[] = {"flame-out", "flame-weak", "flame", "flame-strong"};
  return icons[LevelOf(state)];
}

FlameIconVfx& FlameIconVfx::Add(Builder& ui, float size) {
  auto all = ui.Child("Flame", {size, size});
  auto& flame = all.Add<FlameIconVfx>();
  all.Filling("Patch").Boxed("patch-round", "flame-wash");
  flame.halo_ = all.Filling("Halo", -size * 0.35f).Here;
  flame.sparks_ = all.Filling("Sparks").Add<ParticleSystem>(Sparks);

  auto body = all.Filling("Body", size / 12);
  flame.body_ = body.Add<DsImage>("flame");
  flame.face_ = body.Filling("Face").Add<DsImage>("flame-face");
  // Scaling happens around the pivot, so the flame stretches from its foot instead of its middle.
  flame.body_->Place().SetPivot(Foot);
  flame.face_->Place().SetPivot(Foot);
  return flame;
}

void FlameIconVfx::SetState(FlameState state) {
  // Must come first: a change still running would later call Become and overwrite the state set
  // here.
  change_.Kill();
  halo_->DestroyChildren();
  body_->SetSprite(DsImageComponent(IconOf(state)));
  body_->Place().SetScale(1);
  face_->SetAlpha(0);
}

void FlameIconVfx::DoStateChangeAnimation(FlameState from, FlameState to, std::function<void()> onChanged) {
  SetState(from);
  // Relies on FlameState being declared from weakest to strongest.
  bool weakened = to < from;

  Sequence change(*this);
  // Ends at 1.2, so the appended steps start there. A flame that isn't weakened stretches until
  // 1.32 and springs back until 2.02. A weakened one skips the stretch and settles by 1.9.
  change.Insert(BreathAt, Animate(body_).Scale({1.12f, 0.78f}, ChangeAt - BreathAt).With(Ease::InOutSine));
  if (!weakened) change.Append(Animate(body_).Scale({0.9f, 1.28f}, 0.12f));
  change.Append(Animate(body_).Scale(1, 0.7f).With(weakened ? Ease::OutSine : Ease::OutElastic));
  change.Insert(ChangeAt, [=, this] { Become(to, weakened); });
  change.Insert(ChangeAt, Animate(face_).Alpha(LevelOf(to) > 0 ? 1 : 0, 0.15f));
  // With equal states the flame still breathes and gets its face, but there are no rays or sparks.
  if (from != to) {
    change.Insert(RaysAt, [=, this] { Shine(weakened ? "faint" : "coin"); });
    change.Insert(ChangeAt, [=, this] { ThrowSparks(weakened); });
    change.Insert(ChangeAt, std::move(onChanged));
  }
  change_ = change;
}

void FlameIconVfx::Shine(std::string_view color) {
  Builder halo(*halo_);
  auto& light = *GodRaysVfx::Add(halo, halo_->Place.Size().X, color).Find<CanvasGroup>();
  // The alpha that the rays come with is the target of the fade, so it has to be read before it is
  // set to 0.
  float brightness = light.Alpha();
  light.SetAlpha(0);
  Animate(light).Alpha(brightness, ChangeAt - RaysAt);
}

void FlameIconVfx::Become(FlameState state, bool weakened) {
  body_->SetSprite(DsImageComponent(IconOf(state)));
  face_->SetSprite(DsImageComponent(weakened ? "flame-face-sad" : "flame-face"));
  face_->Place().SetScale(FaceSizeOf(state));
}

void FlameIconVfx::ThrowSparks(bool weakened) {
  auto color = [weakened](const char* bright) { return DsColorComponent(weakened ? "faint" : bright).GetColor(); };
  sparks_->Style().Picture = DsImageComponent("sparkle").GetSprite();
  sparks_->Style().StartColor = MinMaxGradient(color("flame"), color("coin"));
  sparks_->Play();
}

}
