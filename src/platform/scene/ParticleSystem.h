/*
 * Ties a particle emitter to a node, so that it is stepped with the frames and drawn with the
 * tree.
 */
#pragma once
#include "platform/draw/particles/Emitter.h"
#include "platform/object/Drawable.h"

namespace Platform {

class ParticleSystem : public Drawable {
public:
  explicit ParticleSystem(ParticleStyle style = {}, bool playOnStart = false)
      : particles_(std::move(style)), playOnStart_(playOnStart) {}

  void Play();
  /* Leaves the frame calls on; EachFrame ends them when IsAlive is false. */
  void Stop() { particles_.Stop(); }
  ParticleStyle& Style() { return particles_.Style; }

  void Draw(Drawing&) override;

protected:
  void Started() override;
  void EachFrame() override;

private:
  Emitter particles_;
  bool playOnStart_;
};

}
