#pragma once
#include "mirel/services/missions/Badge.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Images {
class RemotePicture;
}

namespace Mirel::Missions {

// Returns a colour of the design system, which also has a "-wash".
std::string ColorOf(const std::optional<Badge>&);

class BadgeIconController : public Component {
public:
  static BadgeIconController& Add(Builder&, float size);

  void Init(const std::optional<Badge>&);  // shows nothing if there is no badge

private:
  Ref<Images::RemotePicture> picture_;
};

class BadgeTagController : public Component {
public:
  static BadgeTagController& Add(Builder&, bool withText = true);

  void SetLayout(const std::optional<Badge>&);

private:
  Ref<DsImage> icon_;
  Ref<TextController> text_;
};

}
