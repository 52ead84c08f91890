/*
 * Turns pitching values into three gauges, with a suitability rating where one exists. A rated
 * cell of the player's line-up supplies its own values by status type. An opponent or an unrated
 * cell goes through ShowMember, which asks the character for values adjusted to her position.
 */
namespace Quorvin.GUI;

/// A girl's pitching values as gauges.
public sealed class PitcherStatusList : Component
{
    [Layout] readonly CharacterProgressBar ballSpeedProgressBar = null!, accuracyProgressBar = null!, staminaProgressBar = null!;

    public void SetCharacter(ICharacter character)
    {
        if (character.PitcherStatus is { } status) Show(status, null);
    }

    /// Her values in her role in the player's line-up.
    public void SetOrderCharacter(TeamCharacter cell)
    {
        var types = SharedConstants.I.statusType;
        if (SuitabilityOf(cell) is not { } suitability) ShowMember(cell);
        else Show(new() { ballSpeed = Value(types.ballSpeed), accuracy = Value(types.control), stamina = Value(types.stamina) }, suitability);

        int Value(int type) => (int)cell.FetchStatusByType(type);
    }

    public void SetEnemyCharacter(MatchDetailCharacter member) => ShowMember(member);

    void ShowMember(IScoreCalculableCharacter member)
    {
        // The values follow Position, but the rating follows PitcherPosition. Without a character,
        // the gauges stay as they are.
        if (member.Character is { } character) Show(character.GetSuitabilityAppliedPitcherStatus(member.Position), SuitabilityOf(member));
    }

    // Pitchers on the bench without a role are not rated.
    static int? SuitabilityOf(IScoreCalculableCharacter member) => member.IsBenchMember && member.PitcherPosition == Position.Index.Pitcher
        ? null : member.Character?.PitcherStatus?.suitability.GetSuitabilityByPositionIndex(member.PitcherPosition);

    void Show(PitcherStatus status, int? suitability)
    {
        var setting = CharacterProgressBarSetting.I;
        // The gauge starts at the bias, so it is taken off both numbers: with a bias of 80 and a
        // maximum of 160, a speed of 120 gives 40 out of 80.
        ballSpeedProgressBar.SetBallSpeedValue(setting.ballSpeedMaxGauge - setting.ballSpeedBias, status.ballSpeed - setting.ballSpeedBias, suitability);
        accuracyProgressBar.SetValue(status.accuracy, suitability);
        staminaProgressBar.SetValue(status.stamina, suitability);
    }
}
