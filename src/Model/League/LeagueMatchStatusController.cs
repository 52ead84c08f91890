namespace Quorvin.Model;

public partial class LeagueMatchStatusController : PlayerModelController<LeagueMatchStatus>
{
    public override bool IsValid() => Data?.set != null;

    public void IncrementDrawCount()
    {
        if (Data?.set is { } set) set.drawCount++;
    }

    public void UpdateAsSetRetire(LeagueMatchSet? updatedSet, ContinuousClearSetBonus? updatedSetBonus)
    {
        if (IsValid() && updatedSet != null && updatedSetBonus != null) (Data!.set, Data.continuousClearSetBonus) = (updatedSet, updatedSetBonus);
    }
}
