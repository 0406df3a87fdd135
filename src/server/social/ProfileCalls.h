/*
 * Declares the function that RegisterSocial calls first, with the same registry.
 */
#pragma once

namespace Server {

class Registry;

void RegisterProfiles(Registry&);

}
