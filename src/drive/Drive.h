#pragma once
#include "mirel/services/Mirel.h"

namespace Drive {
using namespace Mirel;
}
