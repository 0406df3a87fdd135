/*
 * Declares the function that defines the "Tab" scene.
 */
#pragma once

namespace Mirel::Home {

void RegisterScenes();

}
