/*
 * Checks how a handle is shortened for display and when a player counts as having a profile.
 */
#include "mirel/services/social/ProfileService.h"

#include "mirel/services/missions/MissionsService.h"
#include "tests/mirel/SignedIn.h"

namespace Mirel::Social {

TEST(Handles, AreCutBetweenCharacters) {
  struct {
    const char* name;
    int limit;
    const char* shown;
  } cases[] = {
      {"abcdefgh", 0, "@abcdefgh"}, {"abcde", 5, "@abcde"}, {"abcdefgh", 5, "@abcde..."}, {"ab𝒜cd", 3, "@ab..."}};
  // Limit 0 means no limit, and a name of exactly the limit stays whole. 𝒜 takes up more than one
  // unit, so a cut at 3 would fall inside it and it is left out entirely.
  for (auto [name, limit, shown] : cases) EXPECT_EQ(GetArrobaUsername({.Username = name}, limit), shown);
}

struct OwnProfile : SignedIn {
  OwnProfile() { World.Add<Missions::MissionsService>(); }

  ProfileService& Profiles = World.Add<ProfileService>();
};

TEST_F(OwnProfile, ExistsOnlyOnceANameIsAccepted) {
  // The call succeeds even for a refused name, so only HasCreatedProfile tells whether there is a
  // profile now.
  EXPECT_TRUE(World.Wait(Profiles.CreateProfile("x", Guid())).Ok());
  EXPECT_FALSE(Profiles.HasCreatedProfile());
  EXPECT_TRUE(World.Wait(Profiles.CreateProfile("Anna", Guid())).Ok());
  EXPECT_EQ(Profiles.MyProfile().value().Username, "Anna");
}

}
