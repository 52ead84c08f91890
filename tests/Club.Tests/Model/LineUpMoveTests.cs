using Quorvin.Scene.OrderFormation.Data;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Model;

/// The first team: 1 pitches, 2 to 9 are fielders, and on the bench are the fielders 12 and 14, the reliever 10 and the closer
/// 13.
public class LineUpMoveTests
{
    const int Shortstop = 6, Third = 5;

    readonly LineUpDraft draft = new();

    public LineUpMoveTests()
    {
        School.Open();
        draft.Init();
    }

    /// <summary>
    /// Searches anew at each call, because a move can put a girl into another cell. The result is
    /// null if nobody fits, and id 0 gives the first empty place.
    /// </summary>
    TeamCharacter Of(ulong id) => draft.EditingOrder.Find(cell => cell.id == id)!;
    TeamCharacter At(int battingOrder) => draft.EditingOrder.Find(cell => cell.battingOrder == battingOrder)!;
    TeamCharacter On(Position.Index position) => draft.EditingOrder.Find(cell => cell.Position == position)!;

    static string Look(params TeamCharacter[] cells) =>
        string.Join(' ', cells.Select(cell => $"{cell.id}:{cell.battingOrder}:{cell.position}:{cell.pitcherTurn}"));

    [Fact]
    public void Starters_change_positions_and_with_the_bench_girls_change_places()
    {
        var (shortstop, third) = (On(Position.Index.ShortStop), On(Position.Index.Third));
        // Clones keep the values from before the swap, which changes the cells of the draft.
        var (a, b) = (shortstop.Clone(), third.Clone());
        Assert.True(draft.SwapPosition(shortstop, third));
        // Only the positions are exchanged; each girl keeps her place in the batting order.
        Assert.Equal($"{a.id}:{a.battingOrder}:{Third}:0 {b.id}:{b.battingOrder}:{Shortstop}:0", Look(Of(a.id), Of(b.id)));
        Assert.True(draft.SwapPosition(Of(a.id), Of(b.id)));
        Assert.True(draft.EqualOrders);

        var bench = Of(12).Clone();
        // With the bench both values change hands: 12 gets the position and batting order, and the
        // starter gets her seat and position 0.
        Assert.True(draft.SwapPositionAndBattingOrder(Of(12), Of(a.id)));
        Assert.Equal($"12:{a.battingOrder}:{Shortstop}:0 {a.id}:{bench.battingOrder}:0:0", Look(Of(12), Of(a.id)));
    }

    /// The numbers shown on the other players during a drag.
    [Theory]
    [InlineData(5, 3, false)]
    [InlineData(12, 5, true)]
    [InlineData(10, 1, true)]
    public void A_change_of_places_brings_what_was_foretold(ulong moved, ulong other, bool isFromBench)
    {
        int before = draft.EditingStrength.Score.TotalScore;
        // Must be asked before the move, since it compares the present line-up with the one that
        // would follow.
        int? foretold = draft.GainBy(Of(moved), Of(other));
        Assert.True(isFromBench ? draft.SwapPositionAndBattingOrder(Of(moved), Of(other)) : draft.SwapPosition(Of(moved), Of(other)));
        // The strength is remembered, so without this the old score would be compared with itself.
        draft.ForgetStrengths();
        Assert.Equal(draft.EditingStrength.Score.TotalScore - before, foretold);
        // A change that isn't allowed, here a fielder to the mound, has no gain to show.
        Assert.Null(draft.GainBy(Of(12), On(Position.Index.Pitcher)));
    }

    [Theory]
    [InlineData(10, 2, false)]      // a pitcher to a fielding position
    [InlineData(12, 1, false)]      // a fielder to the mound
    [InlineData(10, 1, true)]
    [InlineData(12, 12, false)]
    [InlineData(12, 0, false)]      // the last seat is locked
    public void Who_may_come_in_from_the_bench(ulong dragged, ulong place, bool allowed)
    {
        string before = Look([.. draft.EditingOrder]);
        Assert.Equal(allowed, draft.SwapPositionAndBattingOrder(Of(dragged), place == 0 ? At(18) : Of(place)));
        // A refused move must leave every cell as it was, and an accepted one must change
        // something.
        Assert.Equal(allowed, Look([.. draft.EditingOrder]) != before);
    }

    [Fact]
    public void Somebody_always_has_each_pitcher_s_job()
    {
        // pitcherTurn is a sum of jobs: 1 starts, 2 relieves, 4 closes. When 13 gives up closing,
        // the reliever takes it over and has 2 + 4 = 6; when she leaves too, the starter has all
        // three, 7.
        Assert.True(draft.AppointPitcherTurn(Of(13), Of(13)));      // dropped on her own icon
        Assert.Equal((1, 6, 0), (Of(1).pitcherTurn, Of(10).pitcherTurn, Of(13).pitcherTurn));
        Assert.True(draft.DismissAsMember(Of(10)));
        Assert.Equal((7, 0), (Of(1).pitcherTurn, At(11).pitcherTurn));
        // A cell without a girl stands for the empty closer's place. 13 takes the 4 from the
        // starter, who is left with 1 + 2 = 3.
        Assert.True(draft.AppointPitcherTurn(new() { pitcherTurn = 4 }, Of(13)));
        Assert.Equal((3, 4), (Of(1).pitcherTurn, Of(13).pitcherTurn));
        // The mound keeps its job 1 without a girl, so that the place can be filled again.
        Assert.True(draft.SwapPitcherTurn(Of(1), new() { pitcherTurn = 2 }));       // the starter moves to an empty relief place
        Assert.Equal((0UL, 1, 2), (On(Position.Index.Pitcher).id, On(Position.Index.Pitcher).pitcherTurn, Of(1).pitcherTurn));
    }

