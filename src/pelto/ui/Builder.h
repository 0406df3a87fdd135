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

// The size that a node requests from its row or column.
struct Room {
  float Width = -1, Height = -1;  // -1 means the size of the node's content
  float Grow = 0;                 // the node's share of the free space
};

struct Stack {
  float Width = -1, Height = -1;
  float Grow = 0;
  float Spacing = 0;
  Margins Padding;
  Align Members = Align::Center;
  bool Stretch = true;  // members are as wide as their column, or as high as their row
};

struct Writing {
  std::string Color;                         // if empty, the style's colour is used
  std::optional<HorizontalAlignment> Align;  // by default the text is aligned like the members of its column
  float Width = -1, Height = -1;
  float Grow = 0;
};

struct ButtonFace {
  Words Text;
  std::string Icon;
  Words Badge;
  float Width = -1, Height = 71;
  float Grow = 0;
};

// Builds a piece of the tree. Each call adds children to the node `Here`, in the order of the calls.
class Builder {
public:
  explicit Builder(Node& here) : Here(here) {}

  Builder Child(std::string name, const Room& = {});  // the parent's layout places the child
  // These two ignore the parent's layout. They are for backgrounds, and for badges on corners.
  Builder Filling(std::string name, float margin = 0);
  Builder Pinned(std::string name, Anchors, Vec2 size, Vec2 at = {});
  Builder Row(const Stack& = {});
  Builder Column(const Stack& = {});
  Builder Grid(const GridLayout::Options&, const Room& = {});
  Builder Scrolling(const Stack& = {});     // a column that may be longer than its window
  Builder ScrollingRow(const Stack& = {});  // scrolls sideways; without a Height it is as high as its members
  // Shows any number of equal rows or cells. A RecyclableScrollController fills them.
  RecyclableScrollRect& List(const Template<ICell>&, const CellLayout&, const Room& = {.Grow = 1});
  PlainTabBar& Tabs(const std::vector<TabDesign>&);  // fills this node with the open page and the bar below it
  Builder Sheet(int order = 0);                      // a canvas with a paper background
  Builder Named(std::string name);                   // renames this node; driver scripts find it by that name
  Builder Boxed(std::string_view solid, std::string_view fill = {});  // gives this node a background box

  // All looks are named after presets of the design system.
  Builder Panel(std::string_view solid, const Stack& = {});  // a column in a box
  TextController& Text(std::string_view style, const Words&, const Writing& = {});
  // For names and other texts that players wrote. Tags in them are shown as text.
  TextController& PlayerText(std::string_view style, std::string text = {}, const Writing& = {});
  DsText& Letter(std::string_view style, const Words&);  // as large as this node allows, for tiles and keys
  DsImage& Icon(std::string_view name, float size, std::string_view color = {});
  ProgressBar& Progress(std::string_view color, float value, const Room&);
  Builder Pill(std::string_view icon, const Words&);
  Kinorator& Animated(PerPreset<KinorationPresetSetup>);  // adds animations to this node; see Kinorations.h
  void Gap();                                             // takes all the free space

  DsButton& Button(std::string_view preset, const ButtonFace&);
  DsButton& Button(std::string_view preset, const Words& text) { return Button(preset, ButtonFace{.Text = text}); }
  DsButton& Round(std::string_view icon);
  DsToggle& Switch();
  Slider& Slide(const Room& = {});
  TextField& Field(const Words& hint, const Room& = {});
  DsButton& Tab(std::string_view icon, const Words& title);  // an icon that is filled when the tab is selected
  // Adds a button or a toggle with an empty face. The returned builder adds to the face.
  Builder Pressable(std::string_view preset, const Stack& face = {}, Axis = Axis::Vertical);
  Builder Switchable(std::string_view preset, const Stack& face = {}, Axis = Axis::Vertical);
  template <class Kind = DsButton>
  Kind& Control() const {  // the control that this face belongs to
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
