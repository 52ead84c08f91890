/*
 * Holds the vocabulary against which DramaReader checks the commands of a script. Keys is written
 * compactly, with commands that accept the same keys in one group, and is split at spaces into one
 * set for each command name. KeysOf returns that set, or null, which the reader reports as an
 * unknown command. For a name that ends in _BS it drops these three characters: move_BS gets the
 * keys of move and bgmElapsedTime, in a new set that leaves the table as it is.
 */
namespace Quorvin.Pack;

/// The keys that each command of a drama accepts; "*" stands for a single word or a declaration.
static class DramaCommands
{
    /// <summary>
    /// Some lists are extended below, and the addition must begin with a space: without it, the
    /// last key of Tween and 'anchor' would become 'seanchor'. Case matters in the sets, which is
    /// why both outline and outLine are listed.
    /// </summary>
    const string
        Tween = "target x y z duration from loopCount loopType easeType se",
        Chara = "target name charaId bodyId faceId x y flip rz sx sy color rimLight blur bloom",
        Sprite = "name target file x y w h flip sx sy rz color anchor",
        Prefab = "file name target x y z rx ry rz sx sy sz backgroundTime mobNo fadeRatio visible",
        Balloon = "name target x y text size lineSpacing outline outLine color outlineColor outLineColor alignment tail type visible duration typeWriter seNo",
        Choice = "num imageId x y text1 text2 text3 text4 fontSize1 fontSize2 fontSize3 fontSize4 "
            + "fontStyle1 fontStyle2 fontStyle3 fontStyle4 fontColor1 fontColor2 fontColor3 fontColor4",
        Voice = "characterId soundId cueName systemVoiceId eventId storyNo no duck";

    /// <summary>
    /// A name may occur in one group only, because ToDictionary throws for a second one. As an
    /// example, jump accepts the ten keys of Tween and its own two, power and numberJumps. The "*"
    /// is stored like a key; where the reader finds it, it accepts single words and also keys that
    /// aren't listed, so add it only to commands that need this freedom.
    /// </summary>
    static readonly Dictionary<string, HashSet<string>> Keys = new (string Names, string Keys)[]
    {
        ("start input skipInput stopBgm pauseBgm resumeBgm stopSe stopVoice endBgmSync "
            + "allOff loadingShow loadingOff ignoreTextSpeed messageWindowOff random", ""),
        ("wait var varSet", "*"),
        ("move", Tween + " anchor storyTitleDelay"), ("rotate scale", Tween),
        ("punchPosition punchRotation punchScale", Tween + " vibrato elasticity"),
        ("shakePosition shakeRotation shakeScale", Tween + " vibrato randomness"),
        ("jump", Tween + " power numberJumps"), ("color prefabColor textFlexColor", "target duration color rootName se"), ("abortTween", "target"),
        ("chara charaChangeFaceBody charaOff charaChangeRimLight", Chara), ("charaShow", Chara + " *"),
        ("playBgm", "bgmNo fade sync"), ("playSe", "seNo loop"), ("soundPlay", "se voice loop useCsv"),
        ("playVoiceSystem playVoiceProfile playVoiceCard playVoiceTutorial playVoiceDirarorev", Voice),
        ("fade", "inout duration color"), ("bgColor", "color"), ("imageEffect", "type blur bloom *"), ("flipChange", "target flip"), ("logSet", "text"),
        ("uiOff", "target"), ("prefabPlay", "target state"),
        ("text", "name"), ("textSet", "target text typeWriter voice csv"), ("textClear textOff", "target"),
        ("messageWindow", "speaker thumbnailId faceId windowId"),
        ("textConfig", "target x y w h sx sy rz color font style size lineSpacing outline outLine outlineColor outLineColor"),
        ("sprite spriteEmpty texChange spriteOff", Sprite), ("spriteShow", Sprite + " *"), ("mask maskOff", "name target file x y w h flip sx sy rz"),
        ("parent", "child parent inherit"), ("order", "target order"), ("selector", Choice), ("reward", "background"), ("situationCard", "name id"),
        ("textFlex textFlexShow textFlexSet textFlexPosition textFlexTail textFlexClear textFlexOff", Balloon),
        ("prefab prefabBG prefabShow prefabOff bgSetFadeIn bgSetFadeOut changeBgTime mob", Prefab),
    }.SelectMany(group => group.Names.Split(' ').Select(name => (name, group.Keys))).ToDictionary(c => c.name, c => c.Keys.Split(' ').ToHashSet());

    /// Null for an unknown command. A synchronized command also accepts its time.
    public static HashSet<string>? KeysOf(string name) =>
        name.EndsWith("_BS") ? Keys.GetValueOrDefault(name[..^3])?.Append("bgmElapsedTime").ToHashSet() : Keys.GetValueOrDefault(name);
}
