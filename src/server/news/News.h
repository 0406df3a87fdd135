/*
 * Declares the function that adds the news call to the registry.
 */
#pragma once

namespace Server {

class Registry;

void RegisterNews(Registry&);

}
