#pragma once
#include "pelto/Pelto.h"

namespace Wire {
using namespace Pelto;
}
