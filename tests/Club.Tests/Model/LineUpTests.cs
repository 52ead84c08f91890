/*
 * Checks moves in a line-up, the measured strength of a team and the automatic proposals against
 * the game's real cards. Tests that touch cards or teams open the school first, by School.Open or
 * FirstTeam, because Player and Manager.Master are static state that must be filled before it is
 * read. They then own cards, let Proposal run the steps of AutoFormation to their end, and measure
 * the resulting cells with TeamStrength or FormationValidator. Most expectations are relations,
 * such as no weaker or unchanged when proposed again, and not fixed scores.
 */
using System.Collections;
using Quorvin.Scene.Order;
using Quorvin.Scene.OrderFormation.Data;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Model;

public class LineUpTests
{
    /// <summary>
    /// A pitcher who may not stand in for a fielder, unlike the UR pitcher looked up in the same
    /// test.
    /// </summary>
    const int Pitcher = 1010011;

    /// <summary>
    /// Opening comes first, since the saved team is read right afterwards without a check for null.
    /// The result is built from that saved data, so calling CreateMyOrder again later shows what
    /// has changed since.
    /// </summary>
    static MyOrder FirstTeam()
    {
        School.Open();
        return Player.Team.Data!.order!.CreateMyOrder();
    }

    /// The first team, and this many random cards.
    static void OwnSome(Random random, int cards)
    {
        FirstTeam();
        var rows = School.Girls.ToArray();
        // One generator chooses both cards and levels, so a seed always gives the same collection
        // as long as the order of these calls stays. Levels run from 1 to 49, as the upper bound
        // is exclusive.
        random.Shuffle(rows);
        foreach (var row in rows.Take(cards)) School.Own(row.id, random.Next(1, 50));
    }

    /// <summary>
    /// Places count from 1, as in the batting order. An empty cell that keeps position 4 reads
    /// "0@4", so one comparison covers both who is there and what she plays.
    /// </summary>
    static string Cells(MyOrder order, params int[] places) =>
        string.Join(' ', places.Select(place => order.GetOrderCharacter(place)).Select(cell => $"{cell.id}@{cell.position}"));

    [Fact]
    public void The_bench_takes_over_positions_and_starters_keep_theirs()
    {
        var order = FirstTeam();
        Assert.Equal(18, order.TeamCharacterList.Count);
        // Copied, so that the expectations below still describe the line-up before any swap.
        var before = order.TeamCharacterList.Copies();
        // The list counts from 0 and places from 1, hence the added 1. Empty cells drop out
        // because null is not equal to false.
        int newcomer = before.FindIndex(cell => cell.IsBenchMember && cell.Character?.IsPitcher() == false) + 1;
        Assert.True(order.SwapCharacter(2, 5));
        // Two starters exchange only their turn to bat: the girl from place 5 now bats second, but
        // still at her own position.
        Assert.Equal($"{before[4].id}@{before[4].position} {before[1].id}@{before[1].position}", Cells(order, 2, 5));
        int fielder = order.TeamCharacterList.FindIndex(cell => cell.Position is >= Position.Index.Catcher and <= Position.Index.Right) + 1;
        // Read as plain values before the swap, because afterwards the cell at this place holds
        // the newcomer.
        var (leaving, place) = (order.GetOrderCharacter(fielder).id, order.GetOrderCharacter(fielder).position);
        Assert.True(order.SwapCharacter(newcomer, fielder));
        // With the bench it is the other way round: the newcomer takes the position of the place,
        // and the one who leaves gets position 0.
        Assert.Equal($"{before[newcomer - 1].id}@{place} {leaving}@0", Cells(order, fielder, newcomer));
        // There are 18 places, so 19 is refused and not an error.
        Assert.False(order.SwapCharacter(1, 19));
    }

    [Fact]
    public void A_card_that_has_gone_leaves_its_cell_empty()
    {
        var saved = FirstTeam().GetOrderCharacter(2);
        Player.Character.Remove(saved.id);
        var order = Player.Team.Data!.order!.CreateMyOrder();
        // Only the id becomes 0. The position stays, so the gap is still known as that position,
        // but the nine no longer count as valid.
        Assert.Equal($"0@{saved.position}", Cells(order, 2));
        Assert.False(FormationValidator.IsValidStartingMembers(order.GetStartingMemberList()));
        // The saved team still names the lost card; the gap exists only in the order that was
        // built from it.
        Assert.Contains(Player.Team.Data.order.Characters, cell => cell.id == saved.id);
    }

