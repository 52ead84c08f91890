"""Writes the script of a drama."""
import re, sys

from people import CAST, CONTENT, EXPRESSION, FACE, number, person, spoken
from tables import write
from wording import split2, wrap_en, wrap_ja

MOBS = CONTENT / "layouts/Episode/Mob"
SEASON = re.compile("(-cloudy|-spring|-summer|-autumn|-winter)+$")
OUTFITS = ["match", "practice", "school", "track", "summer", "festival", "suit", "apron", "samue", "kid", "coach", "work"]
ARMS = ["rest", "cheer", "bat", "glove", "wave", "folded", "sit", "bow", "rice", "halves",
        "wave-high", "wave-cool", "cheer-high", "glove-high", "toss", "shoulder", "chin", "nape"]      # these are the same for everybody
POS = {"LL": -470, "L": -330, "C": 0, "R": 330, "RR": 470, "BL": -115, "BC": 1, "BR": 115}
FAR = 0.74      # the size of girls who stand behind the others
BESIDE, APART = 190, 350                 # the position of the answers beside one girl, and of two girls beside the answers
ROW, BESIDE_ROW = (-520, -240, 40), 410 # the positions of three girls, and of the answers beside them
BACK = 0.82     # the size of three girls, who step back to have room
RIM = {"2": (8, 7), "3": (10, 9)}  # in the evening and at night, the outline towards the middle is lit
TIME = {"": ("1", "Daylight"), "evening": ("2", "Sunset"), "night": ("3", "Night")}


