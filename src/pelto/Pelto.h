#pragma once

namespace Platform {}

// The framework speaks of the platform's types as if they were its own.
namespace Pelto {
using namespace Platform;
}
