#include "server/news/News.h"

#include "server/api/Registry.h"
#include "wire/Content.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Server {

static Wire::NewsMessageListModel GetNews() { return {}; }

void RegisterNews(Registry& registry) { registry.Add(Wire::MirelApiEndpoint.NewsGet, GetNews); }

}
