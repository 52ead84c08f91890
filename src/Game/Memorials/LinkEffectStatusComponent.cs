/*
 * Turns each link into fielder and pitcher values, sums each value over all the links, and writes
 * every sum into its own text.
 */
namespace Quorvin.Scene;

/// How much links raise a card's values: a single link, or all together.
public sealed class LinkEffectStatusComponent : Component
{
    [Layout] readonly Text
        meetText = null!, powerText = null!, agilityText = null!, defenceText = null!, ballSpeedText = null!, accuracyText = null!, staminaText = null!;

    public void Set(params IReadOnlyList<MemorialLink> links)
    {
        // Both lists are built up front because each is summed several times. Without links, every
        // sum is 0 and is still shown.
        List<FielderStatus> fielders = [.. links.Select(link => link.ToFielderStatus())];
        Show(meetText, fielders.Sum(status => status.meet));
        Show(powerText, fielders.Sum(status => status.power));
        Show(agilityText, fielders.Sum(status => status.agility));
        Show(defenceText, fielders.Sum(status => status.defence));
        List<PitcherStatus> pitchers = [.. links.Select(link => link.ToPitcherStatus())];
        Show(ballSpeedText, pitchers.Sum(status => status.ballSpeed), Localize.I.Get("KPH"));
        Show(accuracyText, pitchers.Sum(status => status.accuracy));
        Show(staminaText, pitchers.Sum(status => status.stamina));
    }

    /// <summary>
    /// The unit follows the formatted number; only the ball speed passes one.
    /// </summary>
    static void Show(Text text, int value, string unit = "") => text.Value = Localize.I.Format("MemorialLinkDetailLevelFormat", value) + unit;
}
