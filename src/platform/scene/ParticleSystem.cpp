/*
 * Advances an emitter by the time of each frame and draws it in the space of its node.
 */
#include "platform/scene/ParticleSystem.h"

#include "platform/frame/Engine.h"
#include "platform/scene/Drawing.h"

namespace Platform {

void ParticleSystem::Play() {
  particles_.Play();
  WantFrames(true);
}

void ParticleSystem::Started() {
  if (playOnStart_) Play();
}

void ParticleSystem::EachFrame() {
  particles_.Step(Engine::Current().Time.Delta());
  Stage::Redraw();
  // Ends the frame calls once no particle is alive. Play asks for them again.
  WantFrames(particles_.IsAlive());
}

void ParticleSystem::Draw(Drawing& drawing) { particles_.Draw(drawing.Pen, drawing.ToPixels(Owner())); }

}
