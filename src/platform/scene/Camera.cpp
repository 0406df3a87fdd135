/*
 * Keeps the enabled cameras in the order in which they were enabled and maps the world to the
 * window's pixels.
 */
#include "platform/scene/Camera.h"

#include "platform/frame/Engine.h"

namespace Platform {

namespace {

std::vector<Camera*> On;

}

Camera* Camera::Main() { return On.empty() ? nullptr : On.back(); }

void Camera::Enabled() { On.push_back(this); }
void Camera::Disabled() { std::erase(On, this); }

Matrix Camera::View() const {
  Vec2 screen = Engine::Current().ScreenSize;
  // A window 1000 pixels high with a Height of 10 gives 100 pixels for each unit, whatever its
  // width.
  float scale = screen.Y / Height;
  auto fromWorld = Place().ToWorld().Inverse();
  return Matrix::Of(screen / 2, 0, {scale, scale}) * fromWorld;
}

Rect Camera::Sight() const {
  Vec2 screen = Engine::Current().ScreenSize;
  return Around(View().Inverse() * Rect{0, 0, screen.X, screen.Y});
}

}
