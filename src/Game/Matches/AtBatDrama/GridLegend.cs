namespace Quorvin.Match.AtBatDrama;

using Quorvin.GUI;

/// What the colours of the grid mean, and how likely each is: the grid itself only compares.
public sealed class GridLegend : Component
{
    [Layout] readonly Text[] chances = null!;

    /// <param name="shares">From 0 to 1 each.</param>
    public void Show(IEnumerable<float> shares)
    {
        foreach (var (text, share) in chances.Zip(shares)) text.Value = $"{100 * share:0}%";
    }
}
