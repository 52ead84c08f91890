namespace Quorvin.GUI;

/// Draws rank marks into pictures, for code that shows them in an image.
public static class RankIcon
{
    const float Rings = 2.5f;

    static readonly PerWorld<Dictionary<(string Layout, string Rank), Picture>> Drawn = new(() => []);

    /// A negative rank shows as a dash.
    public static Picture GetSprite(int rank) => Draw("Common/RankMark", rank < 0 ? "" : $"{(RankEnum)rank}");

    internal static Picture Draw(string layout, string rank)
    {
        if (Drawn.Value.TryGetValue((layout, rank), out var known)) return known;
        var mark = Layouts.Get(layout).Copy<RankMark>();
        try
        {
            mark.Rank = rank;
            return Drawn.Value[(layout, rank)] = Renderer.Record(mark.Object, Rings);
        }
        finally { mark.Object.DestroyNow(); }
    }
}