    /// <summary>
    /// Both cards decide. A fielder can't take over from the starting pitcher, and a pitcher may
    /// replace a fielder only with the highest rarity. An empty bench cell is let in even for the
    /// starting pitcher.
    /// </summary>
    [Theory]
    [InlineData("pitcher", "fielder", false)]
    [InlineData("pitcher", "nobody", true)]
    [InlineData("fielder", "pitcher", false)]
    [InlineData("fielder", "highest pitcher", true)]
    public void Who_may_come_in_from_the_bench(string starter, string bench, bool allowed)
    {
        School.Open();
        var order = MyOrder.CreateEmpty();
        // Places 1 and 3 are among the nine, and place 12 below is on the bench.
        int place = starter == "pitcher" ? 1 : 3;
        order.SetOrderCharacter(place, Own(starter));
        if (starter == "pitcher") order.GetOrderCharacter(place).pitcherTurn = (int)Position.PitcherTurn.Starter;
        order.SetOrderCharacter(12, Own(bench));
        Assert.Equal(allowed, order.SwapCharacter(place, 12));

        // The ids returned are those of owned cards, not of master rows. "nobody" ends in the last
        // case, where 0 stands for an empty cell.
        static ulong Own(string who) => who switch
        {
            "pitcher" => School.Own(Pitcher).id,
            "fielder" => School.Own(Manager.Master.Character.ObjectList.First(card => !card.IsPitcher() && !card.IsMaterial()).id).id,
            "highest pitcher" => School.Own(Manager.Master.Character.ObjectList.First(card => card.IsPitcher() && card.Rarity == RarityEnum.UR).id).id,
            _ => 0,
        };
    }

    [Fact]
    public void The_highest_rarity_drives_others_of_its_girl_out()
    {
        School.Open();
        var (highest, older, stranger) = (School.Own(1010024), School.Own(1010011), School.Own(1030012));
        Assert.False(Character.CanCoexistWith(highest, older));
        Assert.True(Character.CanCoexistWith(highest, stranger));
        var order = MyOrder.CreateEmpty();
        foreach (var (place, card) in new[] { (1, highest), (2, older), (3, stranger) }) order.SetOrderCharacter(place, card.id);
        // Only the older card is reported, not the one that drives her out, although the two
        // exclude each other.
        Assert.Equal([older.id], MyOrder.GetCannotCoexistCharacters(order.TeamCharacterList).Select(cell => cell.id));
        // A girl who is driven out adds nothing to the points, so emptying her place must leave
        // the sum as it was.
        int with = order.CalculateTeamGradePoint();
        order.SetOrderCharacter(2, 0);
        Assert.Equal(with, order.CalculateTeamGradePoint());
    }

    /// <summary>
    /// Turns add up like bits, and together the cells must cover 1, 2 and 4. A lone starter takes
    /// them all, 1 + 2 + 4 = 7. A missing 4 goes to the girl who has 2, making 6, while a missing 2
    /// goes to the starter, making 3, even if another girl has 4. A first cell without a turn gets
    /// the 1.
    /// </summary>
    [Theory]
    [InlineData(new[] { 1, 0, 0 }, new[] { 7, 0, 0 })]
    [InlineData(new[] { 1, 2, 0 }, new[] { 1, 6, 0 })]
    [InlineData(new[] { 1, 0, 4 }, new[] { 3, 0, 4 })]
    [InlineData(new[] { 0, 2, 4 }, new[] { 1, 2, 4 })]
    public void Every_job_of_a_pitcher_is_taken(int[] given, int[] filled)
    {
        // Ids begin at 1, since 0 would mean an empty cell. Position 1 marks the first cell as the
        // pitcher on the field.
        var cells = given.Select((turn, i) => new TeamCharacter { id = (ulong)i + 1, position = i == 0 ? 1 : 0, pitcherTurn = turn }).ToList();
        Assert.Equal(filled, SupplementalAutoFill.FillPitcherTurn(cells).Select(cell => cell.pitcherTurn));
        // The filled turns are in new cells; those passed in must keep what they had.
        Assert.Equal(given, cells.Select(cell => cell.pitcherTurn));
    }

