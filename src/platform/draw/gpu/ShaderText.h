#pragma once

namespace Platform {

// One shader draws boxes, letters and pictures. A material's effect is put in before FragmentEnd.
extern const char* const VertexText;
extern const char* const FragmentText;
extern const char* const FragmentEnd;

}
