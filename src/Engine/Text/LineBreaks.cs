namespace Quorvin.Engine;

/// Breaks a text into lines.
/// - A line ends at a pause, if that needs no additional line.
/// - Otherwise English breaks between words. Japanese breaks between phrases, if that needs no additional line or if there is
/// room for one.
/// - The last choice is between any two characters, except for punctuation, small kana and brackets.
static class LineBreaks
{
    /// How full a line has to be to end early at a phrase.
    static readonly float[] FullEnough = [0.6f, 0.45f, 0.3f, 0.2f, 0.1f];

    /// The preferred places to end a line, the best first, and how full the line has to be.
    static readonly (string Pauses, float Enough)[] Rests = [(Phrases.SentenceEnds, 0.45f), (Phrases.Pauses, 0.45f), (Phrases.Pauses, 0.3f)];

    /// Fewer characters than this look lost on a line, unless they begin a phrase.
    const int Company = 3;

    /// How full a line has to be to end at a pause so that the next line isn't too short.
    const float ShortPhrase = 0.15f;

    /// The glyph ranges of the lines for this width at a font size of 1. Returns the width of the widest line.
    /// <param name="room">The number of lines that fit.</param>
    public static float Find(ShapedText text, float width, List<Range> lines, bool mayTakeMore = false, int room = 0)
    {
        float widest = Fill(text, width, lines, 1, null, out int torn);
        if (lines.Count == 1 || width == float.MaxValue) return widest;
        int fewest = lines.Count, most = fewest + (mayTakeMore || room > fewest ? 1 : 0);
        float best = 1;
        for (int count = fewest; count == fewest || count <= most && torn > 0; count++)
        {
            foreach (var (pauses, enough) in Rests)
            {
                widest = Fill(text, width, lines, enough, pauses, out int now);
                if (lines.Count == count && now == 0) return widest;
            }
            if (!text.Plain.Any(Phrases.IsHiragana)) return FillWithCompany(text, width, lines);
            foreach (float enough in FullEnough)
            {
                Fill(text, width, lines, enough, null, out int now);
                if (lines.Count <= count && now < torn) (best, torn) = (enough, now);
            }
        }
        widest = Fill(text, width, lines, best, null, out _);
        return EndsAlone(text, lines) ? FillEvenly(text, width, lines, best) : widest;
    }

    /// Whether a word that is longer than a line continues in the next.
    public static bool CutWord(ShapedText text, List<Range> lines)
    {
        for (int i = 1; i < lines.Count; i++)
        {
            int at = lines[i].Start.Value;
            if (at < text.Glyphs.Count && at == lines[i - 1].End.Value
                && !Phrases.MayBreak(text.Plain, text.Glyphs[at - 1].Index, text.Glyphs[at].Index)) return true;
        }
        return false;
    }

    /// Moves another word to the last line if there is only one, unless this needs an additional line or cuts another word. Does
    /// the same for the last character of a text without spaces.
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
        return !Phrases.ClosingBrackets.Contains(text.Plain[before]) && !Phrases.BeginAt(text.Plain, before, at);
    }

    /// Keeps the last characters of a phrase from being alone on a line, unless this needs an additional line.
    static float FillEvenly(ShapedText text, float width, List<Range> lines, float enough)
    {
        int fewest = lines.Count;
        float widest = Fill(text, width, lines, ShortPhrase, Phrases.Pauses, out int torn);
        if (lines.Count == fewest && torn == 0) return widest;
        for (float share = 0.95f; share > 0.6f; share -= 0.05f)
        {
            widest = Fill(text, width * share, lines, enough, null, out _);
            if (lines.Count > fewest || CutWord(text, lines)) break;
            if (!EndsAlone(text, lines)) return widest;
        }
        return Fill(text, width, lines, enough, null, out _);
    }

    /// <param name="pauses">Phrases only end after one of these.</param>
    /// <param name="torn">How many phrases had to be split.</param>
    static float Fill(ShapedText text, float width, List<Range> lines, float enough, string? pauses, out int torn)
    {
        torn = 0;
        lines.Clear();
        var glyphs = text.Glyphs;
        int start = 0, breakAt = -1, phraseAt = -1;
        float length = 0, solid = 0, lengthAtBreak = 0, lengthAtPhrase = 0, widest = 0;     // solid: without spaces at the end
        for (int i = 0; i < glyphs.Count; i++)
        {
            char c = text.Plain[glyphs[i].Index];
            if (c == '\n')
            {
                End(i, i + 1, solid);
                continue;
            }
            if (i > start && Phrases.MayBreak(text.Plain, glyphs[i - 1].Index, glyphs[i].Index))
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
            pauses == null ? Phrases.BeginAt(text.Plain, before, at) : Phrases.PauseAt(text.Plain, before, at, pauses);

        void End(int end, int next, float reached)
        {
            lines.Add(start..end);
            widest = Math.Max(widest, reached);
            (start, breakAt, phraseAt, length, solid) = (next, -1, -1, 0, 0);
        }
    }
}
