#include "platform/scene/ParticleSystem.h"

#include "platform/frame/Engine.h"
#include "platform/scene/Drawing.h"

namespace Platform {

void ParticleSystem::Play() {
  Particles.Play();
  WantFrames(true);
}

void ParticleSystem::Started() {
  if (PlayOnStart) Play();
}

void ParticleSystem::EachFrame() {
  Particles.Step(Engine::Current().Time.Delta());
  Stage::Redraw();
  WantFrames(Particles.IsAlive());
}

void ParticleSystem::Draw(Drawing& drawing) { Particles.Draw(drawing.Pen, drawing.ToPixels(Owner())); }

}
