namespace Quorvin.GUI;

/// How well she hits, runs and fields, as gauges.
public sealed class FielderStatusList : Component
{
    [Layout] readonly CharacterProgressBar meetProgressBar = null!, powerProgressBar = null!, agilityProgressBar = null!, defenceProgressBar = null!;

    public void SetCharacter(ICharacter character)
    {
        if (character.FielderStatus is { } status) Show(status.meet, status.power, status.agility, status.defence, null);
    }

    /// As she plays where she stands in the player's line-up.
    public void SetOrderCharacter(TeamCharacter cell)
    {
        var types = SharedConstants.I.statusType;
        Show(Value(types.meet), Value(types.power), Value(types.agility), Value(types.defence), SuitabilityOf(cell));

        int Value(int type) => (int)cell.FetchStatusByType(type);
    }

    public void SetEnemyCharacter(MatchDetailCharacter member)
    {
        var status = member.Character.GetSuitabilityAppliedFielderStatus(member.Position);
        Show(status.meet, status.power, status.agility, status.defence, SuitabilityOf(member));
    }

    static int? SuitabilityOf(IScoreCalculableCharacter member) =>
        member.IsBenchMember ? null : member.Character?.FielderStatus?.suitability[member.Position];

    void Show(int meet, int power, int agility, int defence, int? suitability)
    {
        meetProgressBar.SetValue(meet, suitability);
        powerProgressBar.SetValue(power, suitability);
        agilityProgressBar.SetValue(agility, suitability);
        defenceProgressBar.SetValue(defence, suitability);
    }
}
