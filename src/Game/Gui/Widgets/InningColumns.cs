using Quorvin.Match;

namespace Quorvin.GUI;

/// A place for each inning on a scoreboard, all like the first. After the ninth they become narrower.
public sealed class InningColumns : Component
{
    /// Each has its number.
    [Layout] readonly bool isNumbered;

    public int Count => Object.Children.Count;

    /// From one to the next.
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
