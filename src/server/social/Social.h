#pragma once

namespace Server {

class Registry;

// Profiles and avatars, follows, invitations, the feed and the piggy bank.
void RegisterSocial(Registry&);

}
