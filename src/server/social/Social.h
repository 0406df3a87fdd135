/*
 * Declares the single call that registers the social parts together.
 */
#pragma once

namespace Server {

class Registry;

void RegisterSocial(Registry&);

}
