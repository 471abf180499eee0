/*
 * Lets the player swap twelve plugs between sockets, six above and six below, and draws the wires
 * that hang from them. Two states run side by side: leads says which plug each lead has, and
 * middles says where each lead is drawn. A drag changes middles alone; release() finds the nearest
 * plug, swaps in leads, saves both leads and sets their middles again. show() then derives wires,
 * joints, shadows and leads from middles. The view from afar uses the same curves, built from the
 * saved leads.
 */
#include "puzzles/projector_wires.h"

#include "stage/hand.h"

namespace game {

using Leads = ProjectorLeads;

// --- The leads

namespace {
struct Lead {
    Leads::Colour colour;
    int number;  // among those of its colour
    bool above;
};
// Leads count from 1, so the first entry is a blank. The lower yellow one must stay last, because
// wireOf() takes Leads::count for it.
constexpr Lead all[Leads::count + 1] = {{},
                                        {Leads::red, 1, true},
                                        {Leads::red, 2, true},
                                        {Leads::red, 3, true},
                                        {Leads::red, 4, false},
                                        {Leads::green, 1, true},
                                        {Leads::green, 2, false},
                                        {Leads::green, 3, false},
                                        {Leads::blue, 1, true},
                                        {Leads::blue, 2, false},
                                        {Leads::blue, 3, false},
                                        {Leads::yellow, 1, true},
                                        {Leads::yellow, 2, false}};
}  // namespace

Leads::Colour Leads::colourOf(int lead) { return all[lead].colour; }
bool Leads::isAbove(int lead) { return all[lead].above; }

// plugs is indexed by lead, so the index of the plug found is the lead. Each plug has to be taken:
// for an empty one the result would lie past the end.
int Leads::leadIn(int plug) const { return int(std::ranges::find(plugs, plug) - plugs.begin()); }

void Leads::move(int lead, int plug) {
    // The lead that was in the plug gets the one that becomes free. It must be looked up before
    // plugs[lead] changes, or two leads would hold the same plug. Moving a lead to its own plug
    // changes nothing.
    plugs[leadIn(plug)] = plugs[lead];
    plugs[lead] = plug;
}

bool Leads::isSolved() const {
    // One colour for each plug, from plug 1 on. Leads of the same colour may stand in for each
    // other.
    constexpr Colour wanted[] = {blue, green, red, red, yellow, red, blue, green, blue, yellow, green, red};
    for (int plug = 1; plug <= count; ++plug)
        if (colourOf(leadIn(plug)) != wanted[plug - 1]) return false;
    return true;
}

// --- Where things are, in parts of the close-up's width and height

constexpr double firstPlug = .171, toNextPlug = .1308, upperRow = .154, lowerRow = .863;
constexpr double leadWidth = .085, leadHeight = 1.795 * leadWidth;  // both in widths
// Dividing a length in widths by heightOfWidth gives it in heights: .054 / .625 = .0864.
constexpr double wireFromLead = .054, heightOfWidth = 1 / 1.6;
// Where a lead's middle may be dragged. Both reach a little past the outer plugs, at .171 and
// .825.
constexpr Box reachAbove{.1355, .1506, .7122, .1205}, reachBelow{.1357, .7611, .7128, .1092};

static Point placeOfPlug(int plug) {
    // Plug 9 is the third of the lower row: .171 + 2 * .1308 = .4326.
    return {firstPlug + toNextPlug * ((plug - 1) % Leads::inRow), plug <= Leads::inRow ? upperRow : lowerRow};
}

static pendrel::SaveKey keyOf(int lead) {
    // Indexed by the colour's value, so the order must be that of the enum; the same holds for the
    // paints in paintOf().
    constexpr pendrel::SaveKeys keys[] = {"projector_red", "projector_green", "projector_blue",
                                          "projector_yellow"};
    return keys[all[lead].colour][all[lead].number];
}

static Leads savedLeads(const Screen& s) {
    Leads leads;
    for (int lead = 1; lead <= Leads::count; ++lead) {
        // Upper leads stay in plugs 1 to 6, lower ones in 7 to 12.
        const int first = Leads::isAbove(lead) ? 1 : 1 + Leads::inRow, last = first + Leads::inRow - 1;
        // When the saved plug is taken, the lead gets the next free one in its row, going on from
        // the last to the first. There is one to be found, since a row has as many plugs as leads.
        // So each plug ends up with exactly one lead, as leadIn() needs.
        int plug = s.savedNumber(keyOf(lead), first, last);
        while (leads.isTaken(plug)) plug = plug == last ? first : plug + 1;
        leads.put(lead, plug);
    }
    return leads;
}

// --- The wires hang in curves, which follow the leads: each to the knot of its colour, or to the other lead
// --- where there are only two

using Middles = std::array<Point, Leads::count + 1>;  // of the leads, in parts of the close-up

static Middles middlesOf(const Leads& leads) {
    Middles middles;
    for (int lead = 1; lead <= Leads::count; ++lead) middles[lead] = placeOfPlug(leads.plugOf(lead));
    return middles;
}

// The two yellow leads share a wire, which is counted as the upper one's.
static bool hasWire(int lead) { return Leads::colourOf(lead) != Leads::yellow || Leads::isAbove(lead); }

static Point knotOf(const Middles& middles, Leads::Colour colour) {
    // A knot gives way less to the lead that is alone in its row.
    double sum = 0, weights = 0;
    for (int lead = 1; lead <= Leads::count; ++lead) {
        if (Leads::colourOf(lead) != colour) continue;
        // Red has three leads above and one below; green and blue have one above and two below.
        const bool alone = Leads::isAbove(lead) != (colour == Leads::red);
        const double weight = !alone ? 1 : colour == Leads::red ? .7 : .65;
        // The knot's x is a weighted mean. For red the weights add up to 3.7, so moving an upper
        // lead by one plug shifts the knot by .1308 / 3.7 = .035, and moving the lower one by
        // .025. Its height is fixed.
        sum += weight * middles[lead].x;
        weights += weight;
    }
    return {sum / weights, (upperRow + lowerRow) / 2 + (colour == Leads::red ? .05 : .01)};
}

static std::vector<Point> wireOf(const Middles& middles, int lead) {
    const auto endOf = [&](int lead) {
        // The wire leaves an upper lead at its lower end and a lower lead at its upper end.
        const double down = wireFromLead / heightOfWidth;
        return middles[lead] + Point{0, Leads::isAbove(lead) ? down : -down};
    };
    const auto colour = Leads::colourOf(lead);
    Point from = endOf(lead), to;
    double bend;
    if (colour == Leads::yellow) {
        to = endOf(Leads::count);  // the other one
        bend = .22 / heightOfWidth;
    } else {
        to = knotOf(middles, colour);
        const bool above = Leads::isAbove(lead);
        bend = .185 / heightOfWidth * (colour == Leads::red ? (above ? .85 : .5) : (above ? .7 : .85));
    }
    // The curve is bent downwards from its first point and upwards from its second, so the higher
    // end has to come first.
    if (from.y > to.y) std::swap(from, to);
    std::vector<Point> curve;
    for (int i = 0; i <= 25; ++i) {
        // A cubic Bézier curve. Its two control points are straight below the upper end and
        // straight above the lower one, so the wire leaves both ends vertically, and x needs just
        // the sums of the weights.
        const double t = i / 25., u = 1 - t;
        const double a = u * u * u, b = 3 * u * u * t, c = 3 * u * t * t, d = t * t * t;
        curve.push_back({(a + b) * from.x + (c + d) * to.x,
                         a * from.y + b * (from.y + bend) + c * (to.y - bend) + d * to.y});
    }
    return curve;
}

// --- The close-up

ProjectorWires::ProjectorWires(Screen& screen) : CloseUp(screen), isSolved(s.is("projector", "on")) {
    s.background();
    // Added before the wires, so that the shadows of each colour lie beneath the wires of them
    // all.
    shadows = &s.group.add<stage::Group>();
    leads = savedLeads(s);
    middles = middlesOf(leads);
    // Later colours are drawn over earlier ones where they cross, and each joint over the wires it
    // ties. The leads follow after the loop and cover the wires' ends.
    for (const auto colour : {Leads::red, Leads::green, Leads::yellow, Leads::blue}) {
        addWires(colour);
        if (colour != Leads::yellow) addJoint(colour);
    }
    for (int lead = 1; lead <= Leads::count; ++lead) addLead(lead);
    show();
}

static stage::Colour paintOf(const Screen& s, Leads::Colour colour, double bright) {
    struct Paint {
        double strength, red, green, blue;
    };
    constexpr Paint usual[] = {
        {.77, 206, 59, 37}, {.68, 65, 206, 37}, {.78, 37, 99, 206}, {.77, 206, 172, 37}};
    constexpr Paint colourBlind[] = {
        {.77, 230, 59, 37}, {.26, 255, 255, 255}, {.78, 37, 99, 206}, {.77, 255, 255, 255}};
    const Paint& p = (s.is("cb", "on") ? colourBlind : usual)[colour];
    // The usual red at a brightness of 1 is .85 * .77 * 206 / 255 = .53. The brightest stroke, at
    // 1.65, would take the colour-blind yellow to 1.08, hence the limit of 1.
    const auto part = [&](double of) { return std::min(1., .85 * p.strength * of / 255 * bright); };
    return {part(p.red), part(p.green), part(p.blue), 1};
}

namespace {
// Strokes make a round wire: each is thinner than the one before, brighter, and nearer to the lamp at the
// upper left. The first ones darken what the wire lies on.
struct Stroke {
    // thick and aside count in thicknesses of the wire. A brightness of 0 is black, and a negative
    // aside leads away from the lamp.
    double thick, bright, aside, opaque = 1;
};
}  // namespace
constexpr Stroke onPanel[] = {{1.5, 0, 0, .22}, {1.25, 0, 0, .28}, {.95, 0, 0, .32}};
constexpr Stroke onWire[] = {{1.5, 0, -.22, .22}, {1.22, 0, -.12, .35}, {1, .26, 0},     {.91, .42, .02},
                             {.80, .58, .05},     {.67, .74, .08},      {.52, .90, .12}, {.36, 1.06, .155},
                             {.20, 1.28, .19},    {.08, 1.65, .21}};
// The second number is used as a grey here, not as a factor for the wire's colour.
constexpr Stroke onJoint[] = {{1.75, .012, 0}, {1.55, .025, .05}, {1.25, .045, .14},
                              {.90, .07, .24}, {.50, .11, .33},   {.16, .20, .38}};
constexpr double wireThickness = .0150;  // in widths

void ProjectorWires::addWires(Leads::Colour colour) {
    const double thickness = wireThickness * s.inner.width;
    // The wires from here on are of this colour; those before belong to colours already drawn.
    const auto first = wires.size();
    for (int lead = 1; lead <= Leads::count; ++lead)
        if (Leads::colourOf(lead) == colour && hasWire(lead)) wires.push_back({.lead = lead});
    const auto draw = [&](stage::Group& on, const Stroke& stroke) {
        auto paint = paintOf(s, colour, stroke.bright);
        paint.alpha = stroke.opaque;
        return &on.add<stage::Line>(std::vector<Point>{}, stroke.thick * thickness, paint);
    };
    for (const Stroke& stroke : onPanel)
        for (auto i = first; i < wires.size(); ++i) wires[i].shadow.push_back(draw(*shadows, stroke));
    // Stroke by stroke over all wires of the colour, not wire by wire: otherwise the dark edge of
    // one would cut across the bright middle of the next where they meet.
    for (const Stroke& stroke : onWire)
        for (auto i = first; i < wires.size(); ++i) wires[i].strokes.push_back(draw(s.group, stroke));
}

void ProjectorWires::addJoint(Leads::Colour colour) {
    Joint& joint = joints.emplace_back(Joint{.colour = colour});
    for (const auto& [thick, grey, aside, opaque] : onJoint)
        joint.strokes.push_back(&s.group.add<stage::Line>(std::vector<Point>{},
                                                          thick * wireThickness * s.inner.width,
                                                          stage::Colour{grey, grey, grey, opaque}));
}

void ProjectorWires::addLead(int lead) {
    const double width = leadWidth * s.inner.width, height = leadHeight * s.inner.width;
    // The group's origin is the lead's middle, with picture and grip laid around it, so show() has
    // to set no more than x and y.
    parts[lead] = &s.group.add<stage::Group>();
    parts[lead]->add<stage::Picture>(
        s.file(Leads::isAbove(lead) ? "scene230_lead_above" : "scene230_lead_below"),
        Box{-width / 2, -height / 2, width, height});
    auto& grip = parts[lead]->add<stage::Rectangle>(Box{-width / 2, -height / 2, width, height});
    grip.name = "lead_" + std::to_string(lead);
    worked(grip, [this, lead](const stage::Touch& finger) { touch(lead, finger); });
}

void ProjectorWires::touch(int lead, const stage::Touch& touch) {
    if (isSolved) {
        if (touch.phase == stage::Touch::began) praise();
        return;
    }
    if (touch.phase == stage::Touch::began) return parts[lead]->toFront();
    if (touch.last()) {
        // A tap gets a remark and is then released like a drag.
        if (isTap(touch)) s.remark("The plug comes out. It would fit the other sockets, too");
        return release(lead);
    }
    const Box& reach = Leads::isAbove(lead) ? reachAbove : reachBelow;
    // Where the finger holds it, so that a lead that was stopped waits for the finger to come back.
    const Point start = placeOfPlug(leads.plugOf(lead)), way = touch.at - touch.start;
    middles[lead] = {std::clamp(start.x + way.x / s.inner.width, reach.left, reach.right()),
                     std::clamp(start.y + way.y / s.inner.height, reach.top, reach.bottom())};
    show();
}

void ProjectorWires::release(int lead) {
    // The nearest column: an x of .45 gives 2.13, so column 2, which is plug 3 above or 9 below.
    const int column =
        std::clamp(int(std::lround((middles[lead].x - firstPlug) / toNextPlug)), 0, Leads::inRow - 1);
    const int plug = 1 + column + (Leads::isAbove(lead) ? 0 : Leads::inRow);
    // Asked before the move, as afterwards the plug holds the lead itself. On its own plug, lead
    // and other are the same, and the loop below does the same work twice.
    const int other = leads.leadIn(plug);
    leads.move(lead, plug);
    for (const int moved : {lead, other}) {
        middles[moved] = placeOfPlug(leads.plugOf(moved));
        // Both are saved, or the saved game would have two leads in one plug.
        s.save(keyOf(moved), leads.plugOf(moved));
    }
    show();
    s.play("SymbolPuzzleTick");
    if (!leads.isSolved()) return;
    s.save("projectorpuzzle", "solved");
    // From now on touch() answers with the remark and moves nothing.
    isSolved = true;
    praise();
}

void ProjectorWires::praise() { s.remark("I think that the wires are in the correct position"); }

static std::vector<Point> towardsLamp(std::vector<Point> curve, double by) {
    // Up and to the left, by about the length given, as (.7, .7) is nearly 1 long.
    for (Point& point : curve) point = point - Point{.7, .7} * by;
    return curve;
}

// A wire touches the panel at its ends and stands away from it between them.
static std::vector<Point> shadowOf(std::vector<Point> curve, double unit) {
    for (std::size_t i = 0; i < curve.size(); ++i) {
        const double t = double(i) / double(curve.size() - 1);
        // The shift to the lower right is 0 at both ends, .54 of its full size at a tenth of the
        // way, and full from about a fifth of the way on.
        curve[i] = curve[i] + Point{.016, .0205} * (std::min(1., 6 * t * (1 - t)) * unit);
    }
    return curve;
}

void ProjectorWires::show() {
    const double unit = s.inner.width;
    for (const Wire& wire : wires) {
        auto curve = wireOf(middles, wire.lead);
        // From parts of the close-up to places on the screen, before the shifts, which are in
        // units of the screen.
        for (Point& point : curve) point = s.inner.at(point);
        for (auto* line : wire.shadow) line->points = shadowOf(curve, unit);
        // strokes[k] was made from onWire[k], so the two must keep the same order.
        for (std::size_t k = 0; k < std::size(onWire); ++k)
            wire.strokes[k]->points = towardsLamp(curve, onWire[k].aside * wireThickness * unit);
    }
    for (const Joint& joint : joints) {
        // The joint is a short upright line, .034 of the width long and centred on the knot.
        const Point knot = s.inner.at(knotOf(middles, joint.colour)), half{0, .017 * unit};
        for (std::size_t k = 0; k < std::size(onJoint); ++k) {
            const Point aside{.7 * onJoint[k].aside * wireThickness * unit, 0};
            joint.strokes[k]->points = {knot - half - aside, knot + half - aside};
        }
    }
    for (int lead = 1; lead <= Leads::count; ++lead) {
        const Point at = s.inner.at(middles[lead]);
        parts[lead]->x = at.x, parts[lead]->y = at.y;
    }
}

// --- What is seen of them from afar

void showProjectorWires(Screen& s) {
    const auto placeOf = [&s](Point part) { return s.inner.at(s.layout["wires"].at(part)); };
    // Measured across the wires' place in this picture, so the thickness follows the size they
    // have there.
    const double thickness = .016 * length(placeOf({1, .5}) - placeOf({0, .5}));
    const Middles middles = middlesOf(savedLeads(s));
    for (int lead = 1; lead <= Leads::count; ++lead) {
        if (!hasWire(lead)) continue;
        auto curve = wireOf(middles, lead);
        for (Point& point : curve) point = placeOf(point);
        const auto draw = [&](double thick, double bright) {
            const auto paint = paintOf(s, Leads::colourOf(lead), bright);
            s.group.add<Seen<stage::Line>>(s, curve, thick, paint).when("projector_lid", "off");
        };
        // A dark, wide stroke and a brighter, narrower one on top stand for the ten of the
        // close-up.
        draw(thickness, .35);
        draw(.6 * thickness, .9);
    }
}

}  // namespace game
