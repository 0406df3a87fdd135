#include "pelto/database/DatabaseMigrationsService.h"

#include "pelto/database/Migrations.h"

namespace Pelto {

ServiceResponse<> DatabaseMigrationsService::Migrate() {
  try {
    Documents().Migrate(AllMigrations());
  } catch (const StoreError&) {
    // This start fails, but not every later one: without a version the stores count as up to date.
    Documents().GetCollection(DatabaseVersion::StoreName).DropDamagedLines();
    throw;
  }
  return {true, PeltoSupportCode::DatabaseMigrationService};
}

}
