namespace Quorvin.Model;

/// A possible improvement of a girl, and the girl afterwards.
/// <param name="Talent">The talent that is raised, or the drawback that is removed.</param>
public sealed record Growth(GrowthStep Step, Character After, Master.Skill? Talent = null)
{
    /// It raises her limits instead of her level.
    public bool IsLimitBreak { get; init; }

    /// In club budget.
    public int Price { get; init; }

    /// Describes the step.
    public string WordsFor(string? girl) => Localize.I.Format(IsLimitBreak ? "GrowthLimitBreak" : $"Growth{Step}", girl);

    public string WordsWithPrice(string? girl) => Price > 0 ? Localize.I.Format("GrowthPriced", WordsFor(girl), Price) : WordsFor(girl);

    /// Adds the team's gain, if it is large enough.
    public string WordsWithGain(string? girl) => Player.Team.ToldGainBy(After) is > 0 and var gain ? $"{WordsFor(girl)} +{gain:N0}" : WordsFor(girl);
}
