namespace Quorvin.Match.Animation.NeoStage;

using System.Collections;
using Quorvin.Match.Game.Ui;

/// The scenes between two plays, shown one after the other.
public sealed class Libretto
{
    public enum StageState
    {
        BeforeBat, SpecificSkill, Result, Buddy, Score, Trust, Turning, Tactics, PickOffThrow, StopInformation, TacticArtBgmOnly, TideBreak,
    }

    /// <param name="AnimationController">Null for a scene without a picture.</param>
    public record StageSet(StageSetAnimationController? AnimationController, StageState State)
    {
        /// Called right before the scene.
        public virtual void Prepare() { }
    }

    readonly Queue<StageSet> waiting = [];
    StageSet? current;

    public bool IsCompleted { get; private set; }

    /// Scenes that have to wait, because they would give away the result too early.
    public StageState[] Held { get; set; } = [];

    /// The current scene, or the last one.
    public StageState? State => current?.State;

    /// Whether that scene has begun, is over or was never planned. A scene may be short or skipped, so the caller may miss it.
    public bool HasReached(StageState state) => IsCompleted || current != null && !waiting.Any(scene => scene.State == state);

    public bool IsPast(StageState state) => IsCompleted || State != state && HasReached(state);

    /// The text about the play has been shown, or there is none.
    public bool HasToldResult => IsPast(StageState.Result) || State == StageState.Result
        && (!current!.AnimationController.Alive()
            || current.AnimationController.Object.InChildren<ResultSpriteController>(inactive: true) is not { IsTold: false });

    /// The scene with the two friends, if any, is over.
    public bool HasReachedBatter => IsCompleted || State is not (null or StageState.Buddy);

    /// Null is ignored. Scenes can't be added once the sequence plays.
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
                    next.AnimationController?.Object.Destroy();     // the player has skipped it since it was chosen
                    continue;
                }
                next.Prepare();
                if (!next.AnimationController.Alive()) continue;
                // a score has no faces to wait for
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
