namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Game.NeoUi;

/// Whether the match goes on, will stop soon or is stopped. This also works without the speed buttons.
public sealed partial class Speed
{
    static readonly PerWorld<Flags> State = new(() => new());

    static Flags Now => State.Value;

    /// The match is stopped for the player.
    public static bool IsWaiting => Now.Stopped;

    /// The cards are shown, and none has been chosen yet.
    public static bool IsAsking => IsWaiting && Context.Sequence?.Dugout.IsGiving != true;

    /// The match is stopped, either for the player or for a scene.
    public static bool IsStop => IsWaiting || Now.Holds > 0;

    /// The match will stop at the next at-bat.
    public static bool IsSkip => Now is { Pending: true, Holds: 0 };

    /// The player has requested the stop, so it may come during this batter's turn.
    public static bool IsCalled => IsSkip && Now.Called;

    /// The match skips to the next at-bat at which there is something to decide, or to its end.
    public static bool IsSeeking => Now.Seeking;

    /// The next play is shown slowly, because the player has just given an order for it.
    public static bool IsSlow => Now.Slow;

    /// The match runs on without scenes, and the plays are summed up in one line.
    public static bool IsRushing => Now.Rushing;

    /// The match skips to its end without duels, because the player has seen enough. It only stops if it gets close.
    public static bool IsFinishing => Now.Finishing;

    /// Lets the match go on. A pending stop stays pending, unless nobody is there to continue afterwards.
    /// <param name="slow">Until the next call.</param>
    public static void Play(bool slow = false)
    {
        Now.Pending &= !MatchPreference.IsUseTacticArtWithAutomaticLapsPlayingMatch;
        (Now.Slow, Now.Stopped) = (slow, false);
        if (slow) ShowPlay();
        NeoMatchGadgetController.Play();
    }

    /// A press right after the match has stopped was meant for the scene before.
    public static bool HasJustStopped => World.Current.RealTime <= Now.StoppedAt + StopPressTime;

    public static void Stop()
    {
        StopDelay();
        (Now.Stopped, Now.Pending, Now.StoppedAt) = (true, false, World.Current.RealTime);
        NeoMatchGadgetController.Stop();
    }

    /// Stops the match at the next at-bat.
    public static void StopDelay() => (Now.Pending, Now.Rushing, Now.Called, Now.Seeking, Now.Finishing) = (true, false, false, false, false);

    /// Stops the match because the player wants to give an order. Does nothing if the cards are already there.
    public static void Call()
    {
        if (IsAsking) return;
        StopDelay();
        Now.Called = true;
    }

    public static void DropPendingStop() => Now.Pending = false;

    /// Skips to the next decision: a pending stop, or the cards that are already there. The result of an order is still shown,
    /// but faster.
    public static void Skip()
    {
        if (IsAsking) return;
        Now.Skips++;
        if (IsSlow && Context.Displays.Speed is { } speed) (speed.PassesBy, speed.Highest) = (true, 1);
        (Now.Slow, Now.Stopped, Now.Rushing, Now.Seeking, Now.Finishing) = (false, false, !IsSlow, true, false);
        NeoMatchGadgetController.Play();
    }

    /// Returns a function that tells whether the player has skipped since this call. Whatever is shown then ends at once.
    public static Func<bool> HearSkip()
    {
        int before = Now.Skips;
        return () => Now.Skips != before;
    }

    /// Skips to the end of the match.
    public static void Finish()
    {
        Now.Skips++;
        (Now.Slow, Now.Pending, Now.Stopped, Now.Rushing, Now.Seeking, Now.Finishing) = (false, false, false, true, true, true);
        NeoMatchGadgetController.Play();
    }

    /// Shows a single play, then skips on.
    public static void ShowPlay() => Now.Rushing = false;

    /// Called after that play.
    public static void RunOn() => Now.Rushing |= Now.Seeking;

    /// Stops the match until the result is disposed. With a "using", the match goes on even if the steps fail.
    public static IDisposable Hold() => new Holding();

    sealed class Flags
    {
        public bool Stopped, Pending, Called, Seeking, Finishing, Slow, Rushing;
        public int Holds, Skips;
        public double StoppedAt = double.NegativeInfinity;
    }

    sealed class Holding : IDisposable
    {
        Flags? held = Now;

        public Holding() => held!.Holds++;

        public void Dispose()
        {
            held?.Holds = Math.Max(0, held.Holds - 1);
            held = null;
        }
    }
}
