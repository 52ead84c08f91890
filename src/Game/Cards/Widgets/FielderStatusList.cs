/*
 * Fills four gauges either with a girl's plain values or with those adjusted to her line-up
 * position; if she has no such values, the gauges keep what they showed before.
 */
namespace Quorvin.GUI;

/// A girl's batting, running and fielding as gauges.
public sealed class FielderStatusList : Component
{
    [Layout] readonly CharacterProgressBar meetProgressBar = null!, powerProgressBar = null!, agilityProgressBar = null!, defenceProgressBar = null!;

    public void SetCharacter(ICharacter character)
    {
        if (character.FielderStatus is { } status) Show(status, null);
    }

    /// Her values in her position of the line-up.
    public void SetMember(IScoreCalculableCharacter member)
    {
        if (member.Character?.GetSuitabilityAppliedFielderStatus(member.Position) is { } status)
            Show(status, member.IsBenchMember ? null : status.suitability[member.Position]);
    }

    /// <summary>
    /// Only the defence gauge receives the suitability. It is null for a plain character and for a
    /// bench member.
    /// </summary>
    void Show(FielderStatus status, int? suitability)
    {
        meetProgressBar.SetValue(status.meet);
        powerProgressBar.SetValue(status.power);
        agilityProgressBar.SetValue(status.agility);
        defenceProgressBar.SetValue(status.defence, suitability);
    }
}
