#pragma once

namespace Server {

class Registry;

// The lists of languages and countries.
void RegisterLocale(Registry&);

}
