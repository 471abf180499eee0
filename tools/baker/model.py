"""What a state of a model is made of: the text that the renderer comes to in this state, and no more.

A picture is stale as soon as this text changes. So a new state, a hotspot, a macro that nobody calls and a comment are no part of it."""
import re
from collections import Counter
from functools import lru_cache

BAKERS = {'Alone', 'Plain', 'Glance', 'Far', 'Language'}  # the baker sets these while it works
TOKEN = re.compile(r'"[^"]*"|#\s*\w+|\d*\.\d+|\w+|\S')
OPENING, CLOSING = set('({['), set(')}]')
LOOPS = '#while', '#for', '#switch', '#macro'


class If:
    """A part that is there only in some states."""

    def __init__(self, kind, condition, yes, no):
        self.kind, self.condition, self.yes, self.no = kind, condition, yes, no
        self.names = frozenset(filter(named, condition))

    def taken(self, known):
        """The branch that is taken where these switches are known; None when that takes more than them."""
        if not self.names <= known.keys():
            return None
        if self.kind != '#if':
            return self.yes if self.kind == '#ifdef' else self.no
        text = ' '.join({'=': '==', '!': 'not', '&': 'and', '|': 'or'}.get(t, t) for t in self.condition)
        text = text.replace('not ==', '!=').replace('< ==', '<=').replace('> ==', '>=')
        if 'not' in text and re.search('[-=<>*/+]', text):  # binds less tightly here
            return None
        try:
            return self.yes if eval(text, {'__builtins__': {}}, known) else self.no
        except (SyntaxError, TypeError, ZeroDivisionError):
            return None


def named(token):
    return isinstance(token, str) and (token[0].isalpha() or token[0] == '_')


def parse(text):
    """A block: its words and signs, without comments, and an If for what depends on the state."""
    text = re.sub(r'/\*.*?\*/|//[^\n]*', '', text, flags=re.S)
    return _block(iter(t.replace(' ', '') if t[0] == '#' else t for t in TOKEN.findall(text)))[0]


def _block(tokens):
    """Up to what ends it, and that."""
    block = []
    for token in tokens:
        if token in ('#if', '#ifdef', '#ifndef'):
            block.append(_if(token, tokens))
        elif token in LOOPS:
            block.append(token)
            end = ''
            while end != '#end':  # a #switch has several parts
                part, end = _block(tokens)
                block += [*part, end]
        elif token in ('#else', '#elseif', '#case', '#range', '#end'):
            return block, token
        elif token == '#include':
            next(tokens)  # where a definition stands does not matter
        else:
            block.append(token)
    return block, '#end'


def _if(kind, tokens):
    condition, depth = [], 0
    for token in tokens:
        condition.append(token)
        depth += (token == '(') - (token == ')')
        if not depth:
            break
    (yes, end), no = _block(tokens), []
    if end == '#elseif':
        no = [_if('#if', tokens)]
    elif end == '#else':
        no, end = _block(tokens)
    return If(kind, condition, yes, no)


def flat(block, known):
    """The tokens of a block in a state."""
    for part in block:
        if isinstance(part, str):
            yield part
        elif (taken := part.taken(known)) is not None:
            yield from flat(taken, known)
        else:
            yield from [part.kind, *part.condition, *flat(part.yes, known), '#else', *flat(part.no, known), '#end']


def statements(block):
    """The definitions in a block, each with its name, and what lies between them, without one."""
    at = start = depth = 0
    while at < len(block):
        token = block[at]
        if not depth and (isinstance(token, If) or token in ('#declare', '#local', *LOOPS)):
            if at > start:
                yield '', block[start:at]
            start = at
            if isinstance(token, If):
                at += 1
                for yes, part in (True, token.yes), (False, token.no):
                    for name, inner in statements(part):
                        yield name, [If(token.kind, token.condition, *((inner, []) if yes else ([], inner)))]
            else:
                at = (_loop_end if token in LOOPS else _value_end)(block, at)
                yield block[start + 1] if token in ('#macro', '#declare', '#local') else '', block[start:at]
            start = at
        else:
            depth += (token in OPENING) - (token in CLOSING) if isinstance(token, str) else 0
            at += 1
    if at > start:
        yield '', block[start:]


def _loop_end(block, at):
    depth = 0
    while at < len(block):
        depth += (block[at] in LOOPS) - (block[at] == '#end')
        at += 1
        if not depth:
            break
    return at


def _value_end(block, at):
    """After NAME = VALUE, with or without a semicolon: there a word follows on what is complete."""
    depth, complete = 0, False
    at += 2
    while at < len(block):
        token = block[at]
        if isinstance(token, str):
            if not depth and token == ';':
                return at + 1
            begins = token[0] in '#"_' or token[0].isalnum()
            if not depth and complete and begins:
                return at
            depth += (token in OPENING) - (token in CLOSING)
            complete = begins or token in CLOSING
        elif complete and not depth:
            return at
        else:
            complete = True
        at += 1
    return at


