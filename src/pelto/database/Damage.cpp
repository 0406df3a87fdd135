#include "pelto/database/Damage.h"

#include "platform/files/AtomicFile.h"

namespace Pelto {

static thread_local int Leaving = 0;

LeaveDamage::LeaveDamage() { Leaving++; }
LeaveDamage::~LeaveDamage() { Leaving--; }

IrreplaceableStoreError::IrreplaceableStoreError(std::filesystem::path file)
    : StoreError(fmt::format("{} is damaged and can't be made anew", file.string())), File(std::move(file)) {}

void SetAside(const std::filesystem::path& store, std::string_view lines) {
  if (Leaving) throw IrreplaceableStoreError(store);

  std::filesystem::path beside = store.string() + "_damaged";
  AtomicFile file(beside, Access::OwnerOnly);
  file.Write(ReadWholeFile(beside).value_or(""));
  file.Write(lines);
  if (auto written = file.Commit(); !written) throw StoreError(beside.string(), written.error());
  Log::Error("A part of {} can't be read. It is now in {}.", store.string(), beside.string());
}

}
