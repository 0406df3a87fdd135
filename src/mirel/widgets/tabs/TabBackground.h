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

// Loose squares behind a tab's page, in the page's colours.
class BackgroundView : public Component {
public:
  static BackgroundView& Add(Builder& page);

  void Setup(TabSelect);  // the tab of friends leaves them as they are
  void SetColor(const ColorsBg&, bool useOutline);

private:
  std::vector<Ref<DsImageSolid>> primarySquares_, secondarySquares_;
};

struct BackgroundAnim {
  Ref<Node> Background;
  double InsertTime = 0;  // seconds from the start
  Vec2 From, To;          // its local place when it is shown, and when it is hidden
};

// Slides the squares in and out, one after another.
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
