#pragma once
#include "server/api/Call.h"
#include "server/api/Reply.h"
#include "server/store/Player.h"
#include "wire/Account.h"

namespace Server {

// Whoever hasn't agreed to the present text is to be asked, with an account or before having one.
Wire::ConsentModel GetConsent(const Call&, const Player* player);
Wire::ConsentModel AcceptConsent(const Call&, Player&);

}
