/*
 * Passes one registry to the five social parts in turn, so a caller needs only RegisterSocial to
 * register them all.
 */
#include "server/social/Social.h"

#include "server/social/Feed.h"
#include "server/social/Follows.h"
#include "server/social/Invites.h"
#include "server/social/PiggyBank.h"
#include "server/social/ProfileCalls.h"

namespace Server {

void RegisterSocial(Registry& registry) {
  RegisterProfiles(registry);
  RegisterFollows(registry);
  RegisterInvites(registry);
  RegisterFeed(registry);
  RegisterPiggyBank(registry);
}

}
