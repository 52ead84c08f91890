namespace Quorvin.Match.Game.Sequence;

using System.Collections;
using Quorvin.Match.Game.Ui;

/// Shows the pitches before the last one, with the rising count. If there is time, the last few of them are shown in full,
/// including the swings. Important at-bats get more time; in unimportant ones only the last pitch is thrown.
sealed class EarlierPitches(Sequence sequence)
{
    // In the match's units of time.
    const int Shortest = 60, Longest = 80, LongestInBigMoment = 150, Unseen = 8, MostSeen = 3, QuietShare = 4, Ticks = 2,
        SlowEnoughForPitches = 35, SwingInVain = 60;

    /// How many pitches there is time for, after the first ones.
    public static int Seen(bool isDuel) =>
        isDuel ? MatchCommon.BallCountMax + MatchCommon.StrikeCountMax : MatchTutorial.IsOpening ? 1 : Speed.Shortens ? Ticks : MostSeen;

    /// <param name="time">How long it takes, unless the at-bat is important or there are too many pitches for that.</param>
    public IEnumerator Show(int time, bool swings)
    {
        var count = sequence.Data.Count;
        var pitches = count.Earlier;
        if (Speed.Shortens) time /= QuietShare;
        if (Sequence.SpeedXTimeUnit == 0 || pitches.Count == 0)
        {
            sequence.Scorekeeper.SetCount(count.Balls, count.Strikes);
            yield return sequence.Pause(time);
            yield break;
        }
        if (Speed.Shortens)
        {
            foreach (var (balls, strikes) in pitches)
            {
                yield return sequence.Pause(time / pitches.Count);
                sequence.Scorekeeper.SetCount(balls, strikes);
            }
            yield break;
        }
        var atBat = Context.AtBat;
        bool isBig = Sequence.SpeedXTimeUnit >= SlowEnoughForPitches
            && (sequence.IsAtBatDecided ? sequence.WasBigMoment(atBat) : sequence.IsBigMoment(atBat.AfterGameSituation));
        int seen = Math.Min(pitches.Count, MostSeen);
        int unseen = pitches.Count - seen, each = Math.Clamp((time - unseen * Unseen) / seen, Shortest, Longest);
        yield return sequence.Pause(Math.Max(0, time - seen * each - unseen * Unseen));
        while (Context.Displays.Figures is { IsBatterEntering: true }) yield return null;
        if (isBig) (unseen, each) = (Math.Max(0, pitches.Count - MostSeen), LongestInBigMoment);
        foreach (var (i, (balls, strikes)) in pitches.Index())
        {
            bool isSeen = i >= unseen, isStrike = strikes > (i > 0 ? pitches[i - 1].Strikes : 0);
            bool isShown = isSeen && Sequence.SpeedXTimeUnit >= SlowEnoughForPitches,
                isSwing = swings && isShown && isStrike && World.Current.Random.Next(3) > 0;
            if (isShown) sequence.Move(sequence.Figures.Pitch);
            if (isSwing) sequence.Move(sequence.Figures.BeginSwing);
            yield return sequence.Pause(isSeen ? each : Unseen);
            sequence.Scorekeeper.SetCount(balls, strikes);
            if (isSwing) yield return Swing();
        }
    }

    /// The batter misses or hits a foul.
    IEnumerator Swing()
    {
        bool isFoul = World.Current.Random.Next(2) > 0;
        sequence.Move(() => sequence.Figures.SwingInVain(isFoul));
        yield return sequence.Pause(SwingInVain);
        sequence.Move(sequence.Figures.BatterPosture);
    }
}
