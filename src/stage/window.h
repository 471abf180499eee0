// The window that shows a stage, and the loop that runs it in real time.
#pragma once

#include <functional>
#include <memory>
#include <string>

#include "stage/stage.h"

namespace stage {

class Window {
  public:
    Window(Stage& stage, const std::string& title, bool fullScreen);
    ~Window();
    void run();  // until quit() or the player closes it
    void quit();
    void setFullScreen(bool full);
    bool isFullScreen() const;
    void comeForwardWhen(std::function<bool()> called) { isCalled = std::move(called); }

  private:
    struct Screen;
    std::unique_ptr<Screen> screen;
    std::function<bool()> isCalled = [] { return false; };
};

}  // namespace stage
