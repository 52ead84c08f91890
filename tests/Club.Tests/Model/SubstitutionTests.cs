/*
 * Checks the line-up that Substitution.For proposes when a card joins. Each test first adds the
 * card, then sets the free bench seats with OpenBench, and only then asks for the proposal, which
 * depends on both. The proposal has its own cells and the team stays as it was, so the two can be
 * compared by batting order.
 */
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Model;

/// A new player takes one girl's place, and the rest of the line-up doesn't change.
public sealed class SubstitutionTests : GameFixture
{
    [Theory]
    [InlineData(1150023, 60)]
    [InlineData(1150011, 1)]
    [InlineData(1030023, 60)]
    [InlineData(1110023, 60)]      // the girl she replaces goes to the bench, and another one leaves the team
    public void Whoever_joins_plays_for_one_girl_and_all_others_bat_and_field_as_before(int card, int level)
    {
        var newcomer = School.Own(card, level);
        var team = Player.Team.Data!.order!;
        OpenBench(0);
        var way = Substitution.For(newcomer)!;
        var changed = team.Characters.Where(cell => way.Cells.Find(other => other.battingOrder == cell.battingOrder)!.id != cell.id).ToList();
        // One cell changes if the newcomer takes the seat of the girl who leaves. If the girl she
        // replaces moves to another seat, that one changes too.
        Assert.InRange(changed.Count, 1, way.Substitution!.Moving == null ? 1 : 2);
        Assert.Contains(changed, cell => cell.id == way.Substitution.Leaving!.id);
        // The position belongs to the place in the batting order, so whoever takes the place also
        // takes its position.
        Assert.All(team.Characters, cell => Assert.Equal(cell.position, way.Cells.Find(other => other.battingOrder == cell.battingOrder)!.position));
        Assert.Contains(way.Cells, cell => cell.id == team.CaptainId);
        var place = way.Cells.Find(cell => cell.id == newcomer.id)!;
        Assert.Equal(place.IsBenchMember, way.Substitution.IsForBench);
        Assert.Equal(team.Characters.Find(cell => cell.battingOrder == place.battingOrder)!.id, way.Substitution.Replaced!.id);
        Assert.Equal(Player.Team.StrengthOf(way.Cells) - Player.Team.StrengthWith(), way.Gain);
    }

    [Theory]
    [InlineData(1310011, 60, false)]
    [InlineData(1150011, 1, true)]
    public void Nobody_leaves_as_long_as_a_seat_is_free(int card, int level, bool isForBench)
    {
        var newcomer = School.Own(card, level);
        OpenBench(1);
        var way = Substitution.For(newcomer)!;
        // Even a newcomer who starts pushes nobody out, as the free seat takes up the extra girl.
        Assert.Equal((null, isForBench), (way.Substitution!.Leaving, way.Substitution.IsForBench));
        Assert.All(Player.Team.GetTeamCharacters(), cell => Assert.Contains(way.Cells, other => other.id == cell.id));
    }

    static void OpenBench(int freeSeats)
    {
        var team = Player.Team.Data!.order!;
        // AvailableBench counts only the seats beyond those that are open at 0, so these are
        // subtracted. With 5 girls on the bench, 1 free seat and 3 seats open at 0, it becomes 3.
        team.AvailableBench = team.Characters.Count(cell => cell.IsBenchMember) + freeSeats - LineUpRules.OpenBench(0);
    }
}
