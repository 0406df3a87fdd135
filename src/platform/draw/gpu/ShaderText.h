#pragma once

namespace Platform {

// One shader draws everything: boxes, letters and pictures alike. A material's effect is put in before the end.
extern const char* const VertexText;
extern const char* const FragmentText;
extern const char* const FragmentEnd;

}
