namespace Quorvin.Match.Game.Ui;

/// The frame around the players on the bench whose skills help from there.
public sealed class ActiveBenchFrame : Component
{
    [Layout] readonly float preItemHeight, defaultHeight;

    public void Show(int count)
    {
        Object.Active = count > 0;
        Rect.Height = defaultHeight + preItemHeight * count;
    }
}
