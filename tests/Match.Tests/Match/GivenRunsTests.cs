using Quorvin.Match.Data;
using Quorvin.Match.Data.Constants;
using Quorvin.Scene.MatchResult;

namespace Quorvin.Match;

public class GivenRunsTests
{
    readonly Scorebook book = new();
    readonly LiveResult how = LuaHelper.Constant.LiveResult;

    [Fact]
    public void Runs_belong_to_the_way_their_runners_got_on_base()
    {
        Data.Inning half = new(1, isTop: true, isPlayer: false);
        book.Game.innings.Add(half);
        half.atBats.AddRange(
        [
            Missed(by: 7, book.RivalPlay(how.errored, 0, "0--")),
            book.RivalPlay(how.fourball, 1, "10-"),
            book.RivalPlay(how.hit, 2, "21-", runs: 1),         // on base by the error
            book.RivalPlay(how.twoBaseHit, 3, "-32", runs: 1),  // on base by the walk
            Missed(by: 8, book.RivalPlay(how.errored, 4, "4-3", runs: 1)),     // she got on base with a hit, and scores on an error
            book.RivalPlay(how.homerun, 0, "---", runs: 3),     // she was missed once, but this time she has hit, with one runner on base by an error
        ]);
        Assert.Equal(new GivenRuns(OnErrors: 3, OnWalks: 1) { Fumbler = (8, default) }, GivenRuns.In(book.Game));

        static AtBatSnapShot Missed(ulong by, AtBatSnapShot play)
        {
            play.FielderId = by;
            return play;
        }
    }
}
