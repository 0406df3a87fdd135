// Memory that the window library and the graphics driver keep until the process ends is not ours to free.
extern "C" const char* __lsan_default_suppressions();
extern "C" const char* __lsan_default_suppressions() {
  return "leak:libSDL2\n"
         "leak:_dri.so\n"
         "leak:libGLX\n"
         "leak:libEGL\n";
}
extern "C" const char* __lsan_default_options();
extern "C" const char* __lsan_default_options() { return "print_suppressions=0"; }
