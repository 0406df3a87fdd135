/*
 * Applies a burst's look to the image, particles or trail of a flying item. CustomizeProperties
 * overwrites only values that are present. For images, it must run before SetupOnInstance, which
 * draws the random scale from the range set there.
 */
#include "pelto/effects/GlintraCustomize.h"

#include "pelto/design/DsImage.h"
#include "pelto/effects/Spread.h"
#include "platform/scene/ParticleSystem.h"
#include "platform/scene/TrailRenderer.h"

namespace Pelto {

void GlintraCustomizeImage::CustomizeProperties(const GlintraCustomizeProperties& look) {
  // An image must be found if the look has a sprite, since the result is used unchecked.
  if (look.Sprite) Find<DsImage>()->SetSprite(look.Sprite);
  if (look.Scale) RandomScale = *look.Scale;
}

// The scale is drawn here, once per item, so items with the same range can differ in size.
void GlintraCustomizeImage::SetupOnInstance() { Place().SetScale(Between(RandomScale.Min, RandomScale.Max)); }

// Colours over time and by speed are replaced only if the particles already have them.
void GlintraCustomizeParticle::CustomizeProperties(const GlintraCustomizeProperties& look) {
  auto& style = Find<ParticleSystem>()->Style();
  if (look.StartColor) style.StartColor = *look.StartColor;
  if (look.ColorOverTime && style.ColorOverLifetime) style.ColorOverLifetime = look.ColorOverTime;
  if (look.ColorBySpeed && style.ColorBySpeed) style.ColorBySpeed = look.ColorBySpeed;
}

void GlintraCustomizeTrail::CustomizeProperties(const GlintraCustomizeProperties& look) {
  // Held by reference, so that the changes reach the renderer's own band and not a copy.
  auto& band = Find<TrailRenderer>()->Band;
  if (look.TrailGradient) band.Paint = *look.TrailGradient;
  if (look.TrailWidthMultiplier) band.WidthMultiplier = *look.TrailWidthMultiplier;
}

}
