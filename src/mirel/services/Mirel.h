#pragma once
#include "wire/Wire.h"

namespace Mirel {
using namespace Pelto;
}
