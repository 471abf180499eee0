// The two stands of the laboratory's flask. Acid is made of ethanol, sugar and weighed dichromate, boiled
// over the burner, and then of vanadium, under the fume hood.
#pragma once

#include "game_screen/close_up.h"

namespace game {

class FlaskStand : public CloseUp {
  protected:
    FlaskStand(Screen& screen, std::string_view place);
    void addFlask();  // its pictures
    void tapStand();
    virtual void place();  // the flask in the player's hand
    virtual void addVanadium() = 0;
    virtual void taken() {}
    bool standsHere() const { return s.is("flask", standing); }
    bool flaskInHand() const;
    void showFlask(Time fades = 0ms);

  private:
    void take();
    void useOnFlask();
    void pour(SaveKey ingredient, SoundName sound, Time fades);
    const std::string_view standing;  // what the key "flask" says while it stands here
};

class FumeHood : public FlaskStand {
  public:
    explicit FumeHood(Screen& screen);

  private:
    void addVanadium() override;
};

// It burns for good once it is lit, so that the flask boils as soon as it stands there.
class Burner : public FlaskStand {
  public:
    explicit Burner(Screen& screen);

  private:
    bool tapGas();
    bool tapBurner();
    void tapRing();
    bool useHose();  // false when it is not in the player's hand
    bool useLighter();
    void light();
    void boil();
    void place() override;
    void addVanadium() override;
    void taken() override;
};

}  // namespace game
