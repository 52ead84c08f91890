namespace Quorvin.GUI;

/// Large letters with several outlines.
public sealed class PosterTitle : Component
{
    /// From the outermost outline to the letters themselves.
    [Layout] readonly Text[] lines = [];

    public string Value
    {
        set
        {
            foreach (var line in lines) line.Value = value;
        }
    }

    /// Golden or white. White letters have no white outline, in which they would be lost.
    public bool IsGolden
    {
        set
        {
            lines[^1].Style = TextStyle.Parse(value ? "golden" : "display");
            lines[^2].Object.Active = value;
        }
    }
}
