using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Model;

/// Who comes in takes one girl's place, and the rest of the line-up stays as the player has made it.
public sealed class SubstitutionTests : IDisposable
{
    readonly TestGame game = TestGame.Ready();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(1150023, 60)]
    [InlineData(1150011, 1)]
    [InlineData(1030023, 60)]
    [InlineData(1110023, 60)]      // whose place she gets sits on the bench then, and another girl leaves
    public void Whoever_joins_plays_for_one_girl_and_all_others_bat_and_field_as_before(int card, int level)
    {
        var newcomer = Manager.Master.Character.Get(card)!.CreateCharacter(level);
        newcomer.id = 999;
        Player.Character.Characters.Add(newcomer);
        var team = Player.Team.Data!.order!;
        var way = Substitution.For(newcomer)!;
        var changed = team.Characters.Where(cell => way.Cells.Find(other => other.battingOrder == cell.battingOrder)!.id != cell.id).ToList();
        Assert.InRange(changed.Count, 1, way.Substitution!.Moving == null ? 1 : 2);
        Assert.Contains(changed, cell => cell.id == way.Substitution.Leaving!.id);
        Assert.All(team.Characters, cell => Assert.Equal(cell.position, way.Cells.Find(other => other.battingOrder == cell.battingOrder)!.position));
        Assert.Contains(way.Cells, cell => cell.id == team.CaptainId);
        var place = way.Cells.Find(cell => cell.id == newcomer.id)!;
        Assert.Equal(place.IsBenchMember, way.Substitution.IsForBench);
        Assert.Equal(team.Characters.Find(cell => cell.battingOrder == place.battingOrder)!.id, way.Substitution.Replaced!.id);
        Assert.Equal(Player.Team.StrengthOf(way.Cells) - Player.Team.StrengthWith(), way.Gain);
    }
}
