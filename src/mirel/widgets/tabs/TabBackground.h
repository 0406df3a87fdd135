#pragma once
#include <vector>

#include "mirel/widgets/tabs/Tab.h"
#include "pelto/design/DsComponents.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Pelto {
class DsImageSolid;
}

namespace Mirel::Tabs {

struct ColorsBg {
  DsColorComponent PrimaryColor, SecondaryColor;
};

// Coloured squares behind a page.
class BackgroundView : public Component {
public:
  static BackgroundView& Add(Builder& page);

  void Setup(TabSelect);  // chooses the colours; the tab of friends keeps the present ones
  void SetColor(const ColorsBg&, bool useOutline);

private:
  std::vector<Ref<DsImageSolid>> primarySquares_, secondarySquares_;
};

struct BackgroundAnim {
  Ref<Node> Background;
  double InsertTime = 0;  // in seconds from the start of the animation
  Vec2 From, To;          // its local positions when it is shown and when it is hidden
};

class BackgroundVfx : public Component {
public:
  void Show();
  void Hide();

  std::vector<BackgroundAnim> BackgroundAnims;

private:
  void Slide(Vec2 BackgroundAnim::* from, Vec2 BackgroundAnim::* to);

  Motion tween_;
};

}
