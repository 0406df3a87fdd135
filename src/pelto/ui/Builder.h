#pragma once
#include <string>

#include "pelto/ui/Words.h"
#include "platform/layout/GridLayout.h"
#include "platform/layout/LinearLayout.h"
#include "platform/object/Node.h"
#include "platform/type/TextStyle.h"

namespace Platform {
class Slider;
class TextField;
}

namespace Pelto {

class DsButton;
class DsImage;
class DsText;
class DsToggle;
class ICell;
class Kinorator;
class PlainTabBar;
class ProgressBar;
class RecyclableScrollRect;
class TextController;
struct CellLayout;
struct KinorationPresetSetup;
struct TabDesign;
template <class T>
struct PerPreset;
template <class T>
class Template;

// What a node wants of the row or column around it.
struct Room {
  float Width = -1, Height = -1;  // its own size where nothing is said
  float Grow = 0;                 // its share of what is left
};

// A row or a column: how it lies in its parent, and how its members lie in it.
struct Stack {
  float Width = -1, Height = -1;
  float Grow = 0;
  float Spacing = 0;
  Margins Padding;
  Align Members = Align::Center;
  bool Stretch = true;  // members are as wide as their column, or as high as their row
};

// How a text lies where it is put.
struct Writing {
  std::string Color;                         // the style's own where nothing is said
  std::optional<HorizontalAlignment> Align;  // as the members of the column around it, where nothing is said
  float Width = -1, Height = -1;
  float Grow = 0;
};

// What stands on a button: an icon, a text and a note beside it.
struct ButtonFace {
  Words Text;
  std::string Icon;
  Words Badge;
  float Width = -1, Height = 71;
  float Grow = 0;
};

// Builds a piece of the tree. It stands at one node; what it makes lies below that, in the order of the calls.
class Builder {
public:
  explicit Builder(Node& here) : Here(here) {}

  Builder Child(std::string name, const Room& = {});  // to be placed by its parent's layout
  // These two lie where they are told, also in a row: grounds, and badges on corners.
  Builder Filling(std::string name, float margin = 0);
  Builder Pinned(std::string name, Anchors, Vec2 size, Vec2 at = {});
  Builder Row(const Stack& = {});
  Builder Column(const Stack& = {});
  Builder Grid(const GridLayout::Options&, const Room& = {});
  Builder Scrolling(const Stack& = {});  // a column that may be longer than its window
  // For any number of equal rows or cells; a RecyclableScrollController fills them.
  RecyclableScrollRect& List(const Template<ICell>&, const CellLayout&, const Room& = {.Grow = 1});
  PlainTabBar& Tabs(const std::vector<TabDesign>&);  // fills this node: the open page, and the bar below it
  Builder Sheet(int order = 0);                      // a whole screen of paper
  Builder Named(std::string name);                   // gives this node a name that people and scripts can use
  Builder Boxed(std::string_view solid, std::string_view fill = {});  // puts a box behind all that is in this node

  // All looks come from the design system, by name.
  Builder Panel(std::string_view solid, const Stack& = {});  // a column in a box
  TextController& Text(std::string_view style, const Words&, const Writing& = {});
  DsText& Letter(std::string_view style, const Words&);  // as large as this node allows: on tiles and keys
  DsImage& Icon(std::string_view name, float size, std::string_view color = {});
  ProgressBar& Progress(std::string_view color, float value, const Room&);
  Builder Pill(std::string_view icon, const Words&);
  Kinorator& Animated(PerPreset<KinorationPresetSetup>);  // what this node does, and when: see Kinorations.h
  void Gap();                                             // takes all the room that is left

  DsButton& Button(std::string_view preset, const ButtonFace&);
  DsButton& Button(std::string_view preset, const Words& text) { return Button(preset, ButtonFace{.Text = text}); }
  DsButton& Round(std::string_view icon);
  DsToggle& Switch();
  Slider& Slide(const Room& = {});
  TextField& Field(const Words& hint, const Room& = {});
  DsButton& Tab(std::string_view icon, const Words& title);  // an icon that fills when it is selected
  // A button whose face is still to be built, and the same as a toggle.
  Builder Pressable(std::string_view preset, const Stack& face = {}, Axis = Axis::Vertical);
  Builder Switchable(std::string_view preset, const Stack& face = {}, Axis = Axis::Vertical);
  template <class Kind = DsButton>
  Kind& Control() const {  // on whose face this is
    return *Here.FindAbove<Kind>();
  }

  template <class T, class... Args>
  T& Add(Args&&... args) {
    return Here.Add<T>(std::forward<Args>(args)...);
  }
  template <class T>
  T& Add(const Template<T>&);

  Node& Here;
};

}
