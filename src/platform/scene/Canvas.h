#pragma once
#include "platform/geometry/Geometry.h"
#include "platform/object/Component.h"

namespace Platform {

// A canvas is drawn over all canvases of lower layers, whatever its order.
enum class SortingLayer { Default, TutorialOverlay, Debug };

// A layer of the interface in front of the camera, or a part of one that is drawn above its surroundings.
class Canvas : public Component {
public:
  // The size for which screens are designed. In a window with other proportions they have more room, never less.
  static inline Vec2 Reference{600, 1080};
  static constexpr float WidestShape = 3.0f / 4;  // the largest width, in parts of the height

  // The part of the window that shows the game, in pixels: all of it, or a centred column if it is too wide.
  static Rect VisibleArea();

  Canvas() = default;
  explicit Canvas(int order, SortingLayer layer = SortingLayer::Default) : sortingOrder_(order), layer_(layer) {}

  void SetOrder(int order, SortingLayer layer = SortingLayer::Default);
  // Gives a canvas inside another one its own order. Otherwise it is drawn in its parent's order.
  void OverrideSorting(bool);

  bool OverridesSorting() const { return overridesSorting_; }
  int SortingOrder() const { return sortingOrder_; }
  SortingLayer Layer() const { return layer_; }

  bool IsRoot() const;
  bool StandsAlone() const { return overridesSorting_ || IsRoot(); }
  const Canvas& RootCanvas() const;
  float ScaleFactor() const;  // pixels for each unit

  static std::vector<Canvas*> InOrder();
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
