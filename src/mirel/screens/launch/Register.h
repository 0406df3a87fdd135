/*
 * Declares the registration that must run before the launch scene is opened by name.
 */
#pragma once

namespace Mirel::Launch {

void RegisterScenes();

}
