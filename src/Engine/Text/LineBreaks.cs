using System.Globalization;

namespace Quorvin.Engine;

/// Finds the lines of a text. They end where a reader pauses, if that costs no further line. Else English breaks between
/// words, and Japanese between phrases for no further line, or one for which there is room; at last between any two characters
/// but for punctuation, small kana and brackets.
static class LineBreaks
{
    const string NeverFirst = "、。，．,.・：；:;？！?!)）」』】〉》〕］]}”’ーぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ々ゝゞ%％℃…‥～";
    const string NeverLast = "(（「『【〈《〔［[{“‘￥¥＃#";
    const string ClosingBrackets = "」』）";
    const string Pauses = "、。！？…」』）.,!?", SentenceEnds = "。！？.!?";

    /// How much of a line must be full for it to end early with a phrase.
    static readonly float[] fullEnough = [0.6f, 0.45f, 0.3f, 0.2f, 0.1f];

    /// Where a line rather ends, the best first, and how much of it must be full.
    static readonly (string Pauses, float Enough)[] rests = [(SentenceEnds, 0.45f), (Pauses, 0.45f), (Pauses, 0.3f)];

    /// Particles that end a phrase behind a word in another script, and how the hiragana begins that only seem to do so: 上がる.
    static readonly (string Particle, string GoesOn)[] particles =
    [
        ("が", "るりれろらはけ"), ("は", "しじるりがば"), ("に", "はもだかぎ"), ("で", "すもはきしのなねるごあ"), ("と", "もしのはるりすさうかれろじばびいき"),
        ("も", "とらのるりろうちぐえ"), ("へ", "のはもと"), ("から", "はのもだでこな"), ("まで", "はのもでに"),
    ];

    /// Words in hiragana that begin something, and how what stands before them ends.
    static readonly string[] beginnings = ["こと", "とき", "ところ", "くださ", "ほう", "もの", "あと", "ごほうび"];
    const string Endings = "るたいうくすつぬぶむぐなてでの";

    /// A verb made of two is one word: how its first ends, and what its second begins with. 思い出す
    const string FirstVerbs = "いきぎしちびみりえけげせてねべめれ", SecondVerbs = "出終込分付切替直始続返上取合";

    /// Fewer characters than that look forgotten on a line, unless they begin a phrase.
    const int Company = 3;

    /// How much of a line must be full for it to end with a pause when that brings company.
    const float ShortPhrase = 0.15f;

    /// The glyph ranges of the lines when at most this width, for a font size of 1, fits into one. Returns that of the widest.
    /// <param name="room">For so many lines there is room.</param>
    public static float Find(ShapedText text, float width, List<Range> lines, bool mayTakeMore = false, int room = 0)
    {
        float widest = Fill(text, width, lines, 1, null, out int torn);
        if (lines.Count == 1 || width == float.MaxValue) return widest;
        int fewest = lines.Count, most = fewest + (mayTakeMore || room > fewest ? 1 : 0);
        float best = 1;
        for (int count = fewest; count == fewest || count <= most && torn > 0; count++)
        {
            foreach (var (pauses, enough) in rests)
            {
                widest = Fill(text, width, lines, enough, pauses, out int now);
                if (lines.Count == count && now == 0) return widest;
            }
            if (!text.Plain.Any(IsHiragana)) return FillWithCompany(text, width, lines);
            foreach (float enough in fullEnough)
            {
                Fill(text, width, lines, enough, null, out int now);
                if (lines.Count <= count && now < torn) (best, torn) = (enough, now);
            }
        }
        widest = Fill(text, width, lines, best, null, out _);
        return EndsAlone(text, lines) ? FillEvenly(text, width, lines, best) : widest;
    }

    /// Whether a word that is longer than a line goes on in the next.
    public static bool CutWord(ShapedText text, List<Range> lines)
    {
        for (int i = 1; i < lines.Count; i++)
        {
            int at = lines[i].Start.Value;
            if (at < text.Glyphs.Count && at == lines[i - 1].End.Value && !MayBreak(text.Plain, text.Glyphs[at - 1].Index, text.Glyphs[at].Index)) return true;
        }
        return false;
    }

    /// The last word has company on its line, if that costs no further one and cuts no other word. So has the last character of a text without blanks.
    static float FillWithCompany(ShapedText text, float width, List<Range> lines)
    {
        int fewest = 0;
        bool hasWords = text.Plain.Any(char.IsWhiteSpace);
        for (float share = 1; share > 0.45f; share -= 0.1f)
        {
            float widest = Fill(text, width * share, lines, 1, null, out _);
            if (fewest == 0) fewest = lines.Count;
            if (lines.Count > fewest || CutWord(text, lines)) break;
            var (first, count) = lines[^1].GetOffsetAndLength(text.Glyphs.Count);
            if (hasWords ? text.Glyphs.FindIndex(first, count, glyph => char.IsWhiteSpace(text.Plain[glyph.Index])) >= 0 : count > 1) return widest;
        }
        return Fill(text, width, lines, 1, null, out _);
    }

    static bool EndsAlone(ShapedText text, List<Range> lines)
    {
        if (lines.Count < 2) return false;
        var (first, count) = lines[^1].GetOffsetAndLength(text.Glyphs.Count);
        if (count is 0 or >= Company || first != lines[^2].End.Value) return false;
        var (before, at) = (text.Glyphs[first - 1].Index, text.Glyphs[first].Index);
        return !ClosingBrackets.Contains(text.Plain[before]) && !BeginsPhrase(text.Plain, before, text.Plain[at], null)
            && !BeginsInHiragana(text.Plain, before, at);
    }

