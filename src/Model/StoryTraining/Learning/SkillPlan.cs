namespace Quorvin.Success.SkillSelection;

/// What a run saves its points for: one skill after the other, each in turn put by as soon as there is enough for it.
public sealed class SkillPlan
{
    const int MostTokens = 1;       // more are too much to count on

    readonly ExchangeSelector selector;
    readonly List<SkillAim> aims;

    /// <param name="aims">What was aimed at before, the first one in front. The next one is added when all of them are reached.</param>
    public SkillPlan(ExchangeSelector selector, List<SkillAim> aims)
    {
        (this.selector, this.aims) = (selector, aims);
        Next = selector.Choose(aims);
        // In the few days of the first story the best one would be reached at their end.
        if (Next != null || ((Reached == 0 && !selector.IsFirstStory ? Best() : null) ?? Ahead().FirstOrDefault()) is not { } next) return;
        Next = next;
        aims.Add(AimOf(next));
    }

    /// The first skill that the points don't buy yet; none when nothing is left to learn.
    public Exchange? Next { get; private set; }

    /// How many skills there are points for by now.
    public int Reached => selector.Learners.Sum(learner => learner.Selected.Count(exchange => !exchange.Learned));

    /// Aims at another skill, if possible one that takes other points.
    public void Change()
    {
        if (Next == null) return;
        int place = aims.IndexOf(AimOf(Next));
        var ahead = Ahead().ToList();
        Next = ahead[(ahead.FindIndex(exchange => exchange.Skill == Next.Skill) + 1) % ahead.Count];
        aims[place] = AimOf(Next);
    }

    // What a run begins with: the best skill of those that the story is known for, for the best card that can learn it.
    Exchange? Best() => Open.Where(exchange => exchange.RequireResource.bondsEvidence.Count() <= MostTokens)
        .OrderByDescending(exchange => exchange.Recommended).ThenByDescending(exchange => exchange.Skill!.gradePoint)
        .ThenByDescending(exchange => exchange.Learner.Character.Rarity).ThenByDescending(exchange => exchange.Learner.Character.level).FirstOrDefault();

    IEnumerable<Exchange> Open => selector.Learners.Where(learner => learner.RemainingSlot > 0)
        .SelectMany(learner => learner.Exchanges).Where(exchange => !exchange.Selection && !exchange.Available);

    static SkillAim AimOf(Exchange exchange) => new(exchange.Learner.Character.id, exchange.Skill!.id);

    // The nearest ones, but power, speed and technique in turn.
    IEnumerable<Exchange> Ahead() => Open
        .OrderByDescending(exchange => exchange.ShareSaved).ThenBy(exchange => exchange.RequireResource.cardScore.Sum)
        .DistinctBy(exchange => exchange.Skill!.id)
        .GroupBy(exchange => (exchange.RequireResource.cardScore.Power > 0, exchange.RequireResource.cardScore.Speed > 0))
        .SelectMany(kind => kind.Index()).OrderBy(place => place.Index).Select(place => place.Item);
}
