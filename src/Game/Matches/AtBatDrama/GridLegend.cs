namespace Quorvin.Match.AtBatDrama;

using Quorvin.GUI;

/// What the colours of the grid mean, and how likely each is: a small change may not reach the next cell of the grid.
public sealed class GridLegend : Component
{
    [Layout] readonly Text[] chances = null!;
    [Layout] readonly SceneObject[] rises = null!, falls = null!;

    /// <param name="shares">From 0 to 1 each.</param>
    /// <param name="before">The same without the order that is looked at.</param>
    public void Show(List<float> shares, List<float> before)
    {
        for (int i = 0; i < Math.Min(chances.Length, shares.Count); i++)
        {
            var (now, then) = (Percent(shares[i]), Percent(before[i]));
            chances[i].Value = $"{now}%";
            (rises[i].Active, falls[i].Active) = (now > then, now < then);
        }
    }

    static int Percent(float share) => (int)MathF.Round(100 * share);
}
