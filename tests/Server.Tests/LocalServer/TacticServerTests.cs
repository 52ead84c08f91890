/*
 * Checks over the server's routes how tactics are unlocked with pages and then offered in a match.
 * The tests set rank and pages in the stored school, send requests as the player and compare the
 * ids in the answers, so later steps build on what earlier ones left behind. What the school has
 * unlocked and what a started match offers are two separate lists, and they may differ.
 */
using System.Text.Json.Nodes;
using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

public sealed class TacticServerTests : SchoolFixture
{
    const int LongLook = 21301, IntentionalWalk = 23501, HitAndRun = 21501, SwingForContact1 = 21101, SwingForContact2 = 21102;

    void Become(int rank, int pages) => Change("user", new { youthRank = rank, pieceOfWisdom = pages });

    int[] Known() => Numbers(player.Send("GET", "/tactics").Body["unlockTacticNodeIds"]);
    int Pages() => (int)player.Send("GET", "/user").Body["user"]!["pieceOfWisdom"]!;
    Visitor.Answer Unlock(int node) => player.Send("POST", $"/tactics/{node}/unlock");
    int[] InMatch() =>
        [.. player.Send("POST", "/orivelle_stairs/game_stages/1001101101/playball").Body["tactics"]!.AsArray().Select(tactic => (int)tactic!["id"]!)];

    static int[] Numbers(JsonNode? ids) => [.. ids!.AsArray().Select(id => (int)id!)];

    [Fact]
    public void What_is_opened_is_paid_once_and_known_in_the_next_match()
    {
        int[] first = Known();
        Assert.Equal(16, first.Length);
        Assert.Equal(Reason.TacticClosed, Unlock(IntentionalWalk).Code);     // not at rank 1

        Become(rank: 2, pages: 15);
        Assert.DoesNotContain(LongLook, InMatch());
        Assert.Equal([Reason.TacticClosed, Reason.TacticClosed, Reason.TacticClosed],
            new[] { HitAndRun, SwingForContact2, 99 }.Select(node => Unlock(node).Code));
        var opened = Unlock(LongLook).Body;
        // The node costs 10 pages, so 15 become 5.
        Assert.Equal(5, (int)opened["pieceOfWisdom"]!);
        Assert.Equal([.. first, LongLook], Numbers(opened["unlockTacticNodeIds"]));
        // The repeated request has to give the same answer to the letter, with 5 pages still in
        // it, so it can't have been charged again.
        Assert.Equal(opened.ToJsonString(), Unlock(LongLook).Text);
        Become(rank: 3, pages: 5);
        // Rank 3 is enough for this node: the answer is no longer TacticClosed but NoPages.
        Assert.Equal(Reason.NoPages, Unlock(IntentionalWalk).Code);

        Become(rank: 6, pages: 40);
        Assert.Equal([.. first, LongLook], Known());
        Unlock(SwingForContact2);
        // Only the highest level.
        Assert.Equal([SwingForContact2, LongLook], InMatch().Intersect([SwingForContact1, SwingForContact2, LongLook]).Order());
    }

    [Fact]
    public void A_tactic_at_two_places_is_paid_for_once()
    {
        Become(rank: 3, pages: 20);
        host.Server.Content.Rules.Table<MasterTacticNodeController>().Get(IntentionalWalk)!.tacticId = LongLook;
        // Both nodes now lead to the same tactic, so paying for one opens the other as well. They
        // are the last two ids, sorted because their order doesn't matter.
        Assert.Equal([LongLook, IntentionalWalk], Numbers(Unlock(LongLook).Body["unlockTacticNodeIds"])[^2..].Order());
        Unlock(IntentionalWalk);
        // 20 pages less a single price of 10. A second payment would leave fewer.
        Assert.Equal(10, Pages());
        Assert.Single(InMatch(), LongLook);
    }

    [Fact]
    public void What_the_scouting_notes_name_can_be_called_in_that_match()
    {
        const int PickOffThrow = 23601, Group = 2360, FirstStage = 1001101101;
        Assert.DoesNotContain(PickOffThrow, InMatch());
        host.Server.Content.Table<OrivelleStairsGameStageWinCondition>().First(row => row.gameStageId == FirstStage).tacticGroupId = Group;
        // The group is the tactic's id without its last digit: 23601 / 10 = 2360.
        Assert.Contains(PickOffThrow, InMatch());
        Assert.DoesNotContain(PickOffThrow, Known());
    }

    /// A new school can't unlock anything, so somebody has to tell the player when it can.
    [Fact]
    public void The_manager_sends_pages_for_the_first_one()
    {
        bool Sent() => player.Send("GET", "/gifts").Body["gifts"]!.AsArray().Any(gift => $"{gift!["giftableType"]}" == "PointResource::PieceOfWisdom");
        player.Send("GET", "/mypage");
        Assert.False(Sent());
        Become(rank: 2, pages: 0);
        player.Send("GET", "/mypage");
        Assert.False(Sent());       // the first day has enough that is new
        // The same request brings nothing today and the gift tomorrow, so the day has to change
        // between the two.
        Pass(days: 1);
        player.Send("GET", "/mypage");
        Assert.True(Sent());
    }
}
