#pragma once

namespace Platform {}

namespace Pelto {
using namespace Platform;
}
