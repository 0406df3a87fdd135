#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/IApplication.h"
#include "pelto/service/ServiceResponse.h"

namespace Mirel::Locale {
class TextService;
}

namespace Mirel::Alerts {

// In the same order as the texts of ListTextKey::saving.
enum class SavingText { Title, DiskFull, FolderClosed, ProgressReplaced };

std::string TextOf(const Locale::TextService&, SavingText);

// Returns nothing if the call has failed for another reason than the server's disk.
std::optional<SavingText> DiskFailure(const ServiceResponse<>&);
SavingText TextFor(std::error_code);

void TellThatSavingFailed(IApplication&, SavingText why);
void TellThatSavingFailed(IApplication&, std::error_code why);

// From this call on, the player is told whenever the game can't save something.
void TellWhenSavingFails(IApplication&);

}
