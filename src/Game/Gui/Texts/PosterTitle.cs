namespace Quorvin.GUI;

/// Large words with lines around their letters.
public sealed class PosterTitle : Component
{
    /// From the outermost line to the letters themselves.
    [Layout] readonly Text[] lines = [];

    public string Value
    {
        set
        {
            foreach (var line in lines) line.Value = value;
        }
    }

    /// Golden, or white without the white line, in which their strokes would be lost.
    public bool IsGolden
    {
        set
        {
            lines[^1].Style = TextStyle.Parse(value ? "golden" : "display");
            lines[^2].Object.Active = value;
        }
    }
}
