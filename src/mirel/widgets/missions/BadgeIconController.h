#pragma once
#include "mirel/services/missions/Badge.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Images {
class RemotePicture;
}

namespace Mirel::Missions {

// The colour of the design system that goes with a badge: that of its game, for one. It has a "-wash".
std::string ColorOf(const std::optional<Badge>&);

// A badge's picture, from the server. A similar one that ships with the game stands in until it has come.
class BadgeIconController : public Component {
public:
  static BadgeIconController& Add(Builder&, float size);

  void Init(const std::optional<Badge>&);  // without a badge nothing is seen

private:
  Ref<Images::RemotePicture> picture_;
};

// Says that a badge is secret, limited or special. For other badges it is hidden.
class BadgeTagController : public Component {
public:
  static BadgeTagController& Add(Builder&, bool withText = true);

  void SetLayout(const std::optional<Badge>&);

private:
  Ref<DsImage> icon_;
  Ref<TextController> text_;
};

}
