/*
 * Adds lines to the end of a store's "_damaged" file by writing its earlier content and the new
 * lines together. A failed commit throws before the move is logged.
 */
#include "pelto/database/Damage.h"

#include "platform/files/AtomicFile.h"
#include "platform/log/Log.h"

namespace Pelto {

void SetAside(const std::filesystem::path& store, std::string_view lines) {
  std::filesystem::path beside = store.string() + "_damaged";
  AtomicFile file(beside, Access::OwnerOnly);
  file.Write(ReadWholeFile(beside).value_or(""));
  file.Write(lines);
  if (auto written = file.Commit(); !written) throw StoreError(beside.string(), written.error());
  Log::Error("A part of {} can't be read. It is now in {}.", store.string(), beside.string());
}

}
