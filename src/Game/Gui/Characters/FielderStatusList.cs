/*
 * Draws a character's fielder values as four bars that share one maximum, so their lengths can be
 * compared.
 */
using Quorvin.Model;

namespace Quorvin.GUI;

public sealed class FielderStatusList : Component
{
    [Layout] readonly CharacterProgressBar meetProgressBar = null!, powerProgressBar = null!, agilityProgressBar = null!, defenceProgressBar = null!;

    public void SetCharacter(ICharacter character)
    {
        // Without a fielder status the bars are not touched and keep their last values.
        if (character.FielderStatus is not { } status) return;
        int max = CharacterProgressBarSetting.I.statusMaxGauge;
        meetProgressBar.SetValue(max, status.meet);
        powerProgressBar.SetValue(max, status.power);
        agilityProgressBar.SetValue(max, status.agility);
        defenceProgressBar.SetValue(max, status.defence);
    }
}
