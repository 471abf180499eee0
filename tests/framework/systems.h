// What the tests of the framework share.
#pragma once

#include <gtest/gtest.h>

#include "../folder.h"
#include "framework/core.h"
#include "stage/device.h"
#include "stage/things.h"

namespace fs = std::filesystem;
using namespace std::chrono_literals;
using stage::Point;

// A game with a folder of its own.
class Systems : public testing::Test {
  protected:
    // Photographs are named by the second, and other tests take theirs at the same time: each has a folder
    // for them.
    Systems() { setenv("TMPDIR", folder.c_str(), 1); }
    ~Systems() override { unsetenv("TMPDIR"); }
    void write(const std::string& file, const std::string& text) {
        ASSERT_EQ(stage::Device::write(folder / file, text), std::nullopt);
    }

    const Folder folder;
    stage::Stage stage{{.assets = folder, .documents = folder.documents, .silent = true, .seed = 1}};
};
