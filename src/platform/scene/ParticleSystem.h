#pragma once
#include "platform/draw/particles/Emitter.h"
#include "platform/object/Drawable.h"

namespace Platform {

// Particles that fly off from the middle of a node.
class ParticleSystem : public Drawable {
public:
  explicit ParticleSystem(ParticleStyle style = {}, bool playOnStart = false)
      : Particles(std::move(style)), PlayOnStart(playOnStart) {}

  void Play();
  void Stop() { Particles.Stop(); }
  ParticleStyle& Style() { return Particles.Style; }

  void Draw(Drawing&) override;

protected:
  void Started() override;
  void EachFrame() override;

private:
  Emitter Particles;
  bool PlayOnStart;
};

}