    [Theory]
    [InlineData(3, 1, 3)] // a starter
    [InlineData(0, 0, 16)] // an empty place on the bench
    public void The_team_as_it_would_be_with_another_player(int battingOrder, int position, int expected)
    {
        School.Open();
        var draft = new LineUpDraft();
        draft.Init();
        var list = draft.EditingOrder;
        string before = string.Join(' ', list.Select(cell => cell.id));
        // The place to be replaced is described by its values. A batting order of 3 leads to place
        // 3, while 0 with position 0 leads to the bench, where the first team's free place is 16.
        draft.ReplaceBefore = new() { battingOrder = battingOrder, position = position };
        draft.ReplaceAfter = new() { id = 99, position = -1 };
        var shown = draft.GetTemporaryListForReplace(draft.ReplaceAfter);
        Assert.Equal(expected, shown.FindIndex(cell => cell.id == 99) + 1);
        // The new player came with position -1, so the position shown must have been taken from
        // the cell she replaces.
        Assert.Equal(list[expected - 1].position, shown[expected - 1].position);
        // The list shown is only a preview: it has all 18 cells, and the draft still holds the
        // same ids.
        Assert.Equal((18, before), (shown.Count, string.Join(' ', list.Select(cell => cell.id))));
    }

    /// A new line-up may contain the same girl with another card.
    [Fact]
    public void The_captain_leads_as_long_as_she_plays()
    {
        School.Open();
        // The first two are cards of the same girl. The captain's own card wins, then another card
        // of hers, and only then somebody else.
        var (captain, better, stranger) = (School.Own(1010011), School.Own(1010012), School.Own(1030012));
        Assert.Equal(captain.id, Leader(stranger, better, captain));
        Assert.Equal(better.id, Leader(stranger, better));
        Assert.Equal(stranger.id, Leader(stranger));

        // The empty cell in front must be passed over, or the last case would give 0 and not the
        // stranger.
        ulong Leader(params Character[] cards) => MyOrder.ChooseCaptain([new(), .. cards.Select(card => new TeamCharacter { id = card.id })], captain.id);
    }

    [Fact]
    public void The_recommended_team_is_complete_and_no_weaker()
    {
        var order = FirstTeam();
        int saved = order.TeamGradePoint;
        School.Own(School.Girls.Take(200), 10);
        // The callback replaces the order but keeps its captain. Without a call the order would
        // still be the first team, and the strict comparison with the saved points would fail.
        Run(AutoFormation.CalculateRecommendedOrder(OrderRecommendEnum.Balance, cells => order = new(cells, order.CaptainId)));
        Assert.Equal(Enumerable.Range(1, 18), order.TeamCharacterList.Select(cell => cell.battingOrder));
        Assert.True(FormationValidator.IsValidStartingMembers(order.GetStartingMemberList()));
        Assert.True(FormationValidator.IsValidPitcherInStartingMember(order.GetStartingMemberList()));
        Assert.Empty(MyOrder.GetCannotCoexistCharacters(order.TeamCharacterList));
        // Compares girls and not cards, so two different cards of one girl would fail too.
        Assert.Distinct(order.TeamCharacterList.Where(cell => cell.id != 0).Select(cell => cell.Character!.CharacterProfileId));
        Assert.Equal(9, order.GetStartingMemberList().DistinctBy(cell => cell.position).Count());
        Assert.True(order.CalculateTeamGradePoint() > saved);
        // The proposal isn't saved, so Player.Team still gives the old bench as the lower limit.
        // The upper limit is three seats and those available in addition.
        Assert.InRange(order.TeamCharacterList.CountOnBench(), Player.Team.GetTeamCharacters().CountOnBench(), 3 + Player.Team.Data!.order!.AvailableBench);
    }

