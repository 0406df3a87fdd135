/*
 * Declares the function that adds the feedback table and its call to a registry.
 */
#pragma once

namespace Server {

class Registry;

void RegisterFeedback(Registry&);

}
