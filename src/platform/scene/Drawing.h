#pragma once
#include <vector>

#include "platform/draw/Painter.h"
#include "platform/object/Drawable.h"
#include "platform/object/Node.h"

namespace Platform {

// One picture in the making: walks the tree and lets everything in it draw itself.
class Drawing {
public:
  Drawing(Painter&, const Matrix& view, Vec2 pixels);
  ~Drawing() { Close(0); }  // also what an error left open

  // All that the main camera sees: first the world, with the canvases that lie under it, then the others.
  static void Everything(Painter&);

  void Tree(const Node&);
  // For lenses: the node's own looks and all below it, plainly.
  void Content(const Node&);

  Painter& Pen;
  const Matrix View;  // from the world to pixels

  // Both hold until the node and all below it are drawn.
  void Fade(float alpha);
  void Clip(const Matrix&, const Rect&, PerCorner<float> radius);

  Matrix ToPixels(const Node& node) const { return View * node.Place.ToWorld(); }
  bool Sees(const Matrix& toPixels, const Rect& area) const { return Around(toPixels * area).Overlaps(window_); }

private:
  struct Opened {
    Painter::Scope Scope;
    Rect WindowBefore;
  };
  void Pieces(const Node& board);
  void Close(size_t before);

  Rect window_;  // in pixels; nothing outside of it shows
  std::vector<Opened> open_;
};

// What lies below it is drawn by the order of each piece, not by that of the tree.
class Board : public Component {
protected:
  void Created() override { Owner().SortsPieces = true; }
};

// Draws its node and all below it, in place of their usual drawing. If a node has several, the last one counts.
class Lens : public Drawable {
public:
  virtual void Show(Drawing&) = 0;

protected:
  void Enabled() override { Owner().SeenThrough = this; }
  void Disabled() override;
};

}