    [Theory]
    [InlineData(1450023, Position.PitcherTurn.Stopper)]
    [InlineData(1580011, Position.PitcherTurn.Relief)]
    public void The_best_pitcher_of_the_bench_does_what_she_is_best_at(int best, Position.PitcherTurn job)
    {
        FirstTeam();
        // Her level of 60 is meant to win the place on the field, so that the pitcher under test
        // is left for the bench.
        School.Own(1010023, 60);    // she is the starting pitcher
        foreach (int other in (int[])[1340011, 1380011, 1410011]) School.Own(other);
        ulong girl = School.Own(best, 60).id;
        // If the girl is missing from the proposal, the turn is null and the comparison fails as
        // well.
        Assert.Equal((int)job, Proposal(null).Find(cell => cell.id == girl)?.pitcherTurn);
    }

    [Fact]
    public void Whoever_a_newcomer_chooses_belongs_to_her_strongest_team()
    {
        const int reliever = 1580011, closer = 1410011;
        School.Open();
        // These are ids of master rows, so the list stays usable when the school is opened again
        // for each choice.
        int[] fielders = [.. Manager.Master.Character.ObjectList.Where(card => card.Rarity == RarityEnum.N && !card.IsPitcher() && !card.IsMaterial())
            .Take(10).Select(card => card.id)];
        foreach (int chosen in SharedConstants.I.tutorial.distributionCharacterIds)
        {
            School.Open();
            ulong girl = School.Own(chosen).id;
            foreach (int scouted in (int[])[reliever, closer, .. fielders]) School.Own(scouted, 10);
            // The chosen girl is owned without a level being given and the others at level 10, and
            // still she must find a place among them.
            Assert.Contains(Proposal(null), cell => cell.id == girl);
        }
    }

    /// The bench counts by its average, so a short bench can be worth more than a full one.
    [Theory]
    [InlineData(2)]
    [InlineData(4)]
    public void A_proposal_empties_no_seat_and_fills_a_free_one_only_where_that_costs_nothing(int free)
    {
        FirstTeam();
        School.Own(School.Girls.Take(200), 10);
        var standing = Proposal(null);
        int full = standing.CountOnBench();
        // Empties the weakest bench members without a pitching job. Sorting reads the whole list
        // before the first id is cleared, so the changes don't disturb the selection.
        foreach (var cell in standing.Where(cell => cell is { IsBenchMember: true, pitcherTurn: 0 }).OrderBy(cell => cell.EvaluationScore)
            .Take(free)) cell.id = 0;
        var proposal = Proposal((standing, 0));
        // The lower limit is what the bench holds after the emptying: with four seats freed, a
        // proposal may leave all four free but not a fifth.
        Assert.InRange(proposal.CountOnBench(), full - free, int.MaxValue);
        Assert.InRange(TeamStrength.LedBy(0, proposal).Score.TotalScore, TeamStrength.LedBy(0, standing).Score.TotalScore, int.MaxValue);
    }

    /// A reliever lowers the displayed strength, but no match is won by a starter alone.
    [Fact]
    public void Where_nobody_could_relieve_the_starter_free_seats_go_to_idle_pitchers()
    {
        FirstTeam();
        School.Own(School.Girls.Where(row => !row.IsPitcher()).Take(60), 40);
        var standing = Proposal(null);
        // Idle members come first, the strongest of them in front. The first three stay and the
        // rest of the bench is emptied, including every pitcher with a job, which gives the 0
        // relievers expected below.
        foreach (var cell in standing.Where(cell => cell.IsBenchMember).OrderByDescending(cell => cell.pitcherTurn == 0)
            .ThenByDescending(cell => cell.EvaluationScore).Skip(3)) (cell.id, cell.pitcherTurn) = (0, 0);
        var (before, proposal) = (TeamStrength.LedBy(0, standing).Score, Proposal((standing, 0)));
        Assert.Equal((0, 2), (standing.CountRelievers(), proposal.CountRelievers()));
        // Relievers may only fill free seats. Nobody who stands in the team may leave for them.
        Assert.All(standing, cell => Assert.Contains(proposal, other => other.id == cell.id));
        Assert.True(TeamStrength.LedBy(0, proposal).Score.IsLoweredByBench(before));
        // Although the strength has fallen, proposing again must not take the relievers out, or
        // the two results would alternate.
        Assert.True(proposal.ValueEquals(Proposal((proposal, 0))));
    }

