/*
 * Reads the switch from the current configuration at each call and keeps no copy.
 */
#include "mirel/services/puzzle/AbTestsService.h"

#include "mirel/services/config/ConfigService.h"

namespace Mirel::Puzzle {

bool AbTestsService::ShouldShowCompletionPercentageModal() const {
  return GetService<Config::ConfigService>().Config().AbTests.ShowCompletionPercentage;
}

}
