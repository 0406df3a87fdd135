# CMake would also name the header's source by its absolute path, which the compiler cache takes for a difference.
set(CMAKE_CXX_COMPILE_OPTIONS_USE_PCH -Xclang -include-pch -Xclang <PCH_FILE>)

# precompiled(NAME HEADERS...): headers that other targets take with REUSE_FROM.
#
# A precompiled header contains the paths of its checkout. The compiler cache therefore looks at a digest of what went
# into it (the .sum file), and several checkouts find each other's objects.
function(precompiled name)
  add_library(${name} STATIC ${CMAKE_SOURCE_DIR}/cmake/common.cpp)
  target_link_libraries(${name} PUBLIC packages)
  target_precompile_headers(${name} PRIVATE ${ARGN})
  set_target_properties(${name} PROPERTIES CXX_COMPILER_LAUNCHER "")

  set(list ${CMAKE_SOURCE_DIR}/cmake/precompiled/common.h)
  set_property(DIRECTORY APPEND PROPERTY CMAKE_CONFIGURE_DEPENDS ${list})
  file(SHA256 ${list} digest)
  set(versions ${CMAKE_CXX_COMPILER_VERSION} ${Boost_VERSION} ${fmt_VERSION} ${nlohmann_json_VERSION} ${GTest_VERSION})
  file(CONFIGURE OUTPUT CMakeFiles/${name}.dir/cmake_pch.hxx.pch.sum CONTENT "${digest} ${ARGN} ${versions}")
endfunction()