    [Fact]
    public void A_free_seat_takes_anybody_whatever_its_last_girl_did()
    {
        // Only the id is cleared, so the seat still carries the reliever's job, which the newcomer
        // mustn't inherit.
        Of(10).id = 0;
        draft.ReplaceBefore = At(11);
        Assert.True(draft.AppointAsMember(At(11), new(School.Own(1030012))));
        Assert.Equal(0, At(11).pitcherTurn);
        // A replacement that has succeeded ends the selection.
        Assert.Null(draft.ReplaceBefore);
    }

    /// The mound is empty, and the reliever is dropped there in the pitchers' view.
    [Fact]
    public void A_reliever_who_takes_the_empty_mound_takes_her_job_along()
    {
        // Her seat has to be noted now, because afterwards Of(10) finds her on the mound.
        int seat = Of(10).battingOrder;
        Assert.True(draft.DismissAsMember(Of(1)));
        Assert.True(draft.AppointPitcherTurn(Of(10), new() { pitcherTurn = (int)Position.PitcherTurn.Starter }));
        // She starts and relieves, 1 + 2 = 3, and nothing of it stays behind on her old seat.
        Assert.Equal((Position.Index.Pitcher, 3, 0), (Of(10).Position, Of(10).pitcherTurn, At(seat).pitcherTurn));
    }

    [Fact]
    public void A_newcomer_drives_out_whoever_refuses_her_and_a_lost_captain_is_replaced()
    {
        var mound = On(Position.Index.Pitcher);
        var highest = School.Own(1010024);
        var older = School.Own(1010011);
        // The older card sits on the bench as captain. The team can't hold her together with the
        // newcomer, another card of the same girl.
        At(15).id = draft.EditingCaptainId = older.id;
        var newcomer = new TeamCharacter(highest);
        Assert.True(draft.SameUniqCharacterInOrderExist(newcomer));
        (draft.ReplaceBefore, draft.ReplaceAfter) = (mound, newcomer);
        // The preview works on a copy: seat 15 is already empty there, while the draft still has
        // the older card.
        var preview = draft.GetTemporaryListForReplace(draft.ReplaceAfter);
        Assert.Equal((older.id, 0UL), (At(15).id, preview.Find(cell => cell.battingOrder == 15)!.id));
        Assert.True(draft.AppointAsMember(mound, newcomer));
        // What the preview showed and what the move does must agree in every cell.
        Assert.Equal(Look([.. preview]), Look([.. draft.EditingOrder]));
        Assert.Equal((0UL, highest.id, highest.id), (At(15).id, mound.id, draft.EditingCaptainId));
    }

    /// A temporary captain makes way, unless the player has chosen her.
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_captain_who_comes_back_leads_again(bool choosesAnother)
    {
        ulong captain = draft.EditingCaptainId;
        var place = Of(captain);
        // Another profile is needed, because a card of the captain's own would count as the same
        // girl.
        var standIn = School.Own(Manager.Master.Character.ObjectList.First(card => card.IsPitcher()
            && card.characterProfileId != place.Character!.CharacterProfileId).id);
        draft.ReplaceBefore = place;
        Assert.True(draft.AppointAsMember(place, new(standIn)));
        Assert.NotEqual(captain, draft.EditingCaptainId);
        if (choosesAnother)
        {
            // Confirming a choice of the player's ends the wait for the former captain, so her
            // return changes nothing.
            draft.EditingCaptainId = 5;
            draft.ConfirmCaptain();
        }
        else new LineUpDraft().ConfirmCaptain();        // on a journey
        draft.ReplaceBefore = Of(standIn.id);
        Assert.True(draft.AppointAsMember(Of(standIn.id), new(Player.Character.GetCharacterById(captain)!)));
        Assert.Equal(choosesAnother ? 5 : captain, draft.EditingCaptainId);
        // ChooseCaptain must come to the same answer from the order alone, with 5 as the captain
        // proposed to it.
        Assert.Equal(choosesAnother ? 5 : captain, MyOrder.ChooseCaptain(draft.EditingOrder, 5));
    }

    [Fact]
    public void Nobody_waits_for_a_captain_who_has_left_the_school()
    {
        // Two captains leave one after the other, and the first is then removed from the player's
        // girls. Only 6 can be given back the lead, though the order still holds both ids.
        Leave(1);
        Player.Character.Characters.RemoveAll(girl => girl.id == 1);
        Leave(6);
        Assert.Equal(6UL, Captaincy.Returned(draft.EditingOrder));

        // The order handed over is the one without her, as it is when she has just left.
        void Leave(ulong captain) => Captaincy.Note(captain, draft.EditingOrder.FindAll(cell => cell.id != captain));
    }

