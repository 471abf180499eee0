/*
 * Checks the helpers for numbers, shapes, chance, files and texts by comparing results with values
 * worked out by hand. The cases lean on edges: borders that touch, halves, empty input and missing
 * files. Most need no stage, but the file helpers work in the fixture's folders, and there the
 * order counts, as the table is written, read and then deleted.
 */
#include <nlohmann/json.hpp>
#include <regex>

#include "systems.h"

using pendrel::Cell;
using pendrel::Maths;

// --- Maths

TEST(Maths, AnglesRunClockwiseFromTheTop) {
    for (const auto& [to, angle] :
         {std::pair{Point{0, -1}, 0}, {{1, 0}, 90}, {{0, 1}, 180}, {{-1, 0}, 270}}) {
        EXPECT_DOUBLE_EQ(Maths::angleBetweenVectors({0, 0}, to), angle);
        EXPECT_NEAR(length(Maths::vectorFromAngle(angle) - to), 0, 1e-9);
    }
    // The result lies above -180 and reaches 180 itself, so -180 becomes 180 and 181 becomes -179.
    for (const auto& [angle, normal] : {std::pair{-180, 180}, {540, 180}, {-190, 170}, {181, -179}, {720, 0}})
        EXPECT_EQ(Maths::normaliseAngle(angle), normal) << angle;
    // The direction to the point is 90, but from 10 it may turn by no more than 30, which gives
    // 40.
    EXPECT_EQ(Maths::limitedAngleBetweenVectors({0, 0}, {1, 0}, 10, 30), 40);
    EXPECT_EQ(Maths::limitRotation(90, 10, 30), 60);
    EXPECT_EQ(Maths::limitRotation(-90, 10, 30), -60);
    EXPECT_EQ(Maths::limitRotation(20, 10, 30), 10);
}

TEST(Maths, Numbers) {
    EXPECT_DOUBLE_EQ(Maths::round(1.25, 1), 1.3);
    // Halves go up, not away from zero: std::round would give -3 here.
    EXPECT_EQ(Maths::round(-2.5), -2);
    EXPECT_EQ(Maths::clamp(5, 3, 1), 3);
    EXPECT_EQ(Maths::calculatePercentage(3, 0), 0);
    EXPECT_EQ(Maths::normaliseAcrossRanges(5, 0, 10, 100, 200), 150);
    EXPECT_EQ(Maths::indexToRowColumn(5, 5), (Cell{1, 5}));
    // Index, row and column count from 1, so with five columns 5 is still in row 1 and 6 opens row
    // 2. A plain division and remainder would put 5 in the next row.
    EXPECT_EQ(Maths::indexToRowColumn(6, 5), (Cell{2, 1}));
    for (int index = 1; index < 20; ++index)
        EXPECT_EQ(Maths::rowColumnToIndex(Maths::indexToRowColumn(index, 5), 5), index);
    // A Cell is row, then column: y 20 is still in row 1, as a border belongs to the cell before
    // it, and x 41 is just inside column 3.
    EXPECT_EQ(Maths::worldToGridPosition({41, 20}, 20), (Cell{1, 3}));
}

TEST(Maths, Shapes) {
    // Shapes that merely touch do not intersect, here at a distance of 5 = 2 + 3, whereas a point
    // on the border counts as inside.
    EXPECT_FALSE(Maths::circlesIntersect({0, 0}, 2, {5, 0}, 3));
    EXPECT_TRUE(Maths::circlesIntersect({0, 0}, 2, {4.9, 0}, 3));
    EXPECT_FALSE(Maths::rectanglesIntersect({0, 0, 2, 2}, {2, 0, 2, 2}));
    EXPECT_TRUE(Maths::pointInCircle({3, 4}, 5, {0, 0}));
    EXPECT_TRUE(Maths::pointInRectangle({0, 2, 0, 2}, {2, 0}));

    // The notch at {2, 2} makes this polygon concave, so {2, 3} is outside though its corners
    // surround it. The area is the square of 16 less a triangle of 4 * 2 / 2 = 4.
    const Maths::Polygon arrow{{0, 0}, {4, 0}, {4, 4}, {2, 2}, {0, 4}};
    EXPECT_TRUE(Maths::pointInPolygon(arrow, {1, 2}));
    EXPECT_FALSE(Maths::pointInPolygon(arrow, {2, 3}));
    EXPECT_EQ(Maths::areaOfPolygon(arrow), 12);
    EXPECT_NEAR(length(Maths::centreOfPolygon(arrow) - Point{2, 14. / 9}), 0, 1e-9);

    const Point centre{10, 10};
    EXPECT_EQ(Maths::constrainPositionWithinRadius({12, 10}, centre, 5), (Point{12, 10}));
    EXPECT_EQ(Maths::constrainPositionWithinRadius({30, 10}, centre, 5), (Point{15, 10}));
}

// --- Random

