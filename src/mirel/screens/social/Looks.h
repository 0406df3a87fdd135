#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Social {

inline constexpr float ScreenMargin = 22, CardGap = 12;

Builder PageColumn(Builder& ui, std::string name);  // fills the node, except for the screen's margins

// An empty icon or text is left out.
Builder SmallButton(Builder& ui, std::string_view preset, std::string_view icon, const Words& text, float height = 46);

// Adds the heading of a section, which can have further members at its end.
Builder AddHeading(Builder& column, const Words&);
void AddThreeFaces(Builder& ui, float size);
Builder AddEmptyNote(Builder& ui, const Words& title, const Words& text);

// Adds a panel that is nearly as large as the screen. It has no layout.
Builder TallPanel(Builder& ui);

}