    /// The home screen looks for a better line-up in the same way, and would suggest one right after this.
    [Theory]
    [InlineData(60, 4)]
    [InlineData(80, 10)]
    public void Nothing_is_left_to_propose_once_a_proposal_stands(int skipped, int cards)
    {
        var captain = FirstTeam().CaptainId;
        School.Own(School.Girls.Skip(skipped).Take(cards), 10);
        var team = Proposal(null);
        // The captain is settled only now, because the proposal was made without one. Both
        // strengths below are then measured under the same leader.
        captain = MyOrder.ChooseCaptain(team, captain);
        Assert.Equal(StrengthOf(team), StrengthOf(Proposal((team, captain))));

        int StrengthOf(List<TeamCharacter> cells) => TeamStrength.LedBy(captain, cells).Score.TotalScore;
    }

    /// The displayed strength already includes what she loses at this position.
    [Fact]
    public void A_closer_starts_where_the_team_is_stronger_for_it()
    {
        FirstTeam();
        School.Own(1100012, 25);
        var closer = School.Own(1220022, 50);
        // Starts from the saved team without a captain, so the closer has to push out a pitcher
        // who already stands there.
        Assert.Equal(closer.id, Proposal((Player.Team.GetTeamCharacters(), 0)).Find(cell => cell.Position == Position.Index.Pitcher)!.id);
    }

    /// If there is one pitcher too few on the bench, the places after the starter stay empty.
    [Fact]
    public void A_pitcher_who_sits_idle_is_given_a_job()
    {
        FirstTeam();
        School.Own(School.Girls.Take(60), 10);
        var team = Proposal(null);
        foreach (var cell in team.Where(cell => cell.IsBenchMember)) cell.pitcherTurn = 0;
        // Sorted, because it doesn't matter which seats the pitchers have. Exactly the turns 2 and
        // 4 must come back, each with a girl of her own.
        Assert.Equal([2, 4], Proposal((team, 0)).Where(cell => cell is { IsBenchMember: true, pitcherTurn: not 0 }).Select(cell => cell.pitcherTurn).Order());
    }

    /// Good form doesn't make a weak girl strong, and with bad form a strong one is still better than most.
    [Fact]
    public void A_proposal_by_strength_and_form_is_the_best_that_both_give()
    {
        FirstTeam();
        School.Own(School.Girls.Take(150), 10);
        var strongest = Proposal(null);
        // Works against the strongest team: its members get Slump or Bad by turns, while outside
        // it every third girl is in the Zone. At index 6 a member gets Slump and any other girl
        // Zone.
        foreach (var (i, girl) in Player.Character.Characters.Index())
            girl.condition = (int)(strongest.Exists(cell => cell.id == girl.id) ? i % 2 == 0 ? Enum.Condition.Slump : Enum.Condition.Bad
                : i % 3 == 0 ? Enum.Condition.Zone : Enum.Condition.Normal);
        var best = Proposal((strongest, 0), OrderRecommendEnum.Condition);
        Assert.InRange(WithForm(best), WithForm(strongest), int.MaxValue);
        // Form may cost at most 8 percent of the strength measured without it. A team of 10000
        // could thus give way to one of 9200, but not to a weaker one.
        Assert.InRange(TeamStrength.WithoutBonuses(best).Score.TotalScore, 0.92 * TeamStrength.WithoutBonuses(strongest).Score.TotalScore, int.MaxValue);

        static int WithForm(List<TeamCharacter> cells) => TeamStrength.Of(cells, captainSkills: null).WithFormOf(cells);
    }

