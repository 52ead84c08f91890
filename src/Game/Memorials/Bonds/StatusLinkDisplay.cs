/*
 * Writes the bonuses of a link into seven texts, with a dash for those that don't apply. Pitching
 * values are computed only if the linked girl is a pitcher, fielding values for any linked girl.
 */
namespace Quorvin.Scene;

/// How much a link raises a card's values.
public sealed class StatusLinkDisplay : Component
{
    const string Nothing = "-";

    [Layout] readonly Text meetText = null!, powerText = null!, agilityText = null!, defenceText = null!, ballSpeedText = null!, controlText = null!,
        staminaText = null!;

    /// Without a linked girl there is no effect.
    public void Show(MemorialLink? link)
    {
        var fielder = link?.LinkCharacter == null ? null : link.ToFielderStatus();
        var pitcher = link?.LinkCharacter?.IsPitcher() == true ? link.ToPitcherStatus() : null;
        Show(meetText, fielder?.meet);
        Show(powerText, fielder?.power);
        Show(agilityText, fielder?.agility);
        Show(defenceText, fielder?.defence);
        Show(ballSpeedText, pitcher?.ballSpeed, $" {Localize.I.Get("KPH")}");
        Show(controlText, pitcher?.accuracy);
        Show(staminaText, pitcher?.stamina);
    }

    static void Show(Text text, int? value, string unit = "")
    {
        // The unit is appended to the dash as well.
        text.Value = (value == null ? Nothing : Localize.I.Format("MemorialLinkDetailLevelFormat", value)) + unit;
        // A comparison with null is false, so a missing value gets the soft color, just as 0 does.
        text.Color = Theme.Color(value > 0 ? "success.text" : "ink.textSoft");
    }
}
