namespace Quorvin.Model;

/// Something that the club can do for a girl at once, and she afterwards.
/// <param name="Talent">What rises by it, or the worry that is settled.</param>
public sealed record Growth(GrowthStep Step, Character After, Master.Skill? Talent = null)
{
    /// Says of her what to do.
    public string WordsFor(string? girl) => Localize.I.Format($"Growth{Step}", girl);

    /// With what the team gets out of it, if that is worth a word.
    public string WordsWithGain(string? girl) => Player.Team.ToldGainBy(After) is > 0 and var gain ? $"{WordsFor(girl)} +{gain:N0}" : WordsFor(girl);

    /// She throws or bats better afterwards, or is on the way to it. Willpower and the like are worth something, but nobody sees them on the scoreboard.
    public bool Sharpens(Character girl) => Step == GrowthStep.Awakening || Sharpness(After) > Sharpness(girl);

    static int Sharpness(Character girl) =>
        girl.IsPitcher() ? girl.PitcherStatus is { } pitcher ? pitcher.ballSpeed + pitcher.accuracy + pitcher.stamina : 0
            : girl.FielderStatus is { } fielder ? fielder.meet + fielder.power : 0;
}
