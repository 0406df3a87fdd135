#pragma once
#include <vector>

#include "platform/draw/Material.h"

namespace Platform {

// The shaders that are there from the start.
std::vector<Shader> Effects();

}
