using Quorvin.TownMap.Data;
using Quorvin.WanderingSpace;
using static Quorvin.TownMap.CharacterAllocator;

namespace Quorvin.Scene.MyPage;

/// How the girls at home celebrate a victory. Each has one line about it, and says it once.
public static class Cheering
{
    const string WinVoice = "voice_052", HeardKey = "TriumphCheersHeard";
    const int LongestLine = 20;

    /// Prefers to break a long line at the end of a sentence, unless a comma is this many times closer to the middle.
    const int BesideSentence = 4;

    /// She speaks of the victory first, and of her day when the player taps her. Girls who aren't in the club only speak of their day.
    public static SpotCharacterData Of(SpotCharacterData girl, Triumph triumph)
    {
        if (girl.MobSerif is not { } line || !Player.Character.HasGirl(line.profileId)) return girl;
        var glad = line with { motion = line.motion == (int)Motion.Stand ? (int)Motion.Happy : line.motion };
        string victory = $"{triumph.kind}{triumph.number}.{triumph.endAt}", name = $"{line.profileId}";
        if (Heard(victory).Contains(name) || AudioManager.I.ProfileLine(line.profileId, WinVoice)?.Text is not { Length: > 0 } words) return new(glad);
        return new(glad with { serifBeforeTap = InTwoLines(words), serifAfterTap = line.serifBeforeTap, facialBeforeTap = MobSerif.Laughing })
        {
            Afterwards = () =>
            {
                Preferences.SetString(HeardKey, string.Join(' ', [victory, .. Heard(victory), name]));
                return new(glad);
            },
        };
    }

    /// The girls who have spoken of this victory already.
    static string[] Heard(string victory) => Preferences.GetString(HeardKey).Split(' ') is [var last, .. var girls] && last == victory ? girls : [];

    /// Lines about a match are longer than other lines at home.
    static string InTwoLines(string words)
    {
        int[] begins = [.. Enumerable.Range(1, words.Length - 1).Where(i => words[i - 1] is ' ' or '　' or '、' or '。' && words[i] is not ('　' or '」'))];
        if (words.Length <= LongestLine || begins.Length == 0) return words;
        int second = begins.MinBy(begin => Math.Abs(begin - words.Length / 2) + (words[begin - 1] == '、' ? BesideSentence : 0));
        return $"{words[..second].TrimEnd()}\n{words[second..]}";
    }
}
