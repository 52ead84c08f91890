using System.Collections;

namespace Quorvin.Dirarorev;

/// Something earned, with its number when there are several. It pops up; without any it is not there.
public sealed class RewardAmount : Component
{
    const float PopTime = 0.35f;

    [Layout] readonly Text textAmount = null!;

    public void Set(int amount)
    {
        Object.Active = amount > 0;
        textAmount.Object.Active = amount > 1;
        textAmount.Value = $"×{amount:N0}";
        Rect.Scale = new(0);
    }

    public IEnumerator Fire()
    {
        if (!Object.Active) yield break;
        yield return Rect.ScaleTo(1, PopTime).Ease(Ease.OutBack);
    }

    public void SkipToLastFrame()
    {
        Object.CompleteTweens();
        Rect.Scale = new(1);
    }
}
