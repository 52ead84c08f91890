namespace Quorvin.Success.SkillSelection;

/// The skills that a run saves its points for, one after another. When there are enough points for one, they are reserved and the next one follows.
public sealed class SkillPlan
{
    const int MostTokens = 1;       // it would be too uncertain to get more

    readonly ExchangeSelector selector;
    readonly List<SkillAim> aims;

    /// <param name="aims">The previous goals in order. When all are reached, another one is added.</param>
    public SkillPlan(ExchangeSelector selector, List<SkillAim> aims)
    {
        (this.selector, this.aims) = (selector, aims);
        Next = selector.Choose(aims);
        if (Next != null) return;
        // In the short first story, the best skill would only be reached at the end.
        if (Reached == 0 && !selector.IsFirstStory) Next = Best();
        Next ??= Ahead().FirstOrDefault();
        if (Next != null) aims.Add(AimOf(Next));
    }

    /// The first skill for which there aren't enough points yet; null when nothing is left to learn.
    public Exchange? Next { get; private set; }

    /// The number of skills for which there are enough points.
    public int Reached => selector.Learners.Sum(learner => learner.Selected.Count(exchange => !exchange.Learned));

    /// Selects another skill, if possible one that needs different points.
    public void Change()
    {
        if (Next == null) return;
        int place = aims.IndexOf(AimOf(Next));
        var ahead = Ahead().ToList();
        Next = ahead[(ahead.FindIndex(exchange => exchange.Skill == Next.Skill) + 1) % ahead.Count];
        aims[place] = AimOf(Next);
    }

    // The first goal: the best of the story's recommended skills, for the best card that can learn it.
    Exchange? Best() => Open.Where(exchange => exchange.RequireResource.bondsEvidence.Count() <= MostTokens)
        .OrderByDescending(exchange => exchange.Recommended).ThenByDescending(exchange => exchange.Skill!.gradePoint)
        .ThenByDescending(exchange => exchange.Learner.Character.Rarity).ThenByDescending(exchange => exchange.Learner.Character.level).FirstOrDefault();

    IEnumerable<Exchange> Open => selector.Learners.Where(learner => learner.RemainingSlot > 0)
        .SelectMany(learner => learner.Exchanges).Where(exchange => !exchange.Selection && !exchange.Available);

    static SkillAim AimOf(Exchange exchange) => new(exchange.Learner.Character.id, exchange.Skill!.id);

    // The cheapest ones, alternating between power, speed and technique.
    IEnumerable<Exchange> Ahead() => Open
        .OrderByDescending(exchange => exchange.ShareSaved).ThenBy(exchange => exchange.RequireResource.cardScore.Sum)
        .DistinctBy(exchange => exchange.Skill!.id)
        .GroupBy(exchange => (exchange.RequireResource.cardScore.Power > 0, exchange.RequireResource.cardScore.Speed > 0))
        .SelectMany(kind => kind.Index()).OrderBy(place => place.Index).Select(place => place.Item);
}
