namespace Quorvin.Scene.Stair;

/// Briefly shows the condition that unlocks something. Only one message is visible at a time.
public sealed class UnlockConditionAnimation : Component
{
    Tween? tweener;

    [Layout] readonly float delay = 1, duration = 0.3f;
    [Layout] readonly Text textUnlockCondition = null!;
    [Layout] readonly Group canvasGroup = null!;

    protected override void OnCreated() => Reset();

    public void Reset() => (canvasGroup.Alpha, textUnlockCondition.Value) = (0, "");

    public void Fire(string message, Action? onComplete = null)
    {
        if (tweener is { Done: false }) return;
        (canvasGroup.Alpha, textUnlockCondition.Value) = (1, message);
        tweener = canvasGroup.FadeTo(0, duration).Delay(delay).Then(() =>
        {
            Reset();
            onComplete?.Invoke();
        });
    }

    protected override void OnDisabled()
    {
        tweener?.Complete();
        tweener = null;
    }
}
