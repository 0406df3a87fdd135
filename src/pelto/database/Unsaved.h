#pragma once
#include <functional>

#include "pelto/database/Database.h"

// What can't be written, because the disk is full for instance, stays in memory until there is room. Whoever reads the
// store finds it there. All of this may be called from any thread.
namespace Pelto {

void KeepUnsaved(const std::filesystem::path& store, std::string_view text, std::error_code why);
void KeepWritten(const std::filesystem::path& store, std::string_view text);  // in place of what was unsaved
void ForgetTexts(const std::filesystem::path& store);
std::optional<std::string> UnsavedText(const std::filesystem::path& store);
std::optional<std::string> WrittenText(const std::filesystem::path& store);  // for when the disk is gone
std::optional<std::error_code> WhyUnsaved();  // the last reason; none if everything is written

// Tries again to write what this database has in memory. False if some of it still can't be written.
bool WriteUnsaved(const Database&);

// Called with the reason when something can't be written, and not again before everything was.
void ListenToUnsaved(std::function<void(std::error_code)>);

}
