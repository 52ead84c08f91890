namespace Quorvin.Scene.MatchResult;

/// Counts up what the player's partner has gained in trust.
public sealed class TrustPointUp : Component
{
    const float Duration = 1;

    [Layout] readonly Text upPoint = null!;

    public void SetData(int point, Action onComplete)
    {
        Object.Active = true;
        Tweens.Number(0, point, Duration, value => upPoint.Value = $"+{MathF.Round(value)}", this).Then(onComplete);
    }

    public void Complete() => Object.CompleteTweens();
}