    /// The player shouldn't have to find improvements that the game has missed. Only some things are left to her: the same girl
    /// twice in a team, a change that costs the captain or a reliever, and a weak hitter in the middle of the order.
    [Theory]
    [InlineData(1, 12)]
    [InlineData(2, 30)]
    [InlineData(5, 80)]
    [InlineData(7, 200)]
    [InlineData(89, 120)]
    [InlineData(107, 30)]
    public void No_change_by_hand_makes_a_proposal_stronger(int seed, int cards)
    {
        OwnSome(new(seed), cards);
        var team = Proposal(null);
        var captain = MyOrder.ChooseCaptain(team, Player.Team.Data!.order!.CaptainId);
        var draft = new LineUpDraft();
        draft.Init();
        // The change that does nothing gives the measure for all others, taken in the same way as
        // theirs.
        int proposed = StrengthAfter(() => true);
        // Leaves out girls and not only cards of the team, since a second card of the same girl is
        // one of the exceptions.
        var others = Player.Character.Characters.Where(girl => !girl.CharacterMaster!.IsMaterial()
            && !team.Exists(cell => cell.Character?.CharacterProfileId == girl.CharacterProfileId));
        foreach (var one in team.Where(cell => cell.id != 0))
        {
            // Looking only at later places tries each pair once.
            foreach (var other in team.Where(other => other.id != 0 && other.battingOrder > one.battingOrder))
            {
                // Two starters exchange positions and keep their turns to bat. As soon as the
                // bench is involved, both change together.
                bool isInField = one.IsStartingMember && other.IsStartingMember;
                Assert.InRange(StrengthAfter(() => isInField ? draft.SwapPosition(At(one), At(other))
                    : draft.SwapPositionAndBattingOrder(At(one), At(other))), 0, proposed);
            }
            foreach (var girl in others) Assert.InRange(StrengthAfter(() => draft.AppointAsMember(At(one), new(girl))), 0, proposed);
        }

        // The draft gets new copies for each try, so a cell is found again by its batting order.
        // The call must stay inside the change, which runs after the copies are set.
        TeamCharacter At(TeamCharacter cell) => draft.EditingOrder.Find(other => other.battingOrder == cell.battingOrder)!;

        int StrengthAfter(Func<bool> change)
        {
            // Each change begins from the untouched proposal; without the copies, the changes
            // would add up.
            draft.SetEditingOrder(team.Copies(), captain);
            change();
            // Must follow the change, so that the strength is worked out for the cells as they are
            // now.
            draft.ForgetStrengths();
            // A change that costs a reliever or the captain counts as 0 and can't beat the
            // proposal, however strong it is.
            return Useful(draft.EditingOrder) < Useful(team) ? 0 : draft.EditingStrength.Score.TotalScore;
        }

        int Useful(List<TeamCharacter> cells) => cells.CountRelievers() + cells.Count(cell => cell.id == captain);
    }

    /// The player gets the promised line-up, whatever she has tried before.
    [Theory]
    [InlineData(3, 40)]
    [InlineData(4, 120)]
    [InlineData(36, 80)]
    public void A_proposal_is_as_strong_from_wherever_one_begins(int seed, int cards)
    {
        // The same generator deals the cards and later picks the swaps, so the seed fixes the
        // whole course.
        var random = new Random(seed);
        OwnSome(random, cards);
        var draft = new LineUpDraft();
        draft.Init();
        int promised = StrengthOf(Proposal(null));
        // The draft is not set back between tries, so the fifth proposal starts from a line-up
        // after 200 swaps.
        for (int tries = 0; tries < 5; tries++)
        {
            for (int swaps = 0; swaps < 40; swaps++)
            {
                var (one, other) = (draft.EditingOrder[random.Next(9)], draft.EditingOrder[random.Next(15)]);
                // A starter first exchanges only her position. If that is refused, or the other is
                // on the bench, position and batting order change together.
                if (!other.IsStartingMember || !draft.SwapPosition(one, other)) draft.SwapPositionAndBattingOrder(one, other);
            }
            Assert.Equal(promised, StrengthOf(Proposal((draft.EditingOrder, draft.OriginCaptainId))));
        }

        int StrengthOf(List<TeamCharacter> cells) => TeamStrength.LedBy(draft.OriginCaptainId, cells).Score.TotalScore;
    }

