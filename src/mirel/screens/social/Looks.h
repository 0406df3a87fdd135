#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"

// What the templates of the social pages share.
namespace Mirel::Social {

inline constexpr float ScreenMargin = 22, CardGap = 12;

Builder PageColumn(Builder& ui, std::string name);  // fills the node, between the screen's margins

// The face of a button that fits into a row of a list. An empty icon or text is left out.
Builder SmallButton(Builder& ui, std::string_view preset, std::string_view icon, const Words& text, float height = 46);

Builder AddHeading(Builder& column, const Words&);  // of a section; more can be added at its end
void AddThreeFaces(Builder& ui, float size);
Builder AddEmptyNote(Builder& ui, const Words& title, const Words& text);  // in the place of a list that is empty

// A dialog that is nearly as large as the screen, for what scrolls. It has no layout.
Builder TallPanel(Builder& ui);

}
