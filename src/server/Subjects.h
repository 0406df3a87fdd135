/*
 * Declares the one function that registers all the server's subjects.
 */
#pragma once

namespace Server {

class Registry;

void RegisterSubjects(Registry&);

}
