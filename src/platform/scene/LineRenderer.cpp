/*
 * Holds the ends, colours and width of a line, asks for a redraw after each change, and draws
 * nothing if the width is 0 or less.
 */
#include "platform/scene/LineRenderer.h"

#include "platform/object/Stage.h"
#include "platform/scene/Drawing.h"

namespace Platform {

void LineRenderer::SetPoints(Vec2 from, Vec2 to) {
  Start = from;
  End = to;
  Stage::Redraw();
}

void LineRenderer::SetColors(const Color& start, const Color& end) {
  StartPaint = start;
  EndPaint = end;
  Stage::Redraw();
}

void LineRenderer::SetWidth(float width) {
  Thickness = width;
  Stage::Redraw();
}

void LineRenderer::Draw(Drawing& drawing) {
  if (Thickness > 0) drawing.Pen.Line(drawing.View, Start, End, Thickness, StartPaint, EndPaint);
}

}