    /// A strong player replaces one who leaves. Slightly better positions alone are no reason for a change.
    [Theory]
    [InlineData(1150023, 40)]
    [InlineData(1030023, 60)]
    [InlineData(1550011, 1)]
    public void A_proposal_moves_nobody_without_need(int card, int level)
    {
        FirstTeam();
        School.Own(School.Girls.Take(60), 10);
        // Proposed twice, so that the team has settled before the new card arrives and any later
        // move is due to her.
        var team = Proposal((Proposal(null), 0));
        int before = TeamStrength.LedBy(0, team).Score.TotalScore;
        School.Own(card, level);
        var proposal = Proposal((team, 0));
        Assert.InRange(TeamStrength.LedBy(0, proposal).Score.TotalScore, before, int.MaxValue);
        var stay = team.FindAll(old => old.IsStartingMember && proposal.Exists(cell => cell.id == old.id && cell.IsStartingMember));
        // At most two of the nine may leave the field. Those who stay must have the very same
        // positions as before.
        Assert.InRange(stay.Count, 7, 9);
        Assert.All(stay, old => Assert.Contains(proposal, cell => (cell.id, cell.position) == (old.id, old.position)));
    }

    /// The player has won the first match, and then a much stronger girl joins.
    [Fact]
    public void A_captain_who_makes_way_leads_on_from_the_bench()
    {
        FirstTeam();
        ulong captain = Player.Team.GetTeamCharacters().Find(cell => cell.Position == Position.Index.Pitcher)!.id;
        var ace = School.Own(1100012, 60);
        var team = Proposal((Player.Team.GetTeamCharacters(), captain));
        Assert.Equal(ace.id, team.Find(cell => cell.Position == Position.Index.Pitcher)!.id);
        Assert.Contains(team, cell => cell.id == captain && cell.IsBenchMember);
        Assert.Equal(captain, MyOrder.ChooseCaptain(team, captain));
        Assert.True(team.ValueEquals(Proposal((team, captain))));
    }

    /// Before a match she asks to play, unless she is in the team.
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_partner_who_is_in_the_team_stays_there(bool isIn)
    {
        FirstTeam();
        School.Own(School.Girls.Take(100), 10);
        var team = Proposal(null);
        // The weakest fielder whose girl isn't in the team, so that strength gives no reason to
        // choose her.
        var partner = Player.Character.Characters.Where(girl => !girl.IsPitcher() && !team.Exists(cell => cell.Character?.CharacterProfileId == girl.CharacterProfileId))
            .MinBy(girl => girl.Evaluation.EvaluationScore)!;
        Player.Mypage.Set(new() { mypage = new() { playerTrustedCharacterProfileId = partner.CharacterProfileId } });
        // She takes the seat of the last idle bench member. A pitcher's job is left alone, so the
        // team lacks nothing that would call for a change.
        if (isIn) team.Last(cell => cell is { IsBenchMember: true, pitcherTurn: 0, id: not 0 }).id = partner.id;
        Assert.Equal(isIn, Proposal((team, 0)).Exists(cell => cell.Character?.CharacterProfileId == partner.CharacterProfileId));
    }

    /// She keeps her position, but not the card with which she had it.
    [Fact]
    public void The_captain_takes_her_place_with_her_best_card()
    {
        FirstTeam();
        School.Own(School.Girls.Where(row => row.Rarity < RarityEnum.SSR).Take(100), 10);
        var (old, better) = (School.Own(1010023, 10), School.Own(1010023, 20));
        // Removes her other cards, so that the proposal can only choose between level 10 and level
        // 20.
        Player.Character.Characters.RemoveAll(girl => girl.CharacterProfileId == Character.DefaultCharacterProfileId && girl != old && girl != better);
        var team = Proposal(null);
        // Puts the weaker card into her cell and names it as captain below. The better card must
        // replace it even though its id is the captain's.
        Hers(team).id = old.id;
        Assert.Equal(better.id, Hers(Proposal((team, old.id))).id);

        static TeamCharacter Hers(List<TeamCharacter> cells) => cells.Find(cell => cell.Character?.CharacterProfileId == Character.DefaultCharacterProfileId)!;
    }

