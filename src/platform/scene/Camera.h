#pragma once
#include "platform/geometry/Color.h"
#include "platform/object/Component.h"
#include "platform/object/Node.h"

namespace Platform {

// An orthographic view of the world, centred on its node.
class Camera : public Component {
public:
  static constexpr float WorldHeight = 10;

  float Height = WorldHeight;  // the height of the visible part of the world
  Color Ground = Color::Black;

  // Returns the camera that is on. If there are several, it is the latest one.
  static Camera* Main();

  // Maps the world to pixels. Their origin is the lower left corner.
  Matrix View() const;
  Rect Sight() const;  // the visible part of the world
  Vec2 ToScreen(Vec2 world) const { return View() * world; }
  Vec2 ToWorld(Vec2 pixel) const { return View().Inverse() * pixel; }

protected:
  void Enabled() override;
  void Disabled() override;
};

}
