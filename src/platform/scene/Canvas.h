#pragma once
#include "platform/geometry/Geometry.h"
#include "platform/object/Component.h"

namespace Platform {

// Higher ones are drawn over all canvases of the lower ones, whatever their order.
enum class SortingLayer { Default, TutorialOverlay, Debug };

// A sheet of interface in front of the camera, or a part of one that is lifted above its surroundings.
class Canvas : public Component {
public:
  // What screens are drawn for. A window of another shape gives more room, never less.
  static inline Vec2 Reference{600, 1080};
  static constexpr float WidestShape = 3.0f / 4;  // width by height

  // The part of the window that shows the game, in pixels: all of it, or a centred column if it is too wide.
  static Rect VisibleArea();

  Canvas() = default;
  explicit Canvas(int order, SortingLayer layer = SortingLayer::Default) : sortingOrder_(order), layer_(layer) {}

  void SetOrder(int order, SortingLayer layer = SortingLayer::Default);
  // Only for a canvas inside another one, which else lies in its parent's order.
  void OverrideSorting(bool);

  bool OverridesSorting() const { return overridesSorting_; }
  int SortingOrder() const { return sortingOrder_; }
  SortingLayer Layer() const { return layer_; }

  bool IsRoot() const;
  bool StandsAlone() const { return overridesSorting_ || IsRoot(); }
  const Canvas& RootCanvas() const;
  float ScaleFactor() const;  // pixels to a unit

  // All that are on, in the order of drawing.
  static std::vector<Canvas*> InOrder();
  // Root canvases lie before the camera and fill VisibleArea.
  static void FitAll();

protected:
  void Enabled() override;
  void Disabled() override;

private:
  void Fit();

  int sortingOrder_ = 0;
  SortingLayer layer_ = SortingLayer::Default;
  bool overridesSorting_ = false;
};

}
