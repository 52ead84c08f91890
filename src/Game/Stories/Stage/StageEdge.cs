namespace Quorvin.Dirarorev;

/// As long as words stand in their window, the girls end behind it: below it nobody's hands are seen.
public sealed class StageEdge : Component
{
    const float BehindWords = 60, Open = -2000;

    [Layout] readonly Group words = null!;

    protected override void OnFrame()
    {
        bool covered = words.Alpha > 0 && words.Object.InChildren<MessageWindow>() != null;
        Get<Mask>()!.Inset = new(Open, Open, Open, covered ? BehindWords : Open);
    }
}
