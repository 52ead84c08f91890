/*
 * Watches the runners through whole matches and judges each play when the next one takes its
 * place. The callback of PlayOn records, frame by frame, how far each runner has come from where
 * she was first seen and who stands too close to whom. Check then compares this with the bases and
 * outs before and after the play.
 */
using System.Numerics;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Play;
using Sequence = Quorvin.Match.Game.Sequence.Sequence;

namespace Quorvin.Match;

/// The runners in whole matches as they are shown.
public sealed class RunnersTests : MatchOnScreen
{
    /// <summary>
    /// Distances in the coordinates of the field: a forced runner has to get further than Moved,
    /// and two runners nearer than Apart count as sharing a base.
    /// </summary>
    const float Moved = 60, Apart = 40;

    [Fact]
    public void Behind_a_grounder_all_who_have_to_go_run_and_nobody_shares_a_base()
    {
        HashSet<string> seen = [];
        for (int seed = 1; seed <= Matches(4); seed++)
        {
            Open(seed, speed: SecondSpeed);
            Dictionary<ulong, (Vector2 Start, float Way)> ways = [];
            IUsableAtBat? play = null;
            string shared = "";
            PlayOn(() =>
            {
                var now = Sequence.Instance!.Data.GetCurrentAtBat();
                // Check needs the ways of the play that has just ended, so it runs before they are
                // cleared for the new one.
                if (now != play)
                {
                    if (play != null) Check(play, ways, shared);
                    (play, shared) = (now, "");
                    ways.Clear();
                }
                if (now == null || !now.IsBat()) return Scene.IsFinished;
                RunnerPlace[] runners = [.. Context.Displays.Figures!.Object.AllInChildren<RunnerPlace>()
                    .Where(place => place.Base < 4 && place.Member != null)];
                foreach (var runner in runners)
                {
                    // The first sight of a runner sets her start with a way of 0. Later frames
                    // keep that start and the greatest distance from it, so a runner who turns
                    // back still counts as having run.
                    var (start, way) = ways.GetValueOrDefault(runner.Member!.id, (runner.Rect.Position, 0));
                    ways[runner.Member.id] = (start, Math.Max(way, Vector2.Distance(start, runner.Rect.Position)));
                }
                // Overwritten in each frame, so runners may pass close to each other during a
                // play; what counts is how the last recorded frame left them.
                shared = string.Join(", ", runners.SelectMany((one,
                    i) => runners.Skip(i + 1).Where(other => Vector2.Distance(one.Rect.Position, other.Rect.Position) < Apart)
                    .Select(other => $"{one.Object.Name} and {other.Object.Name}")));
                return Scene.IsFinished;
            }, mostFrames: 40000, frame: 0.05f);
        }
        // Guards against an empty success: more than eight different grounders must have been
        // checked.
        Assert.True(seen.Count > 8, string.Join("\n", seen));

        void Check(IUsableAtBat play, Dictionary<ulong, (Vector2 Start, float Way)> ways, string shared)
        {
            if (!play.IsBat()) return;
            var before = play.BeforeGameSituation!;
            string moment = $"{before.baseSituation.Taken} with {before.outCount} out, {play.Ballistic?.Angle}, then {play.AfterGameSituation.baseSituation.Taken} with {play.AfterGameSituation.outCount}";
            Assert.True(shared == "", $"{shared} stand together: {moment}");
            if (play.Ballistic?.Angle != Ballistic.AngleEnum.Grounder) return;
            foreach (ulong runner in ForcedIn(before.baseSituation))
                Assert.True(ways.GetValueOrDefault(runner).Way > Moved, $"She stands still: {moment}");
            seen.Add(moment);
        }
    }

    /// <summary>
    /// Runners are forced as far as the bases are filled without a gap from first. With first and
    /// third taken, only the one on first has to go; with first empty, nobody has to.
    /// </summary>
    static IEnumerable<ulong> ForcedIn(BaseSituation bases) =>
        new[] { bases.firstMemberId, bases.secondMemberId, bases.thirdMemberId }.TakeWhile(runner => runner != 0);
}
