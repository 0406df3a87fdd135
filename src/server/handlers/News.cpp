/*
 * Answers the call for news with an empty list.
 */
#include "server/handlers/News.h"

namespace Server {

Wire::NewsMessageListModel GetNews() { return {}; }

}
