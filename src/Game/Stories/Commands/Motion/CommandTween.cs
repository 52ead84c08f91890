namespace Quorvin.Dirarorev;

/// Base of the commands that move objects. The script continues during the movement.
public abstract class CommandTween : DramaCommand
{
    protected static void AddTween(string name, Func<Arguments, Pose, Tween> start, Action<Arguments, Pose>? end = null) => Add(name, (arguments, program) =>
    {
        if (CommonDef.FindObject(arguments.Target) is not { } target) return;
        float delay = arguments.Float("storyTitleDelay");
        var tween = start(arguments, target.GetOrAdd<Pose>());
        // Swinging movements have their own easing, unless the script sets another one.
        if (end != null || arguments.Has("easeType")) tween.Ease(CommandTweenCommon.GetEase(arguments.Text("easeType", "OutElastic")));
        tween.Loop(arguments.Int("loopCount"), CommandTweenCommon.GetLoopType(arguments.Text("loopType", "Restart"))).Delay(delay);
        if (program.isSkip && delay == 0)
        {
            target.CompleteTweens();
            end?.Invoke(arguments, target.Get<Pose>()!);
        }
        target.GetOrAdd<TweenMonitor>();
    });

    /// For movements to a value, or from it to the current one.
    protected static void AddWay(string name, Func<Arguments, Pose, Tween> start, Action<Arguments, Pose> end) => AddTween(name, (arguments, pose) =>
    {
        var tween = start(arguments, pose);
        return arguments.Bool("from") ? tween.From() : tween;
    }, end);
}
