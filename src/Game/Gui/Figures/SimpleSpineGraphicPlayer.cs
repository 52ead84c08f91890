/*
 * Runs animations on one figure and passes on to observers what happens to them. Both ways to
 * begin rebuild the figure first; InitFreeze then holds it, while Play lifts the hold and queues
 * its animations. The subjects belong to the player and not to an animation, so a subscription
 * also hears of those played later.
 */
using R3;

namespace Quorvin.Spine;

/// Plays animations of a figure by name, and tells how they go.
public sealed class SimpleSpineGraphicPlayer : Component
{
    readonly Subject<Unit> onStart = new(), onEnd = new(), onCompleted = new(), onInterrupt = new();
    readonly Subject<string> onEvent = new();

    [Layout] readonly Figure graphic = null!;

    public Figure Graphic => graphic;
    public Observable<Unit> OnStart => onStart;
    public Observable<Unit> OnEnd => onEnd;
    public Observable<Unit> OnCompleted => onCompleted;
    public Observable<Unit> OnInterrupt => onInterrupt;
    public Observable<string> OnEvent => onEvent;

    /// Shows the first moment of an animation, and holds it.
    public void InitFreeze(string animationName, int trackIndex = 0)
    {
        graphic.Rebuild();
        // This move is not connected to the subjects, so observers hear nothing of it.
        graphic.Play(animationName, track: trackIndex);
        graphic.Apply();
        graphic.Frozen = true;
    }

    public void Play(string animationName, bool isLoop, int trackIndex = 0) => Play([animationName], isLoop, trackIndex);

    /// One after the other.
    public void Play(IEnumerable<string> animationNameList, bool isLoop, int trackIndex = 0)
    {
        graphic.Frozen = false;
        graphic.Rebuild();
        float delay = 0;
        foreach (string name in animationNameList)
        {
            // Each delay is the sum of the lengths before it: after lengths of 2 and 3, the third
            // animation gets 5.
            var move = graphic.Queue(name, isLoop, delay, trackIndex);
            delay += move.Length;
            // The notifications carry no name, so they don't tell which animation of a list they
            // concern.
            move.Started += () => onStart.OnNext(Unit.Default);
            move.Ended += () => onEnd.OnNext(Unit.Default);
            move.Completed += () => onCompleted.OnNext(Unit.Default);
            move.Interrupted += () => onInterrupt.OnNext(Unit.Default);
            move.Event += (moment, _) => onEvent.OnNext(moment);
        }
        graphic.Apply();
    }
}