    /// Bonuses for consecutive batters with the same element are worth less than a good order, and any fan notices a weak hitter
    /// in the middle.
    [Theory]
    [InlineData(0, 60)]
    [InlineData(40, 60)]
    [InlineData(100, 30)]
    [InlineData(140, 200)]
    public void Everybody_bats_where_one_expects_somebody_as_good(int skipped, int cards)
    {
        FirstTeam();
        School.Own(School.Girls.Skip(skipped).Take(cards), 10);
        var team = Proposal((Proposal(null), 0));
        // The order before doesn't change the result.
        var turned = team.Copies();
        // Turns the batting order round: 1 becomes 9, 2 becomes 8, and 5 stays. The list is then
        // sorted again, so that cells and batting order agree.
        foreach (var cell in turned.Where(cell => cell.IsStartingMember)) cell.battingOrder = 10 - cell.battingOrder;
        Assert.True(team.ValueEquals(Proposal(([.. turned.OrderBy(cell => cell.battingOrder)], 0))));

        var usual = AutoFormation.ReorderStartingMember(team.Copies());
        // Compares place by place with the usual order. A batter may be worth up to 15 percent
        // less than the one expected there.
        foreach (var (batter, expected) in team.Zip(usual).Take(MyOrder.StartingMemberOrderMax))
            Assert.InRange(WorthOf(batter), 0.85f * WorthOf(expected), float.MaxValue);

        // What counts depends on the place: first and second need meet and agility, third to fifth
        // meet and power, the rest all three. Without fielder values the worth is 0.
        static float WorthOf(TeamCharacter batter) => batter.GetPositionCoefficient() * (batter.Character!.FielderStatus is { } status
            ? status.meet + (batter.battingOrder > 2 ? status.power : 0) + (batter.battingOrder is < 3 or > 5 ? status.agility : 0) : 0);
    }

    /// <summary>
    /// Without now the team is made from nothing; otherwise it starts from these cells and this
    /// captain, with 0 for none. The result arrives by callback while the steps run, so it is
    /// complete only after Run.
    /// </summary>
    static List<TeamCharacter> Proposal((List<TeamCharacter>, ulong)? now, OrderRecommendEnum recommend = OrderRecommendEnum.Balance)
    {
        List<TeamCharacter> cells = [];
        Run(AutoFormation.CalculateRecommendedOrder(recommend, best => cells = best, now));
        return cells;
    }

    // Runs the steps without waiting for frames.
    static void Run(IEnumerator steps)
    {
        // A step may itself hold steps, which must end before the outer ones go on. Any other
        // value is only a pause and is passed over.
        while (steps.MoveNext())
            if (steps.Current is IEnumerator inner) Run(inner);
    }

    /// <summary>
    /// Tests both sides of a limit: 699 is still G and 700 is already F. A score below zero gets
    /// the lowest rank and no error.
    /// </summary>
    [Theory]
    [InlineData(699, RankEnum.G)]
    [InlineData(700, RankEnum.F)]
    [InlineData(2799, RankEnum.A)]
    [InlineData(2800, RankEnum.S)]
    [InlineData(-5, RankEnum.G)]
    public void The_rank_of_a_score(int score, RankEnum rank) => Assert.Equal(rank, EvaluationRankCalculator.ToEvaluationRank(score));

    [Fact]
    public void What_the_field_shows_of_the_nine_adds_up_to_their_strength()
    {
        FirstTeam();
        var cells = Player.Team.GetTeamCharacters();
        var strength = new TeamGradeScoreCalculator(new() { characters = [.. cells] }).ResultDetail;
        Assert.Equal(cells.Where(cell => cell.IsStartingMember).Sum(cell => cell.EvaluationScore), strength.NineScore);
        Assert.Equal(strength.TotalScore, strength.NineScore + strength.BenchScore);
    }

    [Fact]
    public void A_long_bench_counts_as_three()
    {
        var order = FirstTeam();
        // The list is needed because owning a card changes the player's data; a lazy sequence
        // would own them anew at each pass.
        var pool = School.Girls.Select(row => School.Own(row.id)).ToList();
        float Bench(int members)
        {
            var cells = pool.Take(members).Select(card => (IScoreCalculableCharacter)new TeamCharacter { id = card.id }).ToList();
            var result = new TeamGradeScoreCalculator(new() { characters = cells }).ResultDetail.StatusScore;
            return result / (float)cells.Sum(cell => new BenchCalculator(cell).StatusScore);
        }
        // Up to three members count a tenth each. Beyond that the share is 0.3 divided by their
        // number, 0.075 for four and 0.05 for six, so a long bench is worth three average members.
        Assert.Equal((0.1, 0.075, 0.05), (Math.Round(Bench(3), 3), Math.Round(Bench(4), 3), Math.Round(Bench(6), 3)));
    }
}
