set(CMAKE_CXX_STANDARD 23)
set(CMAKE_CXX_STANDARD_REQUIRED ON)
set(CMAKE_CXX_EXTENSIONS OFF)
set(CMAKE_CXX_SCAN_FOR_MODULES OFF)
set(CMAKE_EXPORT_COMPILE_COMMANDS ON)
set(CMAKE_RUNTIME_OUTPUT_DIRECTORY ${CMAKE_BINARY_DIR}/bin)

add_compile_options(-Wall -Wextra -Wshadow -Wnon-virtual-dtor -Werror -fcolor-diagnostics)
# Options are structs of which a caller names only what it changes.
add_compile_options(-Wno-missing-designated-field-initializers -Wno-missing-field-initializers)
# libstdc++ 12 sorts with a function that it calls deprecated itself.
add_compile_options(-Wno-deprecated-declarations)
add_link_options(-fuse-ld=lld)

# All checkouts of one user share the compiler cache: paths are taken as seen from the build folder. Where a path has a
# blank ccache misses some, and other checkouts would be told of files that they don't have.
if(NOT CMAKE_SOURCE_DIR MATCHES " ")
  set(base_folder ${CMAKE_SOURCE_DIR})
endif()
set(CMAKE_CXX_COMPILER_LAUNCHER env CCACHE_BASEDIR=${base_folder} CCACHE_NOHASHDIR=1 CCACHE_PCH_EXTSUM=1
    CCACHE_DEPEND=1 CCACHE_SLOPPINESS=pch_defines,time_macros,include_file_mtime,include_file_ctime ccache)
# Precompiled headers and ccache agree only when time stamps stay out of the header.
add_compile_options("SHELL:-Xclang -fno-pch-timestamp")

if(CMAKE_BUILD_TYPE STREQUAL "Debug")
  add_compile_options(-O1 -gline-tables-only -fno-omit-frame-pointer
                      -fsanitize=address,undefined -fno-sanitize-recover=undefined)
  add_link_options(-fsanitize=address,undefined)
endif()
