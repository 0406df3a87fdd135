#pragma once

namespace Server {

class Registry;

// Making, changing and reading profiles, and buying avatars.
void RegisterProfiles(Registry&);

}
