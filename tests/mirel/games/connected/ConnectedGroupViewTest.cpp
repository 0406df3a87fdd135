/*
 * Reveals connected groups in jumbled order and checks that their themes become active in
 * ascending number, with none for a group already found.
 */
#include "mirel/games/connected/ConnectedGroupView.h"

#include "tests/mirel/widgets/WidgetStage.h"

namespace Mirel::Connected {

using ConnectedGroupView = WidgetStage;

TEST_F(ConnectedGroupView, RevealedThemesStandInTheOrderOfTheirGroups) {
  auto& themes = ConnectedGroupsContainerController::Add(Page);
  auto show = [&](std::initializer_list<int> revealed, int found) {
    std::vector<ConnectedGroup> groups;
    // Themes carry over between calls: Theme-3 stands after the first two and has to go once 3
    // counts as found.
    for (int number : revealed) groups.push_back({.Number = number, .Found = number == found, .Revealed = true});
    themes.UpdateGroupNames(groups);
    Wait(0.5f);
    std::string names;
    for (auto& name : themes.Owner().Children())
      if (name->IsActive()) names += name->Name + " ";
    return names;
  };
  EXPECT_EQ(show({3}, 0), "Theme-3 ");
  EXPECT_EQ(show({4, 1, 3}, 0), "Theme-1 Theme-3 Theme-4 ");
  EXPECT_EQ(show({4, 1, 3, 2}, 3), "Theme-1 Theme-2 Theme-4 ");
}

}
