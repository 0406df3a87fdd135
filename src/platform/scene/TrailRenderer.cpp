/*
 * Lays a trail in the space of the root canvas, or of the tree's root if there is no canvas, so
 * that it stays put while the node moves.
 */
#include "platform/scene/TrailRenderer.h"

#include "platform/frame/Engine.h"
#include "platform/scene/Canvas.h"
#include "platform/scene/Drawing.h"

namespace Platform {

const Node& TrailRenderer::Ground() const {
  auto* canvas = FindAbove<Canvas>();
  return canvas ? canvas->RootCanvas().Owner() : Engine::Current().Tree.Root();
}

void TrailRenderer::AfterEachFrame() {
  Band.Step(Ground().Place.FromWorld(Place().Position()), Engine::Current().Time.Delta());
  if (Band.IsAlive()) Stage::Redraw();
  // Frames stop with the trail; the next move of the node asks for them again.
  WantFrames(Band.IsAlive());
}

void TrailRenderer::Disabled() {
  Band.Clear();
  WantFrames(true);
}

void TrailRenderer::Draw(Drawing& drawing) { Band.Draw(drawing.Pen, drawing.ToPixels(Ground())); }

}
