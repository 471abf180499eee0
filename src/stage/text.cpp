/*
 * Lays out text with Pango, shrinks it until it fits its limits, and paints it into a picture that
 * is kept from one drawing to the next. The font map is built at the first layout and serves all
 * later ones of the same Fonts. Setting the words or the limits makes a new layout and drops the
 * picture. Drawing renders a new picture only when there is none or when the scale or ink has
 * changed, so a text that merely moves or fades is not painted again.
 */
#include "stage/text.h"

#include <SDL_log.h>
#include <fontconfig/fontconfig.h>
#include <ft2build.h>
#include <pango/pangocairo.h>
#include <pango/pangofc-fontmap.h>

#include <algorithm>
#include <cmath>
#include <filesystem>
#include FT_FREETYPE_H

#include "stage/painter.h"
#include "stage/stage.h"

namespace stage {

// Letters may reach over their line's box by this part of their size.
constexpr double overhang = .4;

// Whether it has letters. A file that was cut short opens as well, but they are empty.
static bool isWhole(const std::string& file) {
    FT_Library library = nullptr;
    FT_Face face = nullptr;
    // Each call needs the one before it, so the chain stops at the first failure. The letter is
    // loaded unscaled because no size has been set for the face.
    const bool whole = FT_Init_FreeType(&library) == 0 && FT_New_Face(library, file.c_str(), 0, &face) == 0 &&
                       FT_Load_Char(face, 'e', FT_LOAD_NO_SCALE) == 0 && face->glyph->outline.n_points > 0;
    FT_Done_FreeType(library);  // and the face with it
    if (!whole) SDL_Log("cannot read the font %s", file.c_str());
    return whole;
}

// Each font goes by its file's name, whatever family it says it is. Null when there is none.
static FcConfig* onlyFontsOf(const std::string& folder) {
    FcConfig* config = FcConfigCreate();
    // With an error code, a folder that cannot be opened gives an empty loop instead of an
    // exception.
    std::error_code none;
    for (const auto& entry : std::filesystem::directory_iterator(folder, none))
        if (entry.path().extension() != ".txt" && isWhole(entry.path()))
            FcConfigAppFontAddFile(config, reinterpret_cast<const FcChar8*>(entry.path().c_str()));
    const FcFontSet* fonts = FcConfigGetFonts(config, FcSetApplication);
    // From here on the caller owns the configuration, unless it holds no fonts and is destroyed
    // here.
    if (!fonts || !fonts->nfont) return FcConfigDestroy(config), nullptr;
    for (int i = 0; i < fonts->nfont; ++i) {
        FcChar8* file = nullptr;
        FcPatternGetString(fonts->fonts[i], FC_FILE, 0, &file);
        const std::string name = std::filesystem::path(reinterpret_cast<const char*>(file)).stem();
        // The old family has to go first, since adding a string only appends to those already
        // there. Afterwards label_latin.ttf is found as label_latin, the form that TextStyle::font
        // uses.
        FcPatternDel(fonts->fonts[i], FC_FAMILY);
        FcPatternAddString(fonts->fonts[i], FC_FAMILY, reinterpret_cast<const FcChar8*>(name.c_str()));
    }
    return config;
}

std::shared_ptr<PangoLayout> Fonts::layout(const std::string& text, const TextStyle& style) {
    if (!map) {
        FcConfig* config = onlyFontsOf(folder);  // without any, the machine's own have to do
        if (config) FcConfigSetCurrent(config);  // or Pango would read all fonts of the machine for nothing
        map = {pango_cairo_font_map_new_for_font_type(CAIRO_FONT_TYPE_FT), g_object_unref};
        if (config) pango_fc_font_map_set_config(PANGO_FC_FONT_MAP(map.get()), config);
        // The font map holds its own reference, so this gives up only the one made here.
        if (config) FcConfigDestroy(config);
    }
    PangoContext* context = pango_font_map_create_context(map.get());
    // Without hinting a text has the same lines at every scale.
    cairo_font_options_t* options = cairo_font_options_create();
    cairo_font_options_set_hint_style(options, CAIRO_HINT_STYLE_NONE);
    cairo_font_options_set_hint_metrics(options, CAIRO_HINT_METRICS_OFF);
    cairo_font_options_set_antialias(options, CAIRO_ANTIALIAS_GRAY);
    pango_cairo_context_set_font_options(context, options);
    cairo_font_options_destroy(options);
    // Letters may stand at fractions of a unit; rounding would make line widths jump as the size
    // changes.
    pango_context_set_round_glyph_positions(context, false);

    const std::shared_ptr<PangoLayout> made(pango_layout_new(context), g_object_unref);
    // The layout keeps the context alive from here on.
    g_object_unref(context);
    PangoFontDescription* font = pango_font_description_new();
    pango_font_description_set_family(font, style.font.c_str());
    // An absolute size is not converted from points by the screen's resolution. Pango counts in
    // 1/1024 units, so 16 becomes 16384.
    pango_font_description_set_absolute_size(font, style.size * PANGO_SCALE);
    pango_layout_set_font_description(made.get(), font);
    pango_font_description_free(font);
    pango_layout_set_text(made.get(), text.data(), int(text.size()));
    pango_layout_set_line_spacing(made.get(), float(style.lineSpacing));
    // With -1 lines break only where the text itself breaks them.
    pango_layout_set_width(made.get(), style.wrap > 0 ? int(style.wrap * PANGO_SCALE) : -1);
    pango_layout_set_wrap(made.get(), PANGO_WRAP_WORD_CHAR);
    pango_layout_set_alignment(made.get(), style.align == Align::left     ? PANGO_ALIGN_LEFT
                                           : style.align == Align::centre ? PANGO_ALIGN_CENTER
                                                                          : PANGO_ALIGN_RIGHT);
    return made;
}

Text::Text(Group& parent, std::string text, TextStyle style) : Object(parent), style(std::move(style)) {
    set(std::move(text));
}

void Text::set(std::string text) {
    words = std::move(text);
    arrange();
}

int Text::lines() const { return pango_layout_get_line_count(layout.get()); }

// A width of zero or less lifts both limits. The limits stay in force for every later set().
void Text::fitInto(double toWidth, double toHeight) {
    maxWidth = toWidth, maxHeight = toHeight;
    arrange();
}

// Starts from the style's full size on each call and takes 3% off per round: 16, 15.52, 15.05 and
// so on. Below a size of 1 it gives up and keeps what it has, so the loop ends even when nothing
// can fit. The style itself is not changed.
void Text::arrange() {
    TextStyle fitting = style;
    for (;; fitting.size *= .97) {
        layout = stage.fonts->layout(words, fitting);
        int w = 0, h = 0;
        pango_layout_get_size(layout.get(), &w, &h);
        const double lineWidth = double(w) / PANGO_SCALE;
        // Wrapped text takes up the whole wrap width, while the fit below is judged by the real
        // width of its lines.
        extent = {style.wrap > 0 ? style.wrap : lineWidth, double(h) / PANGO_SCALE};
        const bool fits = maxWidth <= 0 || (lineWidth <= maxWidth && extent.y <= maxHeight);
        if (fits || fitting.size < 1) break;
    }
    // This overwrites a box that was placed earlier, so a larger one has to be set after the
    // words.
    width = extent.x, height = extent.y;
    picture = nullptr;
}

void Text::render(double scale, const Colour& ink) {
    const double margin = overhang * style.size;
    // The margin goes on all four sides. At size 16 it is 6.4, so lines of 100 by 20 at scale 2
    // need 226 by 66 pixels.
    const Pixels pixels = makePixels(int(std::ceil((extent.x + 2 * margin) * scale)),
                                     int(std::ceil((extent.y + 2 * margin) * scale)), false);
    cairo_t* canvas = cairo_create(pixels.get());
    cairo_scale(canvas, scale, scale);
    cairo_translate(canvas, margin, margin);
    cairo_set_source_rgba(canvas, ink.red, ink.green, ink.blue, .07);
    // Eight faint copies, 45 degrees apart, lie under the letters. Where all of them overlap they
    // cover about .44, which is 1 - .93^8.
    for (int ray = 0; style.glow > 0 && ray < 8; ++ray) {
        const Point to = Affine::turn(45 * ray)({style.glow, 0});
        cairo_move_to(canvas, to.x, to.y);
        pango_cairo_show_layout(canvas, layout.get());
    }
    cairo_move_to(canvas, 0, 0);
    cairo_set_source_rgb(canvas, ink.red, ink.green, ink.blue);
    pango_cairo_show_layout(canvas, layout.get());
    cairo_destroy(canvas);
    picture = std::make_shared<Image>(pixels);
    pictureScale = scale;
    pictureInk = ink;
}

void Text::draw(Painter& painter, const Affine& toStage, double alpha) {
    // The longer side of the lines gets at most 4000 pixels, so a text 2000 units wide is painted
    // at scale 2 at most and enlarged beyond that. The 1 prevents a division by zero when there is
    // no extent.
    const double scale = std::min(painter.pixelsPerUnit(toStage), 4000 / std::max({extent.x, extent.y, 1.}));
    if (words.empty() || scale <= 0) return;
    const Colour& c = style.colour;
    const Colour ink{c.red * tint.red, c.green * tint.green, c.blue * tint.blue};
    if (!picture || scale != pictureScale || ink != pictureInk) render(scale, ink);
    const double margin = overhang * style.size;
    // Taken from the real pixels, which were rounded up, so that the picture is not squeezed: 226
    // pixels at scale 2 fill 113 units, not 112.8.
    const Point size = sizeOf(picture->pixels()) * (1 / scale);
    const double room = width - extent.x;
    // In a box 200 wide, centred lines of 120 start at 40. The margin is then taken off, because
    // the picture begins that much before the letters.
    const double left = style.align == Align::left ? 0 : style.align == Align::centre ? room / 2 : room;
    painter.image(picture, toStage * Affine::move(left - margin, -margin), size.x, size.y,
                  alpha * c.alpha * tint.alpha, white, blend);
}

}  // namespace stage
