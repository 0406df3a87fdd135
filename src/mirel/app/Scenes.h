#pragma once

namespace Mirel {

// Has every folder announce its screens and dialogs.
void RegisterAllScenes();

}