TEST(Random, RepeatsAfterTheSameSeed) {
    std::mt19937 ofTheStage;
    pendrel::Random a(ofTheStage), b(ofTheStage);
    const auto draws = [](pendrel::Random& random) {
        std::vector<int> all;
        for (int i = 0; i < 1000; ++i) all.push_back(random.inRange(5));
        return all;
    };
    const auto first = draws(a);
    EXPECT_EQ(draws(b), first);
    a.seed(7);
    EXPECT_NE(draws(a), first);
    // Both ends of the range count, so six numbers share 1000 draws, about 167 apiece. The
    // generator starts from its default seed, so the counts do not vary from run to run.
    for (int number = 0; number <= 5; ++number) EXPECT_GT(std::ranges::count(first, number), 100) << number;
    EXPECT_EQ(std::ranges::count_if(first, [](int n) { return n < 0 || n > 5; }), 0);
}

TEST(Random, TextsAreOfTheLettersAskedFor) {
    std::mt19937 ofTheStage;
    pendrel::Random random(ofTheStage);
    EXPECT_EQ(random.string(10).size(), 10u);
    EXPECT_EQ(random.string(0), "");
    EXPECT_EQ(random.string(5, {}), "");
    for (int i = 0; i < 100; ++i) {
        const std::string text =
            random.string(40, {.includeNumbers = true, .includeUppercase = true, .beginWithALetter = true});
        // The leading letter comes on top of the 40 asked for.
        EXPECT_EQ(text.size(), 41u);
        EXPECT_TRUE(std::isupper(text[0])) << text;
        EXPECT_TRUE(std::ranges::all_of(text, [](char c) { return std::isupper(c) || std::isdigit(c); }))
            << text;
    }
    // There are only ten different digits, so the text ends up shorter than the 200 asked for.
    std::string digits = random.string(200, {.includeNumbers = true, .excludeDuplicates = true});
    std::ranges::sort(digits);
    EXPECT_EQ(digits, "0123456789");
    const std::vector<int> none;
    EXPECT_EQ(random.fromList(none), none.end());
}

// --- Utilities

TEST_F(Systems, FilesComeBackAsTheyWereWritten) {
    const pendrel::Utils utils(stage);
    EXPECT_TRUE(utils.encodeFile({{"a", {1, 2}}}, "table"));
    EXPECT_EQ(utils.decodeFile("table", utils.documents), nlohmann::json({{"a", {1, 2}}}));
    EXPECT_TRUE(utils.decodeFile("missing").is_null());
    const std::string deep = std::string(80'000, '[') + std::string(80'000, ']');
    EXPECT_TRUE(utils.jsonDecode(deep).is_null()) << "it could exhaust the call stack";
    write("empty", "");
    EXPECT_EQ(utils.readInFile("empty"), "");
    EXPECT_EQ(utils.readInFile("missing"), std::nullopt);
    EXPECT_FALSE(utils.fileExists("documents", folder)) << "a folder";
    EXPECT_TRUE(utils.fileExists("table"));
    EXPECT_TRUE(utils.deleteFile("table"));
    EXPECT_FALSE(utils.deleteFile("table"));
}

TEST(Utils, Texts) {
    using pendrel::Utils;
    using Pieces = std::vector<std::string>;
    EXPECT_EQ(Utils::splitString("a::b"), (Pieces{"a", "b"}));
    EXPECT_EQ(Utils::splitString(""), Pieces{});
    EXPECT_EQ(Utils::splitString("a, b", ", "), (Pieces{"a", "b"}));
    EXPECT_EQ(Utils::countWords(" one  two\n"), 2);
    // The sign is not counted as a digit, or "-999" would gain a comma, and the digits after the
    // point are left ungrouped.
    for (const auto& [number, text] :
         {std::pair{"999", "999"}, {"1234567", "1,234,567"}, {"-1234.5678", "-1,234.5678"}, {"-999", "-999"}})
        EXPECT_EQ(Utils::seperateThousands(number), text);
    EXPECT_EQ(Utils::framesToTime(3661 * 60 + 30).asText(), "01:01:01:30");
    EXPECT_EQ(Utils::windowsToUnixTime(116'444'736'000'000'000), 0);
    EXPECT_EQ(Utils::hexToRGB("#FF8000"), (stage::Colour{1, 128. / 255, 0}));
    EXPECT_EQ(Utils::hexToRGB("FFFFFF"), stage::white);
    EXPECT_EQ(Utils::getExtensionFromFilename("song.mp3") + Utils::getFileFromFilename("song.mp3"),
              "mp3song");
    EXPECT_EQ(Utils::getFilenameFromPath("music/a.mp3") + Utils::removeFilenameFromPath("music/a.mp3"),
              "a.mp3music");
    EXPECT_EQ(Utils::removeDuplicates(Pieces{"b", "a", "b"}), (Pieces{"b", "a"}));
    // Here the sizes are compared, not the texts: "cc" goes because "bb" came first with the same
    // size.
    EXPECT_EQ(Utils::removeDuplicates(Pieces{"bb", "a", "cc"}, &std::string::size), (Pieces{"bb", "a"}));
    EXPECT_TRUE(
        std::regex_match(Utils::generateUUID(),
                         std::regex("[0-9A-F]{8}-[0-9A-F]{4}-4[0-9A-F]{3}-[89AB][0-9A-F]{3}-[0-9A-F]{12}")));
}
