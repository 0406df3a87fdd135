// Previews of the developer's menus. The panels behind them need a running game. `drive --dev` shows them.
#include "drive/previews/Previews.h"
#include "mirel/debug/DebugPanel.h"
#include "mirel/debug/Panels.h"

namespace Drive {

namespace {

const RegisterPreviews Registered{
    {"debug-menu", [](Builder& page) { AddDialog(page, Debug::DebugTools()); }},
    {"debug-dialogs", [](Builder& page) { AddDialog(page, Debug::DebugModal()); }},
};

}

}