class Drama:
    def __init__(self, head):
        self.file, self.id, self.kind, self.title, self.title_en = [p.strip() for p in head.split("|")]
        self.out, self.en, self.stage, self.at, self.bg = ["label:start"], [], {}, {}, None
        self.cast, self.places, self.speaker, self.depth, self.zoomed = [], [], None, 0, False
        self.thing, self.mob = None, 0     # for how many more lines the thing is visible; the visible group of people in the distance
        self.cut, self.shown, self.picture = False, (), None       # whether a picture hides the stage; who is on this picture, and its name
        # the window comes first, so that the text is in front of it
        self.put('messageWindow speaker="", thumbnailId=0, windowId=1', "messageWindowOff", "text name=talk",
                 "parent child=talk, parent=MessageWindowBase, inherit=2",
                 'textConfig target=talk, x=0, y=-248, w=1010, h=132, size=28, lineSpacing=1.2, color=263a66ff')

    def put(self, *lines):
        self.out += ["  " * self.depth + line for line in lines]

    def text(self, text, english, speaker_en):
        self.put(f'textSet target=talk, text="{"<br>".join(wrap_ja(text))}", typeWriter=true', "input")
        self.en.append((len(self.en) + 1, "<br>".join(wrap_en(english)), speaker_en))
        if self.thing:
            self.thing -= 1
            if self.thing == 0:
                self.put("prefabPlay target=thing, state=Out")

    def window(self, speaker, thumb, window, face="01"):
        if self.speaker != (speaker, thumb, window, face):
            look = f", faceId={face}" if thumb and face != "01" else ""
            self.put(f'messageWindow speaker="{speaker}", thumbnailId={thumb}{look}, windowId={window}')
            self.speaker = (speaker, thumb, window, face)

    def zoom(self, scale, x, seconds):
        # as far to the side as the background allows, at the height of the faces
        x, y = -max(-1, min(1, x / 330)) * 640 * (scale - 1), -100 * (scale - 1)
        move = f"duration={seconds:g}, easeType=InOutSine"
        self.put(f"scale target=DirarorevBaseObject, x={scale:g}, y={scale:g}, {move}", f"move target=DirarorevBaseObject, x={x:g}, y={y:g}, {move}")
        self.zoomed = scale != 1

    def body(self, look):
        outfit, _, arms = look.partition(".")
        more, number = divmod(ARMS.index(arms or "rest"), 10)
        return more * 1000 + (OUTFITS.index(outfit) + 1) * 10 + (number + 1) % 10

    def look(self, who, body=None, face=None):
        before = self.stage[who]
        self.stage[who] = [body or before[0], face or before[1]]
        if self.stage[who] != before:
            self.put("charaChangeFaceBody target={}, bodyId={}, faceId={}".format(who, *self.stage[who]))

    def line(self, line):
        word, _, rest = line.partition(" ")
        args = rest.split()
        if m := re.fullmatch(r"([og]?\d\d)([nlsruzytbwc])", word):
            self.speak(person(m[1]), spoken(m[2], rest)[0], rest)
        elif word == "P":
            self.window("{_USERNAME}", 0, 1)
            self.text(*split2(rest), "{_USERNAME}")
        elif word == "N":
            self.window("", 0, 2)
            self.text(*split2(rest), "")
        elif word == "X":
            names, _, rest = rest.partition(":")
            name, _, name_en = names.partition("/")
            self.window(name.strip(), 0, 1)
            self.text(*split2(rest), name_en.strip())
        elif word == "bg":
            self.go(*args)
        elif word == "fx":
            self.fill_air(args[0])
        elif word == "shot":
            self.close_up(person(args[0]), *args[1:])
        elif word == "moment":
            self.show_moment(person(args[0]), *args[1:])
        elif word == "see":
            self.show_picture(f"Effect_{args[0]}", *map(person, args[1:]))
        elif word == "thing":
            self.show_thing(args[0], int(args[1]) if len(args) > 1 else 1)
        elif word == "crowd":
            self.call_people(int(args[0]))
        elif word == "play":
            self.cut_away()
            self.put(f"prefabPlay target=air, state={args[0]}", f"wait {args[1]}")
        elif word == "back":
            self.come_back()
        elif word == "+":
            self.enter(*args)
        elif word == "-":
            self.leave(person(args[0]))
        elif word == "body":
            self.come_back()
            self.look(person(args[0]), body=self.body(args[1]))
        elif word == "face":
            self.come_back()
            self.look(person(args[0]), face=FACE[args[1]][0])
        elif word == "hop":
            self.put(f"punchPosition target={person(args[0])}, y=40, duration=0.4, vibrato=2, elasticity=0, easeType=OutQuad")
        elif word == "zoom":
            self.zoom(float(args[0]), POS[args[1]] if len(args) > 1 else 0, float(args[2]) if len(args) > 2 else 1.5)
        elif word == "shake":
            self.put("shakePosition target=bg, x=14, y=14, duration=0.5, easeType=Linear")
        elif word == "bgm":
            self.put(f"playBgm bgmNo={int(args[0])}, fade=true")
        elif word == "stopbgm":
            self.put("stopBgm")
        elif word in ("se", "loop"):
            self.put(f"playSe seNo={int(args[0])}" + (", loop=true" if word == "loop" else ""))
        elif word == "stopse":
            self.put("stopSe")
        elif word == "reward":
            self.put("textClear target=talk", "reward")
        elif word == "wait":
            self.put(f"wait {args[0]}")
        elif word == "?":
            self.ask([split2(option) for option in rest.split("//")])
        elif m := re.fullmatch(r"([123])>", word):
            self.answer(int(m[1]))
        elif word == "end":
            self.depth -= 1
            self.put("endif")
            self.speaker = None
            self.stage = {w: [s[0], "?"] for w, s in self.stage.items()}
        else:
            sys.exit(f"{self.file}: {line}")

    def close_up(self, who, pose, face="r", outfit="match"):
        self.show_picture(f"CloseUp_{who}_{pose}_{EXPRESSION[face]}_{outfit}", who)

    def show_moment(self, who, pose, face="n", outfit="match", place=None):
        time = {"1": "day", "2": "evening", "3": "night"}[self.time]
        self.show_picture(f"Moment_{who}_{pose}_{EXPRESSION[face]}_{outfit}_{time}_{place or self.bg}", who)

    def show_thing(self, name, lines):
        self.come_back()
        self.take_off_thing()
        x = next((x for x in (0, POS["R"], POS["L"]) if all(abs(x - other) > 200 for other in self.at.values())), None)
        if x is None:
            sys.exit(f"{self.file}: there is no room for {name}")
        self.put(f"prefabBG file=Episode/Prefab/Thing_{name}, name=thing, x={x}, y=0, sz=1", "prefabShow name=thing, visible=true")
        self.thing = lines

    def take_off_thing(self):
        if self.thing is not None:
            self.put("prefabOff name=thing")
        self.thing = None

    def call_people(self, group):
        for number, visible in ((self.mob, "false"), (group, "true")):
            if number:
                self.put(f"mob target=bg, mobNo={number}, visible={visible}")
        self.mob = group

    def show_picture(self, file, *people):
        self.cast += people
        self.close_window()
        name = "shot2" if self.picture == "shot1" else "shot1"
        self.put(f"prefabBG file=Episode/Prefab/{file}, name={name}, x=0, y=0, sz=1", f"prefabShow name={name}, visible=true")
        self.cut_away()         # after the new picture has appeared, so that nothing is visible between two of them
        self.picture, self.shown = name, people

    def cut_away(self):
        """Hides the girls and the text, which would cover the picture."""
        self.close_window()
        self.take_off_picture()
        if not self.cut:
            self.put(*(f"charaShow target={who}, false" for who in self.stage))
        self.cut = True

    def take_off_picture(self):
        if self.picture:
            self.put(f"prefabOff name={self.picture}")
        self.shown, self.picture = (), None

    def come_back(self):
        if not self.cut:
            return
        self.close_window()
        self.put(*(f"charaShow target={who}, true" for who in self.stage))
        self.take_off_picture()
        self.cut = False

    def speak(self, who, face, words):
        self.cast.append(who)
        if who in self.shown:
            self.window(CAST[who]["name"], 0, 1)
        elif who in self.stage and not self.cut:
            self.look(who, face=face)
            self.window(CAST[who]["name"], 0, 1)
        else:
            self.window(CAST[who]["name"], number(who), 1, face)
        self.text(*split2(words), CAST[who]["latin"])

    def go(self, place, *how):
        time = next((word for word in how if word in TIME), "")
        group = next((int(word) for word in how if word.isdigit()), 0 if "alone" in how or time == "night" else 1)
        self.mob = group if (MOBS / f"{SEASON.sub('', place)}.xml").exists() else 0
        mob = f", mobNo={self.mob}" if self.mob else ""
        self.places.append(place)
        if self.bg:
            self.clear_stage()
            self.cut = False
        time = TIME[time][0]
        self.put(f"prefabBG file=Episode/Prefab/BG_{place.replace('-', '_')}, name=bg, x=0, y=0, sz=1, backgroundTime={time}{mob}",
                 "prefabShow name=bg, visible=true", "fade inout=true, duration=0.8, color=000000ff", "wait 0.8")
        self.bg, self.time, self.air = place, time, False

    def clear_stage(self):
        self.put("messageWindowOff", "textClear target=talk", "fade inout=false, duration=0.5, color=000000ff", "wait 0.6")
        for who in self.stage:
            self.put(f"charaOff target={who}")
        self.put("prefabOff name=bg")
        self.take_off_picture()
        self.take_off_thing()
        if self.air:
            self.put("prefabOff name=air")
        if self.zoomed:
            self.zoom(1, 0, 0)
        self.stage, self.at, self.speaker = {}, {}, None

    def fill_air(self, effect):
        self.come_back()
        light = self.out[-2:] if self.out[-2].startswith("fade inout=true") else []       # the effect has to be there when the place fades in
        del self.out[len(self.out) - len(light):]
        if self.air:
            self.put("prefabOff name=air")
        if self.mob == 1 and effect not in ("rainy", "wind", "calm"):       # the effect has its own people, or the weather keeps them at home
            self.call_people(0)
        self.put(f"prefabBG file=Episode/Prefab/Effect_{effect}, name=air, x=0, y=0, sz=1")
        if self.stage:
            self.put("order target=air, order=1")       # behind the girls on stage, just in front of the place
        self.put("prefabShow name=air, visible=true")
        self.out += light
        self.air = True

    def enter(self, word, side, *how):
        run = how[-1:] == ("run",)
        body, face, *_ = *(how[:-1] if run else how), "", ""
        self.come_back()
        who, pos = person(word), POS[side]
        if who in self.stage or pos in self.at.values():
            sys.exit(f"{self.file}: {word} {side}: this one or somebody at this place has not left yet")
        body, face = self.body(body) if body else 31, FACE[face or "n"][0]
        # if the window still shows the name of somebody invisible, it would look like the new girl's name
        if self.speaker and self.speaker[0] not in ("", "{_USERNAME}", *(CAST[other]["name"] for other in self.stage)):
            self.close_window()
        self.at[who], self.stage[who] = pos, [body, face]
        self.cast.append(who)
        light = f", rimLight={RIM[self.time][pos > 0]}" if self.time in RIM else ""
        size = f" sx={FAR}, sy={FAR}," if side[0] == "B" else ""
        x, color = (pos, "ffffff00") if not run else ((-1 if pos < 0 else 1) * 900, "ffffffff")
        self.put(f"chara target={who}, charaId={number(who):05d}, bodyId={body}, faceId={face}, x={x}, y=0,{size} color={color}{light}",
                 f"charaShow target={who}, true")
        if run:
            self.put("playSe seNo=334", f"move target={who}, x={pos}, y=0, duration=0.5, easeType=OutCubic", "wait 0.5")
        else:
            self.put(f"prefabColor target={who}, duration=0.3, color=ffffffff", "wait 0.3")

    def close_window(self):
        self.put("messageWindowOff", "textClear target=talk")
        self.speaker = None

    def leave(self, who):
        del self.stage[who], self.at[who]
        if not self.cut:
            self.put(f"prefabColor target={who}, duration=0.3, color=ffffff00", "wait 0.3")
        self.put(f"charaOff target={who}")

    def ask(self, options):
        self.come_back()
        # the last words of somebody who has left would seem to come from a girl on stage
        gone = {CAST[who]["name"] for who in self.cast} - {CAST[who]["name"] for who in self.stage}
        if self.speaker and self.speaker[0] in gone and not self.speaker[1]:
            self.close_window()
        # the girls step aside for the answers, until one is chosen
        row = sorted(self.at, key=self.at.get)
        x, self.aside = 0, {}
        if len(row) == 1:
            self.aside = {row[0]: self.at[row[0]] or POS["L"]}
            x = -BESIDE if self.aside[row[0]] > 0 else BESIDE
        elif len(row) == 2:
            self.aside = dict(zip(row, (-APART, APART)))
        elif row:
            self.aside, x = dict(zip(row, ROW, strict=True)), BESIDE_ROW
        self.step_aside(self.aside, BACK)
        texts = ", ".join(f'text{i}="{o[0]}"' for i, o in enumerate(options, 1))
        self.put(f"selector num={len(options)}, imageId=001,{f' x={x},' if x else ''} {texts}")
        self.en += [(len(self.en) + i, o[1], "") for i, o in enumerate(options, 1)]
        self.options, self.before = len(options), {w: list(s) for w, s in self.stage.items()}

    def step_aside(self, places, size):
        self.put(*(f"move target={who}, x={x}, y=0, duration=0.4, easeType=OutCubic" for who, x in places.items()))
        if len(places) == len(ROW):
            behind = {POS[side] for side in POS if side[0] == "B"}
            self.put(*(f"scale target={who}, x={size}, y={size}, duration=0.4, easeType=OutCubic" for who in places if self.at[who] not in behind))

    def answer(self, n):
        if n > 1:
            self.depth -= 1
        self.put("if _SELECTION == 1" if n == 1 else f"elif _SELECTION == {n}" if n < self.options else "else")
        self.depth += 1
        self.step_aside({who: self.at[who] for who in self.aside}, 1)
        self.speaker = None
        # the faces may differ after each answer, so they are set again with the next line
        self.stage = {w: [s[0], s[1] if n == 1 else "?"] for w, s in self.before.items()}

    def save(self, folder):
        self.put("stopBgm", "stopSe", "exit")       # without a fade, because the next screen fades in over the last picture
        (folder / self.file).parent.mkdir(exist_ok=True)
        (folder / f"{self.file}.txt").write_text("\n".join(self.out) + "\n", "utf-8")
        write(folder / f"{self.file}.en.csv", ["no", "text", "speaker"], self.en)
        return [self.id, self.file, self.kind, self.title, self.title_en, " ".join(dict.fromkeys(self.cast)),
                self.places[0], sum(1 for e in self.en)]
