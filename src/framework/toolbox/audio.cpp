/*
 * Sets loudness on the stage's channels and keeps it in Data, so that postInit can put it back at
 * the next start. Audio works on the master volume, Music on the one channel it reserves, and
 * Sound on the channels after that one. What is stored is the level the channels report back, not
 * the number that was passed in. A track goes through load before it plays, while a sound is
 * looked up by name and format.
 */
#include "framework/toolbox/audio.h"

#include <algorithm>
#include <iostream>
#include <nlohmann/json.hpp>

#include "framework/utils.h"

namespace pendrel {

// --- All that is heard

void Audio::postInit() {
    if (data.isSet("pendrel-audio-volume")) channels.setMaster(data.number("pendrel-audio-volume"));
    if (isMuted()) mute();  // whatever was set since
}

void Audio::setVolume(double volume) {
    channels.setMaster(volume);
    data.set("pendrel-audio-volume", getVolume());
}

void Audio::mute() {
    // Only the first mute notes the level, and it does so before the master goes to 0. A second
    // one would note 0, and unmute would bring back silence.
    if (!isMuted()) data.set("pendrel-audio-preMuteVolume", getVolume());
    setVolume(0);
    data.setRecord("pendrel-audio-muted", true);
}

void Audio::unmute() {
    setVolume(data.number("pendrel-audio-preMuteVolume"));
    data.remove("pendrel-audio-preMuteVolume");
    data.setRecord("pendrel-audio-muted", false);
}

bool Audio::isMuted() const {
    const auto flag = data.record("pendrel-audio-muted");
    return flag == true || flag == "yes";  // as older games wrote it
}

bool Audio::toggleMute() {
    isMuted() ? unmute() : mute();
    return isMuted();
}

// --- Tracks

Music::Music(stage::Sound& channels, Data& data) : System("music"), channels(channels), data(data) {
    channels.reserve(channel);
}

void Music::postInit() {
    if (data.isSet("pendrel-music-volume")) channels.setVolume(channel, data.number("pendrel-music-volume"));
}

bool Music::load(const std::string& name) {
    const auto track = tracks.find(name);
    if (track == tracks.end() || !channels.exists(track->second)) return false;
    // A name is prepared once. Music::add takes it out of ready again, so a new file under an old
    // name is prepared too.
    if (ready.insert(name).second) channels.prepare(track->second);
    return true;
}

bool Music::unload(const std::string& name) {
    if (!loaded(name)) return false;
    stop(name);
    return ready.erase(name);
}

int Music::play(const std::string& name, stage::Sound::Play how) {
    if (!load(name)) return 0;
    how.channel = channel;
    if (!channels.play(tracks[name], std::move(how))) return 0;
    // Noted only after a successful start, so a failed one leaves stop, pause and the rest acting
    // on the earlier track.
    current = name, playing = channels.playing(channel);
    return channel;
}

bool Music::isOn(const std::string& name) const {
    // The name alone is not enough: the channel must still report the number noted at the start,
    // and 0 never counts as playing.
    return name == current && playing && channels.playing(channel) == playing;
}
// The comma makes the result true once the channel is stopped; for another track the channel is
// not touched.
bool Music::stop(const std::string& name) { return isOn(name) && (channels.stop(channel), true); }
bool Music::pause(const std::string& name) { return isOn(name) && (channels.pause(channel), true); }
bool Music::resume(const std::string& name) { return isOn(name) && (channels.resume(channel), true); }
bool Music::rewind(const std::string& name) { return isOn(name) && (channels.rewind(channel), true); }

void Music::setVolume(double volume) {
    channels.setVolume(channel, volume);
    data.set("pendrel-music-volume", getVolume());
}

// --- Sounds

void Sound::postInit() {
    if (data.isSet("pendrel-sound-volume")) setVolume(data.number("pendrel-sound-volume"));
}

void Sound::add(const std::string& name, const std::string& file, bool lazy) {
    sounds[name][Utils::getExtensionFromFilename(Utils::getFilenameFromPath(file))] = file;
    if (!lazy) channels.prepare(file);
}

const std::string* Sound::get(const std::string& name, const std::string& format) const {
    const auto formats = sounds.find(name);
    if (formats == sounds.end()) return nullptr;
    const auto file = formats->second.find(format.empty() ? defaultFormat : format);
    return file == formats->second.end() ? nullptr : &file->second;
}

bool Sound::remove(const std::string& name, const std::string& format) {
    if (!sounds.contains(name)) return false;
    if (!format.empty()) return sounds[name].erase(format);
    const auto held = sounds.extract(name).mapped();
    constexpr const char* formats[] = {"wav", "mp3", "ogg", "aac", "caf", "aif"};
    // The name is already gone here, whatever the answer: one with just wav and mp3 is removed and
    // still gives false.
    return std::ranges::all_of(formats, [&](const char* each) { return held.contains(each); });
}

int Sound::play(const std::string& name, Options options, const std::string& format) {
    const std::string* file = get(name, format);
    // What is asked for and where it plays, line by line, for whoever works on a game's sounds.
    std::cout << name << '\n' << format << '\n';
    const int channel = file ? channels.play(*file, options) : 0;
    std::cout << channel << '\n';
    if (channel && options.volume >= 0) channels.setVolume(channel, options.volume);
    return channel;
}

void Sound::setVolume(double volume) {
    for (int channel = Music::channel + 1; channel <= stage::Sound::channels; ++channel)
        channels.setVolume(channel, volume);
    // At the start postInit passes in the stored level, which then need not be written again.
    if (getVolume() != data.number("pendrel-sound-volume")) data.set("pendrel-sound-volume", getVolume());
}

}  // namespace pendrel
