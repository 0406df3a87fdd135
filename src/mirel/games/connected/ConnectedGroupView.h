#pragma once
#include "mirel/games/connected/ConnectedPuzzle.h"
#include "pelto/ui/Builder.h"

// How a group is shown. It has a colour and a sign, and the sign goes wherever the colour goes.
namespace Mirel::Connected {

struct GroupLook {
  std::string_view Color, Wash, Sign;
};
const GroupLook& LookOf(ConnectedTileColor);  // an unknown colour looks like the first

void DrawMark(Builder disc, ConnectedTileColor);        // makes that node a disc with the sign on it
void DrawGroupBar(Builder bar, const ConnectedGroup&);  // makes that node a bar with the theme and the four words

// The themes that the power-up has revealed, as long as their groups aren't found.
class ConnectedGroupsContainerController : public Component {
public:
  static ConnectedGroupsContainerController& Add(Builder& body);

  void UpdateGroupNames(const std::vector<ConnectedGroup>&);

private:
  std::map<int, Ref<Node>> names_;  // by the group's number
  bool animated_ = false;           // not the first time
};

}
