namespace Quorvin.Match.AtBatDrama;

using System.Collections;
using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Sequence;

/// Shows the pitch. Nothing here may give away the result before the ball has been followed.
public sealed partial class AtBatView
{
    const string Fate = "Fate", Windup = "Windup", Throw = "Throw", Swing = "Swing", FourBall = "FourBall", StrikeOut = "StrikeOut";

    const float Fastest = 0.25f, BallMeetsBat = 0.05f;

    // Seconds for each speed: the pitches before the last one, and for the last one the action of the player's girl and that of
    // her rival.
    static readonly float[] Earlier = [0.9f, 0.7f, 0.35f, 0.3f], Hers = [1.3f, 1.2f, 0.6f, 0.4f], Rivals = [0.6f, 0.55f, 0.3f, 0.25f];

    /// How long everything stands still when the ball is hit.
    static readonly float[] Rests = [0.5f, 0.45f, 0.35f, 0.3f];

    [Layout] readonly AnyPress anyPress = null!;

    /// Plays until the bat meets the ball or misses it. A press shortens this, but doesn't give away the result.
    public IEnumerator PitchAndSwing(IUsableAtBat atBat)
    {
        if (atBat.IsIntentionalWalk()) yield break;
        playerStatusDisplay.SetActiveSkillView(false);
        opponentStatusDisplay.SetActiveSkillView(false);
        bool bunts = Bunts || atBat.IsSacrificeBunt();
        hitterCharacter.Bunt(bunts);
        hitterCharacter.WatchBall();
        trajectory.Active = atBat.Ballistic != null && !bunts;
        if (atBat.Ballistic is { } ball) trajectory.Rect.Rotation = trajectoryAngles[(int)ball.Angle];

        int speed = Context.Displays.Speed?.SpeedIndex ?? 0;
        var (windup, flight) = IsPlayerTurn ? (Rivals[speed], Hers[speed]) : (Hers[speed], Rivals[speed]);
        yield return Climb(Context.Sequence!.Data.Count, Earlier[speed]);
        var figures = FiguresOfPitch;
        for (double end = World.RealTime + StillPicture.Longest; !figures.IsCompleted && World.RealTime < end;) yield return null;
        pitcherCharacter.WindUp();
        anyPress.HasCome = false;
        yield return Play(Windup, windup);
        yield return Play(Throw, anyPress.HasCome ? Fastest : flight);
        Animator.Speed = 1;

        string play = atBat.IsStrikeOut() ? StrikeOut : atBat.IsWalk() ? FourBall : Swing;
        Animator.Play(play);
        if (play == Swing)
        {
            yield return Wait.Seconds(BallMeetsBat);
            Animator.Speed = 0;
            yield return Wait.Seconds(Rests[speed]);
            Animator.Speed = 1;
            pitcherCharacter.WatchBall();
        }
        yield return LayoutWait.For(Animator, play, share: 1);
    }

    /// A press ends it early.
    IEnumerator Play(string state, float seconds)
    {
        Animator.Speed = 1 / seconds;
        Animator.Play(state);
        double end = World.Time + seconds;
        for (bool had = anyPress.HasCome; World.Time < end && anyPress.HasCome == had;) yield return null;
    }

    /// Shows pitch after pitch. Both girls look more tense as the count rises.
    IEnumerator Climb(PitchCount count, float time)
    {
        pitcherCharacter.PrepareWindup(IsLastBall(count.Balls));
        float interval = time / (count.Earlier.Count + 1);
        foreach (var (balls, strikes) in count.Earlier)
        {
            yield return Wait.Seconds(interval);
            ShowCount(balls, strikes);
        }
        yield return Wait.Seconds(interval);
    }

    void ShowCount(int balls, int strikes)
    {
        duelScore.SetCount(balls, strikes);
        hitterCharacter.Await(IsLastStrike(strikes));
        pitcherCharacter.Await(IsLastBall(balls));
    }
}
