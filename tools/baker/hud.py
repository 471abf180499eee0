"""The game's buttons and its open bag, as they lie over a picture: on a 16:10 screen for fingers, where they cover most."""
import os
from PIL import Image
from .sources import ASSETS

ART = os.path.join(ASSETS, 'UI', 'ingame_ui')
# Left, top and width, in widths of the screen: see Hud and Inventory in src/game_screen.
PLACES = {
    'inventory_assets/invstack_base': (.1525, .4887, .6949),
    'inventory_assets/invstack_shell': (.1525, .4887, .6949),
    'icons/home_icon': (.8975, .0125, .0926),
    'icons/hint_icon': (.0150, .0125, .1020),
    'icons/back_icon': (.0236, .3943, .1075),
    'icons/camera_icon': (.0020, .5124, .1437),
    'icons/combine_icon': (.8754, .3973, .1040),
    'icons/inventory_open': (.8696, .4944, .1156),
}


def lay_over(canvas):
    for name, (left, top, wide) in PLACES.items():
        with Image.open(os.path.join(ART, name + '.webp')) as icon:
            size = round(wide * canvas.width), round(wide * canvas.width * icon.height / icon.width)
            canvas.alpha_composite(icon.convert('RGBA').resize(size), (round(left * canvas.width), round(top * canvas.width)))
