namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Game.NeoUi;

/// Whether the match goes on, stops soon or stands still. That holds without the buttons, too.
public sealed partial class Speed
{
    static readonly PerWorld<Flags> State = new(() => new());

    static Flags Now => State.Value;

    /// It waits for the player.
    public static bool IsWaiting => Now.Stopped;

    /// The cards are there, and none has been chosen.
    public static bool IsAsking => IsWaiting && Context.Sequence?.Dugout.IsGiving != true;

    /// It stands still, for the player or for a scene.
    public static bool IsStop => IsWaiting || Now.Holds > 0;

    /// It goes on to the next at-bat and stops there.
    public static bool IsSkip => Now is { Pending: true, Holds: 0 };

    /// The player has asked for that stop, so it needn't wait until this batter is through.
    public static bool IsCalled => IsSkip && Now.Called;

    /// It runs to the next at-bat at which there is something to decide.
    public static bool IsSeeking => Now.Seeking;

    /// The next play is shown slowly, since the player has just given an order for it.
    public static bool IsSlow => Now.Slow;

    /// It runs on without scenes, and what is played is told in a line.
    public static bool IsRushing => Now.Rushing;

    /// It runs to its end without stops and duels, since the player has seen enough.
    public static bool IsFinishing => Now is { Rushing: true, Seeking: false };

    /// A stop that is pending stays so, unless nobody is there to go on.
    /// <param name="slow">Until it is played on the next time.</param>
    public static void Play(bool slow = false)
    {
        Now.Pending &= !MatchPreference.IsUseTacticArtWithAutomaticLapsPlayingMatch;
        (Now.Slow, Now.Stopped) = (slow, false);
        if (slow) ShowPlay();
        NeoMatchGadgetController.Play();
    }

    /// A press that comes with the stop was meant for the scene before it.
    public static bool HasJustStopped => World.Current.RealTime <= Now.StoppedAt + StopPressTime;

    public static void Stop()
    {
        (Now.Stopped, Now.Pending, Now.Rushing, Now.Seeking, Now.StoppedAt) = (true, false, false, false, World.Current.RealTime);
        NeoMatchGadgetController.Stop();
    }

    /// At the next at-bat.
    public static void StopDelay() => (Now.Pending, Now.Rushing, Now.Called, Now.Seeking) = (true, false, false, false);

    /// The player wants to say something, unless the cards lie there already.
    public static void Call()
    {
        if (IsAsking) return;
        StopDelay();
        Now.Called = true;
    }

    public static void DropPendingStop() => Now.Pending = false;

    /// On to the next decision. A stop that is pending is one, and so are cards that lie there. What comes of an order is still seen, though soon.
    public static void Skip()
    {
        if (IsAsking) return;
        Now.Skips++;
        if (IsSlow && Context.Displays.Speed is { } speed) (speed.PassesBy, speed.Highest) = (true, 1);
        (Now.Slow, Now.Stopped, Now.Rushing, Now.Seeking) = (false, false, !IsSlow, true);
        NeoMatchGadgetController.Play();
    }

    /// Tells from now on whether she has asked to go on: what is on then is over at once.
    public static Func<bool> HearSkip()
    {
        int before = Now.Skips;
        return () => Now.Skips != before;
    }

    /// On to the end.
    public static void Finish()
    {
        Now.Skips++;
        (Now.Slow, Now.Pending, Now.Stopped, Now.Rushing, Now.Seeking) = (false, false, false, true, false);
        NeoMatchGadgetController.Play();
    }

    /// One play of a run is to be seen. Then it goes on to the next decision.
    public static void ShowPlay() => (Now.Rushing, Now.Seeking) = (false, Now.Rushing || Now.Seeking);

    /// After such a play.
    public static void RunOn() => Now.Rushing |= Now.Seeking;

    /// Stands still as long as somebody holds it. With a "using" no match waits for steps that have failed.
    public static IDisposable Hold() => new Holding();

    sealed class Flags
    {
        public bool Stopped, Pending, Called, Seeking, Slow, Rushing;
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
