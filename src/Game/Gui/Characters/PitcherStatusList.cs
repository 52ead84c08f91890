/*
 * Draws a character's pitching values as bars, and leaves them untouched when she has no pitcher
 * status.
 */
using Quorvin.Model;

namespace Quorvin.GUI;

public sealed class PitcherStatusList : Component
{
    [Layout] readonly CharacterProgressBar ballSpeedProgressBar = null!, accuracyProgressBar = null!, staminaProgressBar = null!;

    public void SetCharacter(ICharacter character)
    {
        if (character.PitcherStatus is not { } status) return;
        var setting = CharacterProgressBarSetting.I;
        // The bias is taken from both maximum and value, so the bar starts there: with a bias of
        // 100 and a maximum of 160, a speed of 130 fills 30 of 60.
        ballSpeedProgressBar.SetBallSpeedValue(setting.ballSpeedMaxGauge - setting.ballSpeedBias, status.ballSpeed - setting.ballSpeedBias);
        accuracyProgressBar.SetValue(setting.statusMaxGauge, status.accuracy);
        staminaProgressBar.SetValue(setting.statusMaxGauge, status.stamina);
    }
}
