namespace Quorvin.Model;

/// Something that the club can do for a girl at once, and she afterwards.
public sealed record Growth(GrowthStep Step, Character After)
{
    /// Says of her what to do.
    public string WordsFor(string? girl) => Localize.I.Format($"Growth{Step}", girl);

    /// She throws or bats better afterwards, or is on the way to it. Willpower and the like are worth something, but nobody sees them on the scoreboard.
    public bool Sharpens(Character girl) => Step == GrowthStep.Awakening || Sharpness(After) > Sharpness(girl);

    static int Sharpness(Character girl) =>
        girl.IsPitcher() ? girl.PitcherStatus is { } pitcher ? pitcher.ballSpeed + pitcher.accuracy + pitcher.stamina : 0
            : girl.FielderStatus is { } fielder ? fielder.meet + fielder.power : 0;
}
