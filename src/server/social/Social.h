#pragma once

namespace Server {

class Registry;

// Registers the calls for profiles, avatars, follows, invitations, the feed and the piggy bank.
void RegisterSocial(Registry&);

}
