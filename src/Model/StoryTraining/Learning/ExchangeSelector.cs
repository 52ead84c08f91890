using Quorvin.Model;
using Quorvin.Model.Master;
using Character = Quorvin.Model.Character;

namespace Quorvin.Success.SkillSelection;

/// Manages how the points of a run are spent. The game uses it for the selection, and the server for checking it.
public sealed class ExchangeSelector
{
    /// <param name="items">The story's items, with the amounts available this week.</param>
    /// <param name="meets">Whether a girl meets the conditions of a skill.</param>
    public ExchangeSelector(IEnumerable<Character> characters, int storyId, ExchangeResource resource, Visitor? visitor,
        IEnumerable<Model.SuccessPointExchangeItem> items, Func<CharacterSkill, Character, bool> meets)
    {
        InitialResource = resource;
        IsFirstStory = storyId == SharedConstants.I.success.tutorialStoryId;
        var offers = Manager.Master.SuccessPointExchange.GetByStoryId(storyId);
        Learners = [.. characters.Select(girl => new Learner(this, girl, offers, meets))];
        if (visitor?.userCharacter != null) Visitor = new(this, visitor, offers, meets);
        UserExchangeableItems = [.. items.Select(item => new UserExchangeableItem(item))];
    }

    public IReadOnlyList<Learner> Learners { get; }
    public Learner? Visitor { get; }

    /// The visitor comes last.
    public IEnumerable<Learner> Everybody => Visitor == null ? Learners : Learners.Append(Visitor);

    public IReadOnlyList<UserExchangeableItem> UserExchangeableItems { get; }
    public ExchangeResource InitialResource { get; }
    public bool IsFirstStory { get; }

    public ExchangeResource UsedResourceForSkill => Everybody.Aggregate(ExchangeResource.Zero, (sum, learner) => sum + learner.UsedResource);
    public ExchangeResource CurrentResource =>
        InitialResource - UsedResourceForSkill - UserExchangeableItems.Aggregate(ExchangeResource.Zero, (sum, item) => sum + item.ToExchangeResource());

    public bool ItemModified => UserExchangeableItems.Any(item => item.count > 0);
    public bool Modified => ItemModified || Everybody.Any(learner => learner.Modified);

    /// The remaining points are enough for another skill.
    public bool SomethingOpen => Everybody.Any(learner => learner.Exchanges.Any(exchange => exchange.IsOpen));

    /// Selects these skills in order, until the points aren't enough for the next one.
    public Exchange? Choose(IEnumerable<SkillAim> aims)
    {
        foreach (var aim in aims)
        {
            var exchange = Learners.FirstOrDefault(learner => learner.Character.id == aim.Girl)
                ?.Exchanges.FirstOrDefault(offer => offer.Skill!.id == aim.Skill);
            exchange?.SetSelection(true);
            if (exchange is { Selection: false }) return exchange;
        }
        return null;
    }

    /// Always selects the skill with the highest gain for its price. The visitor gets what the girls of the school leave.
    public void ChooseBest()
    {
        while (Everybody.SelectMany(learner => learner.Exchanges).Where(exchange => exchange.IsOpen)
            .MaxBy(exchange => (exchange.Learner != Visitor, exchange.Worth)) is { } best)
            best.SetSelection(true);
    }

    public void ResetSkill()
    {
        foreach (var learner in Everybody) learner.Reset();
    }

    public void ResetExchangeItem()
    {
        foreach (var item in UserExchangeableItems) item.count = 0;
    }
}
