#pragma once

namespace Server {

class Registry;

// Registers the calls that open, find and erase an account, the login and the consent.
void RegisterAccount(Registry&);

}
