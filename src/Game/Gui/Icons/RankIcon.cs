namespace Quorvin.GUI;

/// The marks of ranks as pictures, for code that shows them in an image.
public static class RankIcon
{
    const float Rings = 2.5f;

    static readonly PerWorld<Dictionary<(string Layout, string Rank), Picture>> drawn = new(() => []);

    /// Below zero there is none, which shows as a dash.
    public static Picture GetSprite(int rank) => Draw("Common/RankMark", rank < 0 ? "" : $"{(RankEnum)rank}");

    internal static Picture Draw(string layout, string rank)
    {
        if (drawn.Value.TryGetValue((layout, rank), out var known)) return known;
        var mark = Layouts.Get(layout).Copy<RankMark>();
        try
        {
            mark.Rank = rank;
            return drawn.Value[(layout, rank)] = Renderer.Record(mark.Object, Rings);
        }
        finally { mark.Object.DestroyNow(); }
    }
}
