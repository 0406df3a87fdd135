#pragma once
#include "pelto/database/Database.h"

// When a store is read, damaged documents are moved to a file beside it, and the reader gets the others.
namespace Pelto {

// Thrown for a single document while a store is read. The other documents are still read.
struct DamagedDocument : StoreError {
  using StoreError::StoreError;
};

// Moves damaged lines to the file beside their store.
void SetAside(const std::filesystem::path& store, std::string_view lines);

}