class Chunk:
    """A statement of a model."""

    def __init__(self, block):
        self.block, self.asked, self.cache = block, frozenset(_asked(block)), {}

    def read(self, known, hotspots):
        """Its text in a state, and the names in it."""
        key = hotspots, *(known.get(name) for name in self.asked)
        if key not in self.cache:
            tokens = list(flat(self.block, known))
            if not hotspots:
                tokens = list(_without_hotspots(tokens))
            self.cache[key] = ' '.join(tokens), frozenset(filter(named, tokens))
        return self.cache[key]


def _asked(block):
    for part in block:
        if isinstance(part, If):
            yield from part.names
            yield from _asked(part.yes + part.no)


def _without_hotspots(tokens):
    tokens, before = iter(tokens), ''
    for token in tokens:
        if token.startswith('Hotspot') and before != '#macro':
            depth = 0
            for inner in tokens:
                depth += (inner == '(') - (inner == ')')
                if not depth:
                    break
        else:
            yield token
        before = token


class Text:
    """A file of ours, as far as it can be understood without a state."""

    def __init__(self, text):
        block = parse(text)
        # The value of a switch where no row says otherwise: #ifndef (Lid) #declare Lid = 0; #end
        self.defaults, given = {}, []
        for part in block:
            value = isinstance(part, If) and part.kind == '#ifndef' and part.yes[:3] == ['#declare', part.condition[1], '='] and part.yes[3:-1]
            if value and len(value) == 1 and re.fullmatch(r'\d*\.?\d+', value[0]):
                self.defaults[part.condition[1]] = float(value[0])
            else:
                given.append(part)
        self.bound = set(_bound(list(flat(given, {}))))
        self.strings = [token for token in flat(block, {}) if token[0] == '"']
        self.chunks = [(name, Chunk(part)) for name, part in statements(block)]


def _bound(tokens):
    """Names that get a value of their own, and macros' parameters."""
    for at, token in enumerate(tokens):
        if token in ('#declare', '#local'):
            yield tokens[at + 1]
        elif token == '#for':
            yield tokens[at + 2]
        elif token == '#macro':
            yield from tokens[at + 3:tokens.index(')', at)]


read = lru_cache(None)(Text)


class Model:
    """A screen's text and all that it includes."""

    def __init__(self, texts):
        texts = [read(text) for text in texts]
        self.defined, self.loose, self.defaults = {}, [], {}
        for text in texts:
            for name, chunk in text.chunks:
                self.defined.setdefault(name, []).append(chunk)
        self.loose = self.defined.pop('', [])
        for text in reversed(texts):  # the first that says it is right
            self.defaults |= text.defaults
        self.bound = set().union(*(text.bound for text in texts)) | BAKERS
        self.strings = ' '.join(string for text in texts for string in text.strings)  # the renderer reads what it may not need

    def used(self, switches, called=(), hotspots=False):
        """All text that makes a state, and what else is called. A switch without a value may have any."""
        given = self.defaults | switches
        known = {name: value for name, value in given.items() if name not in self.bound and value is not None}
        read, todo, texts = {}, set(called), []
        for chunk in self.loose:
            text, words = chunk.read(known, hotspots)
            texts.append(text)
            todo |= words
        while todo := todo - read.keys():
            found = set()
            for name in todo:
                chunks = [chunk.read(known, hotspots) for chunk in self.defined.get(name, [])]
                value = f'{name}={given[name]}' if name in given else ''
                read[name] = '\n'.join([value, *(text for text, _ in chunks)])
                found.update(*(words for _, words in chunks))
            todo = found
        return '\n'.join(filter(str.strip, texts + [read[name] for name in sorted(read)]))


def defined(line):
    """The names that a line of a state's text gives a meaning, perhaps only under a condition."""
    return re.findall(r'#(?:declare|macro) (\w+)', line)


def own_names(text, base):
    """All names that the text of a state needs for what its base has not: for what stands there only now, and for what a
    switch shows, turns or moves."""
    words, needs = re.compile(r'[A-Za-z_]\w*'), {}
    for line in text.split('\n'):
        for name in defined(line):
            needs.setdefault(name, set()).update(words.findall(line))
    todo = set(Counter(words.findall(text)) - Counter(words.findall(base)))
    for switch in re.findall(r'(?m)^(\w+)=', '\n'.join(set(text.split('\n')) - set(base.split('\n')))):
        for thing in re.findall(rf'\w+ \( [^(){{}}]*\b{switch}\b|{{[^{{}}]*\b{switch}\b[^{{}}]*', text) + depending(text, switch):
            todo.update(words.findall(thing))
    found = set()
    while todo:
        found |= todo
        todo = set().union(*(needs.get(name, ()) for name in todo)) - found
    return found


def depending(text, switch):
    """What stands between each #if that asks for a switch and its #end."""
    found, begun = [], []
    for mark in re.finditer(r'#(if|ifdef|ifndef|for|while|switch|macro|end)\b([^#{\n]*)', text):
        if mark[1] != 'end':
            begun.append((mark.start(), 'if' in mark[1] and re.search(rf'\b{switch}\b', mark[2])))
        elif begun:
            start, asks = begun.pop()
            if asks:
                found.append(text[start:mark.start()])
    return found
