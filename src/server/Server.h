#pragma once
#include "wire/Wire.h"

namespace Server {
using namespace Pelto;
}
