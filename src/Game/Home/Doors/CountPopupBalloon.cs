namespace Quorvin.Scene;

/// A small number at the corner of a button. Hidden when it is 0.
public sealed class CountPopupBalloon : Component
{
    [Layout] readonly int CountMax = 99;
    [Layout] readonly Text countText = null!;

    public int Count
    {
        set
        {
            Object.Active = value > 0;
            countText.Value = value.UpTo(CountMax);
        }
    }
}
