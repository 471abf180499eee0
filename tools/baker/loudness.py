"""How loud a sound or a film is, as the ear hears it."""
import re, subprocess


def measure(file, change='apad=whole_dur=0.5'):
    """On the whole and at its loudest 0.4 s in LUFS, and its highest true peak in dB; `change` is done to it before, in ffmpeg's words."""
    heard = subprocess.run(['ffmpeg', '-nostats', '-hide_banner', '-i', file, '-vn', '-af', f'{change},ebur128=peak=true', '-f', 'null', '-'],
                           capture_output=True, text=True, check=True).stderr
    whole, peak = (float(re.findall(rf'{name}: +(\S+) (?:LUFS|dBFS)\n', heard)[-1]) for name in ('I', 'Peak'))
    return whole, max(map(float, re.findall(r' M: *(\S+)', heard)), default=-120.7), peak


def level(file, wanted):
    """What ffmpeg must do to a sound so that it is this loud on the whole. Blows that would then be too loud are held back."""
    gain = 0
    for _ in range(5):  # holding back takes a little of the whole away
        change = f'volume={gain:.1f}dB,alimiter=limit=0.79:release=120:level=0:latency=1'
        missing = wanted - measure(file, change)[0]
        if abs(missing) < 0.1:
            break
        gain += missing
    return change
