using Quorvin.Model;
using Quorvin.Model.Master;
using Character = Quorvin.Model.Character;

namespace Quorvin.Success.SkillSelection;

/// What the points of a run are spent on. The game chooses with it, and the server checks the choice with it.
public sealed class ExchangeSelector
{
    /// <param name="items">What the story has beside skills, and how much of it is left this week.</param>
    /// <param name="meets">Whether a girl has what a skill asks of her.</param>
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

    /// Somebody could still learn a skill for what is left.
    public bool SomethingOpen => Everybody.Any(learner => learner.Exchanges.Any(exchange => exchange.IsOpen));

    /// Takes these skills in turn, up to the first one that the points don't buy.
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

    /// Spends the points on skills, always on the one that brings most for its price. A visitor gets what the girls of the school leave.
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
