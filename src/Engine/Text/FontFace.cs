using HarfBuzzSharp;
using SkiaSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Quorvin.Engine;

/// One font file, ready for shaping and drawing.
sealed class FontFace
{
    const int Units = 1024;

    // One glyph for each character, because the game counts and moves them.
    static readonly Feature[] Features = [new(Tag.Parse("liga"), 0), new(Tag.Parse("clig"), 0), new(Tag.Parse("dlig"), 0)];

    readonly SKData file;       // both libraries read from it as long as they use the font
    readonly HarfBuzzSharp.Font shaper;
    readonly SKFont sample;

    /// <param name="index">The index of the font in a file with several fonts.</param>
    FontFace(SKData file, int index = 0)
    {
        this.file = file;
        Typeface = SKTypeface.FromData(file, index) ?? throw new FormatException("this is not a font");
        sample = new(Typeface, 100);
        CapHeight = sample.Metrics.CapHeight / 100;
        shaper = new(new Face(new Blob(file.Data, (int)file.Size, MemoryMode.ReadOnly), index));
        shaper.SetScale(Units, Units);
    }

    /// Null, with a line in the log, if there is no such font.
    public static FontFace? Read(string path)
    {
        using var stream = ContentFiles.Open(path);
        try
        {
            // If the file is opened by its name, only the required parts are read.
            if (stream != null) return new(stream is FileStream { Name: var name } ? SKData.Create(name) : SKData.Create(stream));
            Log.Error($"{path} is missing");
        }
        catch (FormatException e) { Log.Error($"{path}: {e.Message}"); }
        return null;
    }

    /// A font that is installed on this machine.
    public static FontFace? Of(SKTypeface installed)
    {
        using var stream = installed.OpenStream(out int index);
        return stream == null ? null : new(SKData.Create(stream), index);
    }

    public SKTypeface Typeface { get; }

    /// For a font size of 1.
    public float CapHeight { get; }

    public bool Has(int character) => sample.ContainsGlyph(character);

    /// Passes on each glyph with the index of its character and its width for a font size of 1.
    public void Shape(string text, Action<int, ushort, float> add)
    {
        using var buffer = new Buffer();
        buffer.AddUtf16(text);
        buffer.GuessSegmentProperties();
        shaper.Shape(buffer, Features);
        var (glyphs, places) = (buffer.GlyphInfos, buffer.GlyphPositions);
        for (int i = 0; i < glyphs.Length; i++) add((int)glyphs[i].Cluster, (ushort)glyphs[i].Codepoint, places[i].XAdvance / (float)Units);
    }
}
