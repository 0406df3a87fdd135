#pragma once
#include <optional>
#include <string>

#include "pelto/Pelto.h"
#include "platform/draw/particles/Emitter.h"
#include "platform/object/Component.h"

namespace Pelto {

// How some parts of a flying item look in one burst. What isn't said stays as the item's template has it.
struct GlintraCustomizeProperties {
  std::string Name;  // of the parts that it is for

  Sprite::Ref Sprite;
  std::optional<Range> Scale;  // each item takes one of its own

  std::optional<MinMaxGradient> StartColor, ColorOverTime, ColorBySpeed;  // of particles

  std::optional<Gradient> TrailGradient;
  std::optional<float> TrailWidthMultiplier;
};

// A part of a flying item that bursts can give a look of their own: so one template flies coins, stars and hearts.
class GlintraCustomizeBase : public Component {
public:
  explicit GlintraCustomizeBase(std::string name) : Name(std::move(name)) {}

  const std::string Name;

  virtual void CustomizeProperties(const GlintraCustomizeProperties&) = 0;
  virtual void SetupOnInstance() {}  // once for each item
};

// Each stands on the node of what it changes.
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
