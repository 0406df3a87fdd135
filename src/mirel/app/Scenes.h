#pragma once

namespace Mirel {

// Registers the screens and dialogs of all folders.
void RegisterAllScenes();

}
