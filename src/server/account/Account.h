#pragma once

namespace Server {

class Registry;

// Opening, finding and erasing an account; the login; consent.
void RegisterAccount(Registry&);

}
