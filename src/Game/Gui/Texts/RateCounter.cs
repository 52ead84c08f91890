namespace Quorvin.GUI;

/// A rating that counts to its new value, fast at first.
public sealed class RateCounter : Component
{
    const float Duration = 1;

    [Layout] readonly Text text = null!;

    Tween? tweener;

    public bool IsAnimationEnd() => tweener is not { Done: false };

    public void SetCurrentRate(int rate) => text.Value = $"{rate:N0}";

    public void PlayAnimation(int startRate, int endRate)
    {
        tweener?.Kill();
        tweener = Tweens.Number(startRate, endRate, Duration, rate => SetCurrentRate((int)MathF.Round(rate)), text).Ease(Ease.OutCubic);
    }
}
