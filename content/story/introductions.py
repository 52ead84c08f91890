"""The notation of introductions.txt."""


def as_story(lines):
    """Converts the lines of source/introductions.txt to the form of a .story file."""
    music, ask, who = {"": 43, "evening": 206, "night": 210}, "", ""
    for line in lines:
        word, _, rest = line.partition(" ")
        if word == "?":
            ask = line
        elif word == "@":
            if who and answer != "end":
                yield "end"
            who, place, body = rest.split()
            place, *how = place.split("/")
            answer, there, hops, thing, acts = None, False, False, None, False
            yield from (f"@ Introduce/i{int(who):03}-001 | | introduction | | ", f"bg {place} {' '.join(how)}",
                        f"bgm {music[next((word for word in how if word in music), '')]}")
        elif word == "thing":
            thing = line
        elif word in ("N", "P", "fx", "body", "face", "crowd"):
            if word == "N" and thing:
                yield thing
                thing = None
            yield line
        elif word == "hop":
            hops = True
        elif word == "moment":
            acts = True
            yield f"moment {who} {rest}"
        elif word == "+":
            there = True
            yield f"+ {who} C {body} {rest}"
        elif word == "-":
            there = False
            yield f"- {who}"
        elif word == "end":
            yield (answer := word)
        elif word and word != "#":
            if not there and (not acts or word[:-1]):
                yield f"+ {who} C {body} {word[-1]}"
                there = True
            if answer is not None and word[:-1] not in ("", answer):
                yield from [ask] * (word[0] == "1") + [word[0] + ">"]
            if hops:
                yield f"hop {who}"
            if thing:
                yield thing
            hops, thing = False, None
            answer = word[:-1] or answer or ""
            yield f"{who}{word[-1]} {rest}"
    if answer != "end":
        yield "end"
