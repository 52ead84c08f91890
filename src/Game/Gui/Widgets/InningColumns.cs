using Quorvin.Match;

namespace Quorvin.GUI;

/// Columns for the innings of a scoreboard, copied from the first. After the ninth they become narrower.
public sealed class InningColumns : Component
{
    /// Whether the columns are numbered.
    [Layout] readonly bool isNumbered;

    public int Count => Object.Children.Count;

    /// The distance between two columns.
    public float Step => Object.Rect.Width / Count;

    public Text this[int inningIndex] => Object.Children[inningIndex].Get<Text>()!;

    protected override void OnCreated() => Fit(MatchCommon.InningMax);

    public void Fit(int innings)
    {
        if (Count >= innings) return;
        while (Count < innings)
        {
            Object.Children[0].Copy(Object);
            this[Count - 1].Value = isNumbered ? $"{Count}" : "";
        }
        World.Arranger.Rebuild(Object);
    }
}
