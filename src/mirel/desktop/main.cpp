/*
 * Passes the command line to Run with no development tools, and exits with its code.
 */
#include "mirel/desktop/Run.h"

int main(int count, char** values) { return Mirel::Desktop::Run({values, std::size_t(count)}); }
