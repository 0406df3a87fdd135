#pragma once
#include <vector>

#include "platform/draw/Material.h"

namespace Platform {

// The shaders that every program has.
std::vector<Shader> Effects();

}
