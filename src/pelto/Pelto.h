#pragma once

namespace Platform {}

// Makes the platform's types known inside the framework's namespace.
namespace Pelto {
using namespace Platform;
}
