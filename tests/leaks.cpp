// What the debug build's leak checker passes over: libraries keep memory for their own next use.
extern "C" const char* __lsan_default_suppressions();
extern "C" const char* __lsan_default_suppressions() { return "leak:libfontconfig"; }
