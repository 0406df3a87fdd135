#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/IApplication.h"
#include "pelto/service/ServiceResponse.h"

namespace Mirel::Locale {
class TextService;
}

namespace Mirel::Alerts {

// In the order of the texts of ListTextKey::saving.
enum class SavingText { Title, DiskFull, FolderClosed, AccountDamaged, ProgressReplaced };

std::string TextOf(const Locale::TextService&, SavingText);

// Why the server's disk didn't take what a call should have changed. None if the call failed for another reason.
std::optional<SavingText> DiskFailure(const ServiceResponse<>&);
SavingText TextFor(std::error_code);

// What was to be kept isn't. The player reads why, and what to do about it.
void TellThatSavingFailed(IApplication&, SavingText why);
void TellThatSavingFailed(IApplication&, std::error_code why);

// From now on the player is told when the disk doesn't take what the game has to keep.
void TellWhenSavingFails(IApplication&);

}
