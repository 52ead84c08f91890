using System.Globalization;

namespace Quorvin.Engine;

/// Knows where a line may end, and where readers prefer it. Japanese has no spaces, so phrases are recognized by their scripts.
static class Phrases
{
    public const string Pauses = "、。！？…」』）：.,!?:", SentenceEnds = "。！？.!?", ClosingBrackets = "」』）";

    const string NeverFirst = "、。，．,.・：；:;？！?!)）」』】〉》〕］]}”’ーぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ々ゝゞ%％℃…‥～";
    const string NeverLast = "(（「『【〈《〔［[{“‘￥¥＃#";

    /// Particles that end a phrase after a word in another script, and the beginnings of hiragana that only look like one: 上がる.
    static readonly (string Particle, string GoesOn)[] ParticleRules =
    [
        ("が", "るりれろらはけ"), ("は", "しじるりがば"), ("に", "はもだかぎ"), ("で", "すもはきしのなねるごあ"), ("と", "もしのはるりすさうかれろじばびいき"),
        ("も", "とらのるりろうちぐえ"), ("へ", "のはもと"), ("から", "はのもだでこな"), ("まで", "はのもでに"),
    ];

    /// Hiragana words that begin a phrase, and the possible endings of the text before them.
    static readonly string[] Beginnings = ["こと", "とき", "ところ", "くださ", "ほう", "もの", "あと", "わけじゃ", "わけに", "ごほうび"];
    const string Endings = "るたいうくすつぬぶむぐなてでの";

    /// A compound verb is one word: the possible endings of its first verb, and the beginnings of the second. 思い出す
    const string FirstVerbs = "いきぎしちびみりえけげせてねべめれ", SecondVerbs = "出終込分付切替直始続返上取合";

    /// A katakana word up to this length stays in one piece, because it fits in every line.
    const int ShortWord = 5;

    /// Whether a line may end there at all.
    public static bool MayBreak(string text, int before, int at)
    {
        char last = text[before], next = text[at];
        if (next == '…' && (last == '　' || SentenceEnds.Contains(last))) return true;        // the next sentence begins with it
        if (last == '…' && text.AsSpan(0, before).TrimEnd('…') is [] or [.., '。' or '！' or '？' or '「' or '　' or '\n']) return false;
        if (char.IsWhiteSpace(next) || NeverFirst.Contains(next) || NeverLast.Contains(last)) return false;
        if (char.IsWhiteSpace(last) || last == '—') return true;
        if (last == '-') return before > 0 && char.IsLetter(text[before - 1]);
        if (char.IsDigit(last) && IsWide(next)) return false;       // a number stays together with its unit
        if (IsKatakana(last) && IsKatakana(next) && KatakanaAround(text, at) <= ShortWord) return false;
        return IsWide(last) || IsWide(next);
    }

    /// One of these marks is in front of it, so a reader pauses there.
    public static bool PauseAt(string text, int before, int at, string pauses) =>
        !StaysWithBracket(text, before, at) && text.AsSpan(0, before + 1).TrimEnd() is [.., var end] && pauses.Contains(end);

    /// A new phrase begins there. Particles and endings are hiragana, so a phrase begins when another script follows them. "お"
    /// and "ご" belong to the word after them, and "を" always ends a phrase.
    public static bool BeginAt(string text, int before, int at)
    {
        if (BeginsInHiragana(text, before, at)) return true;
        if (StaysWithBracket(text, before, at)) return false;
        char last = text[before], next = text[at];
        if (SecondVerbs.Contains(next) && FirstVerbs.Contains(last) && before > 0 && IsWide(text[before - 1]) && !IsHiragana(text[before - 1])) return false;
        return !IsWide(last) || char.IsWhiteSpace(last) || Pauses.Contains(last) || last == 'を'
            || IsHiragana(last) && !IsHiragana(next) && last is not ('お' or 'ご');
    }

    /// A particle follows.
    static bool StaysWithBracket(string text, int before, int at) => ClosingBrackets.Contains(text[before]) && IsHiragana(text[at]);

    static bool BeginsInHiragana(string text, int before, int at)
    {
        char next = text[at];
        if (!IsHiragana(text[before]) || !IsHiragana(next) || next == 'ん') return false;
        var read = text.AsSpan(0, before + 1);
        foreach (var (particle, goesOn) in ParticleRules)
            if (read.EndsWith(particle) && read[..^particle.Length] is [.., var end] && !IsHiragana(end)
                && (char.IsLetterOrDigit(end) || ClosingBrackets.Contains(end)))
                return !goesOn.Contains(next);
        return Endings.Contains(text[before]) && Array.Exists(Beginnings, word => text.AsSpan(at).StartsWith(word));
    }

    public static bool IsHiragana(char c) => c is >= 'ぁ' and <= 'ゟ';

    static bool IsKatakana(char c) => c is >= 'ァ' and <= 'ヺ' or 'ー';

    /// The length of the katakana word at this place.
    static int KatakanaAround(string text, int at)
    {
        int first = at, end = at;
        while (first > 0 && IsKatakana(text[first - 1])) first--;
        while (end < text.Length && IsKatakana(text[end])) end++;
        return end - first;
    }

    static bool IsWide(char c) => c >= '\u2e80' && char.GetUnicodeCategory(c) != UnicodeCategory.Surrogate;
}
