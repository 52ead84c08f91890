/*
 * Steps the tweens that register themselves when constructed, and finds an object's unfinished
 * ones.
 */
namespace Quorvin.Engine;

/// Moves all tweens on, once a frame.
public sealed class TweenRunner
{
    readonly List<Tween> running = [];

    internal void Add(Tween tween) => running.Add(tween);

    /// <summary>
    /// Tweens killed or completed between steps can still be listed, hence the check.
    /// </summary>
    internal bool AnyOf(SceneObject target) => running.Exists(tween => tween.Target == target && !tween.Done);
    internal List<Tween> Of(SceneObject target) => running.FindAll(tween => tween.Target == target && !tween.Done);

    internal void Step(float time) => running.RunEach(time, static (tween, time) =>
    {
        try { tween.Step(time); }
        catch (Exception e)
        {
            // Otherwise a tween that throws while moving could throw again in the next frame.
            tween.Kill();
            World.Current.Report(e, tween.Target);
        }
        return !tween.Done;
    });
}
