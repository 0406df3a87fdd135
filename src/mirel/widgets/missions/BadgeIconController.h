#pragma once
#include "mirel/services/missions/Badge.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Images {
class RemotePicture;
}

namespace Mirel::Missions {

// Returns the colour of a badge in the design system, such as that of its game. The colour also has a "-wash".
std::string ColorOf(const std::optional<Badge>&);

// The picture of a badge, which comes from the server. Until it is loaded, a similar picture is shown.
class BadgeIconController : public Component {
public:
  static BadgeIconController& Add(Builder&, float size);

  void Init(const std::optional<Badge>&);  // shows nothing if there is no badge

private:
  Ref<Images::RemotePicture> picture_;
};

// A label that says that a badge is secret, limited or special. It is hidden for all other badges.
class BadgeTagController : public Component {
public:
  static BadgeTagController& Add(Builder&, bool withText = true);

  void SetLayout(const std::optional<Badge>&);

private:
  Ref<DsImage> icon_;
  Ref<TextController> text_;
};

}
