// What the stand-ins for a phone's plug-ins answer.
#include <fmt/ranges.h>

#include "drive/Commands.h"
#include "drive/Play.h"
#include "platform/device/StandIn.h"

namespace Drive {

namespace {

void PlanOutcome(Play&, const Operands& words) {
  auto* standIn = StandIn::Named(words[0]);
  if (!standIn) Fail("There is no stand-in \"{}\". There are: {}.", words[0], fmt::join(StandIn::Names(), ", "));
  auto outcome = ParseOutcome(words[1]);
  if (!outcome) Fail("A stand-in can't \"{}\".", words[1]);
  standIn->Planned = *outcome;
}

const RegisterCommands Registered{{"device NAME ok|fail|refuse|late|silent", PlanOutcome}};

}

}
