/*
 * Declares the call that registers the overlays of the widgets.
 */
#pragma once

namespace Mirel::Widgets {

void RegisterScenes();

}
