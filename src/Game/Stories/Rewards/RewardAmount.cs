using System.Collections;

namespace Quorvin.Dirarorev;

/// A reward with its amount, if that is more than one. It pops up, and is hidden at 0.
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
