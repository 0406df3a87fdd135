#pragma once
#include <optional>
#include <string>

#include "pelto/Pelto.h"
#include "platform/draw/particles/Emitter.h"
#include "platform/object/Component.h"

namespace Pelto {

// The look of some parts of a flying item in one burst. Empty values keep what the item's template sets.
struct GlintraCustomizeProperties {
  std::string Name;  // the name of the parts to change

  Sprite::Ref Sprite;
  std::optional<Range> Scale;  // each item gets a random value from this range

  std::optional<MinMaxGradient> StartColor, ColorOverTime, ColorBySpeed;  // the colours of particles

  std::optional<Gradient> TrailGradient;
  std::optional<float> TrailWidthMultiplier;
};

// A part of a flying item whose look a burst can change. So one template can show coins, stars and hearts.
class GlintraCustomizeBase : public Component {
public:
  explicit GlintraCustomizeBase(std::string name) : Name(std::move(name)) {}

  const std::string Name;

  virtual void CustomizeProperties(const GlintraCustomizeProperties&) = 0;
  virtual void SetupOnInstance() {}  // called once for each item
};

class GlintraCustomizeImage : public GlintraCustomizeBase {
public:
  explicit GlintraCustomizeImage(std::string name = "Icon") : GlintraCustomizeBase(std::move(name)) {}

  Range RandomScale{1};

  void CustomizeProperties(const GlintraCustomizeProperties&) override;
  void SetupOnInstance() override;
};

class GlintraCustomizeParticle : public GlintraCustomizeBase {
public:
  explicit GlintraCustomizeParticle(std::string name = "Particle System Trail")
      : GlintraCustomizeBase(std::move(name)) {}

  void CustomizeProperties(const GlintraCustomizeProperties&) override;
};

class GlintraCustomizeTrail : public GlintraCustomizeBase {
public:
  explicit GlintraCustomizeTrail(std::string name = "Trail Renderer") : GlintraCustomizeBase(std::move(name)) {}

  void CustomizeProperties(const GlintraCustomizeProperties&) override;
};

}
