namespace Quorvin.Match.Animation.NeoStage;

using System.Collections;
using Quorvin.Match.Game.Ui;

/// Scenes between two plays, shown one after the other.
public sealed class Libretto
{
    public enum StageState
    {
        BeforeBat, SpecificSkill, Result, Buddy, Score, Trust, Turning, Tactics, PickOffThrow, StopInformation, TacticArtBgmOnly, TideBreak,
    }

    /// <param name="AnimationController">None for a scene that is only heard.</param>
    public record StageSet(StageSetAnimationController? AnimationController, StageState State)
    {
        /// Comes right before the scene.
        public virtual void Prepare() { }
    }

    readonly Queue<StageSet> waiting = [];
    StageSet? current;

    public bool IsCompleted { get; private set; }

    /// Scenes that it doesn't show yet: they would tell too early what becomes of the play.
    public StageState[] Held { get; set; } = [];

    /// The scene that is on, or the last one.
    public StageState? State => current?.State;

    /// Whether it has come to that scene, gone past it or never had it. One may be short, or tapped away, before anybody looks.
    public bool HasReached(StageState state) => IsCompleted || current != null && !waiting.Any(scene => scene.State == state);

    public bool IsPast(StageState state) => IsCompleted || State != state && HasReached(state);

    /// Its words about the play are there, or it has none.
    public bool HasToldResult => IsPast(StageState.Result) || State == StageState.Result
        && (!current!.AnimationController.Alive()
            || current.AnimationController.Object.InChildren<ResultSpriteController>(inactive: true) is not { IsTold: false });

    /// The pair that may come first is gone.
    public bool HasReachedBatter => IsCompleted || State is not (null or StageState.Buddy);

    /// Nothing to show is left out. Too late once it plays.
    public void EnqueueSetQueue(StageSet? stageSet)
    {
        if (stageSet != null && current == null && !IsCompleted) waiting.Enqueue(stageSet);
    }

    public IEnumerator Play()
    {
        var breaks = Context.Displays.LightTideBreak;
        breaks?.Pause(true);
        try
        {
            while (waiting.TryDequeue(out var next))
            {
                current = next;
                while (Held.Contains(next.State) && !Speed.IsRushing) yield return null;
                if (Speed.IsRushing)
                {
                    next.AnimationController?.Object.Destroy();     // she has asked to go on since it was chosen
                    continue;
                }
                next.Prepare();
                if (!next.AnimationController.Alive()) continue;
                // a score has no faces, and needn't hold the picture before it
                if (next.State != StageState.Score) yield return StillPicture.UntilReady(next.AnimationController.Object);
                if (next.AnimationController.Alive()) yield return next.AnimationController.Play();
            }
        }
        finally
        {
            if (breaks.Alive()) breaks.Pause(false);
            IsCompleted = true;
        }
    }
}
