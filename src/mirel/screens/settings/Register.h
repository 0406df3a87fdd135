/*
 * Declares the call that makes the settings scene known by name.
 */
#pragma once

namespace Mirel::Settings {

void RegisterScenes();

}
