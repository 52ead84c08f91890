namespace Quorvin.Model;

/// Something that the club can do for a girl at once, and she afterwards.
/// <param name="Talent">What rises by it, or the worry that is settled.</param>
public sealed record Growth(GrowthStep Step, Character After, Master.Skill? Talent = null)
{
    /// It doesn't raise her level, but what she can reach.
    public bool IsLimitBreak { get; init; }

    /// In club budget.
    public int Price { get; init; }

    /// Says of her what to do.
    public string WordsFor(string? girl) => Localize.I.Format(IsLimitBreak ? "GrowthLimitBreak" : $"Growth{Step}", girl);

    public string WordsWithPrice(string? girl) => Price > 0 ? Localize.I.Format("GrowthPriced", WordsFor(girl), Price) : WordsFor(girl);

    /// With what the team gets out of it, if that is worth a word.
    public string WordsWithGain(string? girl) => Player.Team.ToldGainBy(After) is > 0 and var gain ? $"{WordsFor(girl)} +{gain:N0}" : WordsFor(girl);
}
