/*
 * Runs the migrations and reports success; an exception from a step goes to the caller.
 */
#include "pelto/database/DatabaseMigrationsService.h"

#include "pelto/database/Migrations.h"

namespace Pelto {

ServiceResponse<> DatabaseMigrationsService::Migrate() {
  Documents().Migrate(AllMigrations());
  return {true, PeltoSupportCode::DatabaseMigrationService};
}

}
