"""Breaks texts into the lines of a text window, and unifies their punctuation."""
import re, sys, unicodedata
from itertools import combinations


def width(text):
    text = text.replace("{_USERNAME}", "監" * 7).replace("{_SCHOOLNAME}", "校" * 8)
    return sum(1 if unicodedata.east_asian_width(c) in "WFA" else 0.5 for c in text)


def wrap_ja(text, limit=36):
    """Breaks a text into lines. If possible they end with a sentence and are equally long; otherwise they are full, except for the last one."""
    lines = []
    while width(text) > limit:
        count = -(-width(text) // limit)
        aim, best = width(text) / count, None
        for i in range(2, len(text)):
            first = width(text[:i])
            if first > limit:
                break
            before, after = text[i - 1], text[i]
            if after in "、。！？」』）ー〜っゃゅょぁぃぅぇぉッャュョ々　" or before in "「『（" or re.search(r"\{[^}]*$", text[:i]):
                continue
            if after == "…" and before not in "。！？　" or before == "…" and (after == "…" or re.search(r"(^|[。！？　「])…+$", text[:i])):
                continue
            penalty = 0 if before in "。！？…　" else 6 if before == "、" else 20 if before in "」』" else 40
            if text[:i].count("「") > text[:i].count("」"):
                penalty += 12
            score = abs(first - (aim if penalty == 0 else max(aim, 0.8 * limit))) + penalty + (200 if width(text[i:]) > limit * (count - 1) else 0)
            score += 4 * max(0, 6 - width(text[i:]))
            if best is None or score < best[0]:
                best = (score, i)
        lines.append(text[:best[1]].rstrip("　"))
        text = text[best[1]:].lstrip("　 ")
    return lines + [text]


def width_en(text):
    """The width of an English text, in Japanese characters."""
    text = text.replace("{_USERNAME}", "U" * 8).replace("{_SCHOOLNAME}", "S" * 20)
    return sum(0.35 if c in " '`,.:;!|ijlI()[]" else 0.82 if c in "mwMW" else 0.67 if c.isupper() or c in "?0123456789" else 0.55 for c in text)


def wrap_en(text, limit=37):
    """Breaks a text into as few lines as possible. They are full or end with a sentence, and don't separate the first two words or the last word of a sentence."""
    words = text.split(" ")
    lonely = lambda line: re.search(r"[.!?][\"')]* ([^ ]*[^ .!?\"')] )?[^ ]*[^ .!?\"')]$", line)
    torn = lambda line, following: bool(lonely(line) or re.search(r"[^.!?\"')]$", line) and re.match(r"[^ ]*[.!?][\"')]*( |$)", following))

    def cost(lines):
        ends = sum(0 if line[-1] in ".!?\"')" else 4 if line[-1] in ",:;" else 8 for line in lines[:-1])
        gaps = sum((limit - width_en(line)) / (3 if line[-1] in ".!?\"')" else 1) for line in lines[:-1])
        return 100 * sum(map(torn, lines, lines[1:])) + ends + gaps + max(0, limit / 4 - width_en(lines[-1]))

    for count in range(len(words)):
        ways = ([" ".join(words[i:j]) for i, j in zip((0, *ends), (*ends, None))] for ends in combinations(range(1, len(words)), count))
        fitting = [lines for lines in ways if max(map(width_en, lines)) <= limit]
        if fitting:
            return min(fitting, key=cost)
    sys.exit(f"too long a word: {text}")


def ja(text):
    text = text.strip().replace("!", "！").replace("?", "？").replace("~", "〜").replace("(", "（").replace(")", "）")
    text = re.sub(r"…+", "……", text)
    text = re.sub(r"([！？]) +", r"\1", text)
    return re.sub(r"([！？])(?=[^！？」』）。、…　〜])", r"\1　", text)


def split2(text):
    left, sep, right = text.partition("|")
    if not sep:
        sys.exit(f"no English: {text}")
    return ja(left), right.strip()