    /// The last characters of a phrase don't stay behind alone, if that costs no further line.
    static float FillEvenly(ShapedText text, float width, List<Range> lines, float enough)
    {
        int fewest = lines.Count;
        float widest = Fill(text, width, lines, ShortPhrase, Pauses, out int torn);
        if (lines.Count == fewest && torn == 0) return widest;
        for (float share = 0.95f; share > 0.6f; share -= 0.05f)
        {
            widest = Fill(text, width * share, lines, enough, null, out _);
            if (lines.Count > fewest || CutWord(text, lines)) break;
            if (!EndsAlone(text, lines)) return widest;
        }
        return Fill(text, width, lines, enough, null, out _);
    }

    /// <param name="pauses">Phrases end only after one of these.</param>
    /// <param name="torn">How many phrases had to be parted.</param>
    static float Fill(ShapedText text, float width, List<Range> lines, float enough, string? pauses, out int torn)
    {
        torn = 0;
        lines.Clear();
        var glyphs = text.Glyphs;
        int start = 0, breakAt = -1, phraseAt = -1;
        float length = 0, solid = 0, lengthAtBreak = 0, lengthAtPhrase = 0, widest = 0;     // solid: without blanks at the end
        for (int i = 0; i < glyphs.Count; i++)
        {
            char c = text.Plain[glyphs[i].Index];
            if (c == '\n')
            {
                End(i, i + 1, solid);
                continue;
            }
            if (i > start && MayBreak(text.Plain, glyphs[i - 1].Index, glyphs[i].Index))
            {
                (breakAt, lengthAtBreak) = (i, solid);
                if (solid >= width * enough && MayPart(glyphs[i - 1].Index, glyphs[i].Index)) (phraseAt, lengthAtPhrase) = (i, solid);
            }
            length += glyphs[i].Advance;
            if (char.IsWhiteSpace(c)) continue;
            solid = length;
            if (solid <= width + 0.001f || i == start) continue;
            if (breakAt < 0) (breakAt, lengthAtBreak) = (i, length - glyphs[i].Advance);        // a word longer than the line
            if (phraseAt >= 0) (breakAt, lengthAtBreak) = (phraseAt, lengthAtPhrase);
            if (!MayPart(glyphs[breakAt - 1].Index, glyphs[breakAt].Index)) torn++;
            i = breakAt - 1;
            End(breakAt, breakAt, lengthAtBreak);
        }
        End(glyphs.Count, glyphs.Count, solid);
        return widest;

        bool MayPart(int before, int at) =>
            BeginsPhrase(text.Plain, before, text.Plain[at], pauses) || pauses == null && BeginsInHiragana(text.Plain, before, at);

        void End(int end, int next, float reached)
        {
            lines.Add(start..end);
            widest = Math.Max(widest, reached);
            (start, breakAt, phraseAt, length, solid) = (next, -1, -1, 0, 0);
        }
    }

    static bool MayBreak(string text, int before, int at)
    {
        char last = text[before], next = text[at];
        if (next == '…' && (last == '　' || SentenceEnds.Contains(last))) return true;        // with which the next sentence begins
        if (last == '…' && text.AsSpan(0, before).TrimEnd('…') is [] or [.., '。' or '！' or '？' or '「' or '　' or '\n']) return false;
        if (char.IsWhiteSpace(next) || NeverFirst.Contains(next) || NeverLast.Contains(last)) return false;
        if (char.IsWhiteSpace(last) || last == '—') return true;
        if (last == '-') return before > 0 && char.IsLetter(text[before - 1]);
        if (char.IsDigit(last) && IsWide(next)) return false;       // a number stays with its unit
        return IsWide(last) || IsWide(next);
    }

    /// Particles and endings are hiragana, so another script after them begins something new; "お" and "ご" belong to what follows.
    /// "を" always ends something, and a particle stays with the bracket before it.
    static bool BeginsPhrase(string text, int before, char next, string? pauses)
    {
        char last = text[before];
        if (ClosingBrackets.Contains(last) && IsHiragana(next)) return false;
        if (pauses != null) return text.AsSpan(0, before + 1).TrimEnd() is [.., var end] && pauses.Contains(end);
        if (SecondVerbs.Contains(next) && FirstVerbs.Contains(last) && before > 0 && IsWide(text[before - 1]) && !IsHiragana(text[before - 1])) return false;
        return !IsWide(last) || char.IsWhiteSpace(last) || Pauses.Contains(last) || last == 'を'
            || IsHiragana(last) && !IsHiragana(next) && last is not ('お' or 'ご');
    }

    static bool BeginsInHiragana(string text, int before, int at)
    {
        char next = text[at];
        if (!IsHiragana(text[before]) || !IsHiragana(next) || next == 'ん') return false;
        var read = text.AsSpan(0, before + 1);
        foreach (var (particle, goesOn) in particles)
            if (read.EndsWith(particle) && read[..^particle.Length] is [.., var end] && !IsHiragana(end)
                && (char.IsLetterOrDigit(end) || ClosingBrackets.Contains(end)))
                return !goesOn.Contains(next);
        return Endings.Contains(text[before]) && Array.Exists(beginnings, word => text.AsSpan(at).StartsWith(word));
    }

    static bool IsHiragana(char c) => c is >= 'ぁ' and <= 'ゟ';

    static bool IsWide(char c) => c >= '\u2e80' && char.GetUnicodeCategory(c) != UnicodeCategory.Surrogate;
}
