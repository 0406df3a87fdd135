#pragma once
#include <string>

// A test fails if an exception is logged while it runs, whoever listens to the log. This announces, for the running
// test, the exceptions whose logged line contains the text.
void AllowException(std::string text);
