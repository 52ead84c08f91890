/*
 * Runs a clock, CurrentTime, up to animDuration on forward play and down to 0 in reverse, and
 * hands its eased share to UpdateAnimation, which subclasses override. Play doesn't touch the
 * clock, so a reversal midway goes on from the present position. Reset sets it to 0 but draws
 * nothing until the next Apply.
 */
namespace Quorvin.GUI;

/// An animation of a fixed length.
public abstract class AnimDuration : AnimBase
{
    public enum EaseType { EaseIn, EaseOut }

    [Layout] readonly float animDuration, animEase = 1;
    [Layout] readonly EaseType easeType;

    public float CurrentTime { get; set; }

    /// The progress of a movement after some time. Powers above 1 make it nonlinear.
    public static float TweenEase(float time, float duration, float ease, EaseType type)
    {
        if (duration <= 0) return 1;
        float share = Math.Min(time, duration) / duration, power = Math.Max(ease, 1);
        // At half the time with a power of 2, EaseIn gives 0.25 and EaseOut 0.75.
        return type == EaseType.EaseIn ? MathF.Pow(share, power) : 1 - MathF.Pow(1 - share, power);
    }

    protected override void OnStarted() => Apply();

    protected override void OnFrame()
    {
        if (Playing)
        {
            CurrentTime = Status == PlayingStatus.PlayingReverse
                ? Math.Max(CurrentTime - World.Delta, 0)
                : Math.Min(CurrentTime + World.Delta, animDuration);
            Apply();
        }
        // The base comes last, so the final position is applied before it raises OnFinish.
        base.OnFrame();
    }

    public override void Play(bool isReverse)
    {
        base.Play(isReverse);
        Apply();
    }

    public void Reset() => CurrentTime = 0;

    public override bool IsFinished() => Status switch
    {
        PlayingStatus.PlayingReverse => CurrentTime <= 0,
        PlayingStatus.PlayingForward => CurrentTime >= animDuration,
        _ => true,
    };

    void Apply() => UpdateAnimation(TweenEase(CurrentTime, animDuration, animEase, easeType));

    protected virtual void UpdateAnimation(float easedTime) { }
}