    /// The newcomer takes the better player's old place on the bench.
    [Fact]
    public void Whoever_is_best_on_the_bench_moves_up_for_a_girl_who_leaves()
    {
        School.Own(1120010);        // she goes to the bench
        // A copy, since Relieve gives this place to another girl and the old batting order is
        // compared later.
        var leaving = On(Position.Index.ShortStop).Clone();
        int seat = Of(12).battingOrder;
        // At her highest level she is the best choice on the bench, which makes the result
        // predictable.
        Of(12).Character!.level = Of(12).Character!.GetMaxLevel();
        // StandIn only names the replacement; the draft still has the leaving girl, and Relieve
        // must then come to the same choice.
        Assert.Equal(12UL, StandIn.For(leaving.id, out _)!.id);
        Assert.Equal(12UL, draft.Relieve(On(Position.Index.ShortStop))!.id);
        Assert.Equal((12UL, leaving.battingOrder), (On(Position.Index.ShortStop).id, Of(12).battingOrder));
        Assert.NotEqual(0UL, At(seat).id);
        Assert.DoesNotContain(draft.EditingOrder, cell => cell.id == leaving.id);
    }

    [Fact]
    public void Who_began_anew_has_her_place_again_once_the_team_is_stronger_with_her()
    {
        var stored = Player.Team.Data!.order!;
        string before = Look([.. draft.EditingOrder]);
        var girl = On(Position.Index.ShortStop).Character!;
        stored.CaptainId = girl.id;
        Of(12).Character!.level = Of(12).Character!.GetMaxLevel();      // she moves up from the bench, and another player takes her place there
        // Gives back the line-up without her, which is noted and then stored as the player's team,
        // as if she had left.
        StandIn.For(girl.id, out var without);
        FormerPlace.Note(girl.id, without);
        (stored.Characters, stored.CaptainId) = (without.EditingOrder, without.EditingCaptainId);
        girl.FielderStatus!.meet = girl.FielderStatus.power = 1;
        // As weak as this she wouldn't improve the team. The note must survive the refusal,
        // because she is asked about again below.
        Assert.Null(FormerPlace.TakeBack(girl));

        girl.FielderStatus.meet = girl.FielderStatus.power = 2000;
        Move();
        Assert.Null(FormerPlace.TakeBack(girl));       // the player has changed the line-up in the meantime
        // Swapping the same two positions again restores the line-up that was noted, and only then
        // may she return.
        Move();
        var back = FormerPlace.TakeBack(girl)!;
        Assert.Equal((before, girl.id), (Look([.. back.EditingOrder]), back.EditingCaptainId));
        // The note is used up by her return and can't bring her back twice.
        Assert.Null(FormerPlace.TakeBack(girl));

        // The cells are found by position each time, so a second call undoes the first.
        void Move() => without.SwapPosition(without.EditingOrder.Find(cell => cell.position == Shortstop)!,
            without.EditingOrder.Find(cell => cell.position == Third)!);
    }

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("[{\"BattingOrder\":2,")]
    [InlineData("{\"From\":\"nobody\"}")]
    public void A_damaged_note_of_who_stands_in_for_her_counts_as_none(string note)
    {
        // The key ends with the girl's id. Empty text, a null, a list cut short and an object in
        // place of a list must all give null instead of an exception.
        Preferences.SetString("Team.PlaceOf.5", note);
        Assert.Null(FormerPlace.TakeBack(Player.Character.GetCharacterById(5)!));
    }

    [Fact]
    public void What_is_missing_in_the_stored_team_is_a_place_that_can_be_filled()
    {
        var stored = Player.Team.Data!.order!;
        var shortstop = stored.Characters.Find(cell => cell.position == Shortstop)!;
        // Two kinds of gap: the shortstop's cell is missing altogether, while girl 1 still has a
        // cell but is no longer among the player's girls.
        stored.Characters.Remove(shortstop);
        Player.Character.Remove(1);
        draft.Init();
        // Filling the gaps isn't a change by the player, so the draft still counts as equal to the
        // stored team.
        Assert.True(draft.EqualOrders);
        // The missing place comes back with its old batting order, and the mound keeps batting
        // order 9 and its job 1, both with id 0.
        Assert.Equal($"0:{shortstop.battingOrder}:{Shortstop}:0 0:9:1:1", Look(On(Position.Index.ShortStop), On(Position.Index.Pitcher)));
        Assert.Equal(Enumerable.Range(1, 18), draft.EditingOrder.Select(cell => cell.battingOrder));
        Assert.True(draft.SwapPositionAndBattingOrder(Of(12), On(Position.Index.ShortStop)));
        // Init repairs the draft only; the stored team still names girl 1.
        Assert.Equal(1UL, stored.Characters.Find(cell => cell.position == 1)!.id);
    }
}
