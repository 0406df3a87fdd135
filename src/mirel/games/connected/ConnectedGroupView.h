#pragma once
#include "mirel/games/connected/ConnectedPuzzle.h"
#include "pelto/ui/Builder.h"

// A group's colour and its sign are always shown together.
namespace Mirel::Connected {

struct GroupLook {
  std::string_view Color, Wash, Sign;
};
const GroupLook& LookOf(ConnectedTileColor);  // returns the first look for an unknown colour

void DrawMark(Builder disc, ConnectedTileColor);
void DrawGroupBar(Builder bar, const ConnectedGroup&);

// Shows the themes that the power-up has revealed, until their groups are found.
class ConnectedGroupsContainerController : public Component {
public:
  static ConnectedGroupsContainerController& Add(Builder& body);

  void UpdateGroupNames(const std::vector<ConnectedGroup>&);

private:
  std::map<int, Ref<Node>> names_;  // by the numbers of the groups
  bool animated_ = false;           // false until the first update
};

}
