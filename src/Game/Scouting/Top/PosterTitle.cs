namespace Quorvin.Scene;

/// The name of a scouting on its poster.
public sealed class PosterTitle : Component
{
    /// The letters and what lies around them.
    [Layout] readonly Text[] lines = [];

    public string Value
    {
        set
        {
            foreach (var line in lines) line.Value = value;
        }
    }
}
