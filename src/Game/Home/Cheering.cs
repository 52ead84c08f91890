using Quorvin.TownMap.Data;
using Quorvin.WanderingSpace;
using static Quorvin.TownMap.CharacterAllocator;

namespace Quorvin.Scene.MyPage;

/// How the girls at home celebrate. Each has one thing to say of a victory, and says it once.
public static class Cheering
{
    const string WinVoice = "voice_052", HeardKey = "TriumphCheersHeard";
    const int LongestLine = 20;

    /// A long line is broken at the end of a sentence, unless a comma is so much nearer to its middle.
    const int BesideSentence = 4;

    /// She speaks of the victory first, and of her day when she is asked. Whoever isn't in the club has her day only.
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

    /// Who has spoken of it already.
    static string[] Heard(string victory) => Preferences.GetString(HeardKey).Split(' ') is [var last, .. var girls] && last == victory ? girls : [];

    /// What is said after a match is longer than what is said in a room.
    static string InTwoLines(string words)
    {
        int[] begins = [.. Enumerable.Range(1, words.Length - 1).Where(i => words[i - 1] is ' ' or '　' or '、' or '。' && words[i] is not ('　' or '」'))];
        if (words.Length <= LongestLine || begins.Length == 0) return words;
        int second = begins.MinBy(begin => Math.Abs(begin - words.Length / 2) + (words[begin - 1] == '、' ? BesideSentence : 0));
        return $"{words[..second].TrimEnd()}\n{words[second..]}";
    }
}
