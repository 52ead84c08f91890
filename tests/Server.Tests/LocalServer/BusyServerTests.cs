/*
 * Plays one tournament match while every look at the clock comes a second later than the one
 * before, so that a request which reads the time twice gets two different answers.
 */
namespace Quorvin.LocalServer;

/// On a machine so busy that a second passes between two calls of the clock.
public sealed class BusyServerTests : SchoolFixture
{
    private protected override WebHost Start() => WebHost.Start(new(folder) { Clock = new SlowClock(clock), Random = new(1) });

    [Fact]
    public void A_tournament_match_counts()
    {
        clock.Start = new(2027, 3, 1, 12, 0, 0, clock.Start.Offset);
        Change("user", new { youthRank = 18, act = 999, actMax = 999 });
        player.Send("POST", "/competitions/3/entry", new { localId = 1 });
        var rival = player.Send("GET", "/competitions/3/matches", new { isNationalChallenge = false }).Body["matches"]![0]!["userId"]!;
        player.Send("POST", $"/competitions/3/matches/{rival}/playball", new { competition_challenge_tag_ids = Array.Empty<int>() });
        Assert.NotNull(player.Send("POST", "/match/gameset", new { operationHistory = "" }).Body["competitionResult"]);
    }

    sealed class SlowClock(TimeProvider clock) : TimeProvider
    {
        int looks;

        /// <summary>
        /// The first look adds nothing, the second one second, the third two, on top of whatever
        /// the clock beneath says by then.
        /// </summary>
        public override DateTimeOffset GetUtcNow() => clock.GetUtcNow().AddSeconds(looks++);
    }
}
