#pragma once
#include <vector>

#include "platform/draw/Painter.h"
#include "platform/object/Drawable.h"
#include "platform/object/Node.h"

namespace Platform {

class Drawing {
public:
  Drawing(Painter&, const Matrix& view, Vec2 pixels);
  ~Drawing() { Close(0); }  // also closes what an exception left open

  // Draws the world first, together with the canvases that lie under it, then the other canvases.
  static void Everything(Painter&);

  void Tree(const Node&);
  // Draws the node and everything below it without the node's Lens. A Lens calls this.
  void Content(const Node&);

  Painter& Pen;
  const Matrix View;  // maps the world to pixels

  // Fade and Clip apply to the node that is being drawn and to everything below it.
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

  Rect window_;  // the visible area, in pixels
  std::vector<Opened> open_;
};

// The nodes below a board are drawn in the order of their pieces, not in the order of the tree.
class Board : public Component {
protected:
  void Created() override { Owner().SortsPieces = true; }
};

// Draws its node and everything below it. If a node has several lenses, the last one counts.
class Lens : public Drawable {
public:
  virtual void Show(Drawing&) = 0;

protected:
  void Enabled() override { Owner().SeenThrough = this; }
  void Disabled() override;
};

}
