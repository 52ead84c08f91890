/*
 * Brings practice cards from two sources into one shape for the game. Cards from the table copy
 * their row and look up effects and conditions by id when these are first read; special practice
 * cards get both from the starting data at once. The static methods work on any
 * ISuccessPlanningCard: they decode the colors, decide whether a card fits a partner's color, and
 * add up how much a set of cards pleases her.
 */
using Quorvin.Model.Master;
using Quorvin.SuccessCardGame;

namespace Quorvin.Model;

/// A practice card, as defined in a table or in the starting data of a run.
public class SuccessPlanningCard : ISuccessPlanningCard
{
    /// The origin of the card: the story's own deck, a member, the supporter, or a bonus.
    public enum CardRootCategory { Story, Order, Supporter, Bonus }

    public enum CardTypeCategory { Nomal, Special }

    /// <summary>
    /// Group numbers, not bit masks: group n is bit n - 1 of cardGroup. A cardGroup of 5, binary
    /// 101, belongs to groups 1 and 3, and higher bits than the fourth are ignored.
    /// </summary>
    static readonly int[] TrainingCardFlags = [1, 2, 3, 4];

    public int id;
    public string title = "";
    public string description = "";
    public int cardGroup;
    public int rarity;
    public int level;
    public int maxLifetime;
    public int imageId;
    public int pricePointPower;
    public int pricePointTechnique;
    public int pricePointSpeed;
    public CardRootCategory rootCategory;
    public CardTypeCategory typeCategory;

    /// <summary>
    /// Null until the first read of Effects, which keeps the rows found for id. The id has to be
    /// set before that, as later changes have no influence.
    /// </summary>
    IReadOnlyList<SuccessPlanningCardEffect>? effects;
    IReadOnlyList<SuccessPlanningCardCondition>? conditions;

    public SuccessPlanningCard() { }

    public SuccessPlanningCard(Master.SuccessPlanningCard card, CardRootCategory root)
    {
        (id, title, description, cardGroup, rarity, imageId) = (card.id, card.title, card.description, card.cardGroup, card.rarity, card.imageId);
        (pricePointPower, pricePointTechnique, pricePointSpeed) = (card.pricePointPower, card.pricePointTechnique, card.pricePointSpeed);
        // Both start equal. CurrentLifetime can change during a run, while maxLifetime keeps the
        // value from the table.
        maxLifetime = CurrentLifetime = card.lifetime;
        rootCategory = root;
    }

    /// A card of a special practice, which contains its own effects.
    /// <param name="girl">The partner, if known.</param>
    public SuccessPlanningCard(StoryStartResponse.SpecialDeckCard card, Character? girl, bool supporter)
    {
        (id, cardGroup, rarity, level) = (card.id, card.cardGroup, card.rarity, girl?.level ?? 0);
        (imageId, Uniform) = (girl?.SkinCharacter?.id ?? card.imageId, girl?.Uniform);
        // The id of a special card is looked up among the characters, not the practice cards. The
        // title of her special practice is preferred, and the one from the starting data is the
        // fallback.
        title = Manager.Master.SuccessPlanningCard.Get(Manager.Master.Character.Get(id)?.SpecialPracticeCardId ?? 0)?.title ?? card.title;
        (rootCategory, typeCategory) = (supporter ? CardRootCategory.Supporter : CardRootCategory.Story, CardTypeCategory.Special);
        // Filling effects and conditions here keeps the getters from searching the practice card
        // tables with this id, which belongs to a character.
        effects = [.. card.effects.Select(effect => new SuccessPlanningCardEffect
        {
            planningCardId = id, positive = effect.positive, effect = effect.effect, value = effect.value,
        })];
        conditions = [.. card.conditions.Select(condition => new SuccessPlanningCardCondition
        {
            planningCardId = id, condition = condition.condition, value = condition.value,
        })];
    }

    public bool AdditionalCard { get; set; }
    public int CurrentLifetime { get; set; }

    public int Id => id;
    public string Title => title;
    /// <summary>
    /// Composed on each read, so that the text follows CurrentLifetime.
    /// </summary>
    public string? Description => ISuccessPlanningCard.WithDays(description, CurrentLifetime);
    public int CardGroupOrigin => cardGroup;
    public int Rarity => rarity;
    public int Level => level;
    public int MaxLifetime => maxLifetime;
    public int ImageId => imageId;
    public Uniform? Uniform { get; }
    public CardRootCategory RootCategory => rootCategory;
    public CardTypeCategory TypeCategory => typeCategory;
    public SuccessCardScore Price => new(pricePointPower, pricePointSpeed, pricePointTechnique);
    public IReadOnlyList<SuccessPlanningCardEffect> Effects => effects ??= Manager.Master.SuccessPlanningCardEffect.GetByCardId(id);
    public IReadOnlyList<SuccessPlanningCardCondition> Conditions => conditions ??= Manager.Master.SuccessPlanningCardCondition.GetByCardId(id);

    public bool ActionCard => cardGroup == ISuccessPlanningCard.ActionCardGroupId;
    public List<int> CardGroups => GetBatchPlayGroups(cardGroup);

    /// The colors of a card.
    public static List<int> GetBatchPlayGroups(int cardGroup) => [.. TrainingCardFlags.Where(group => (cardGroup & 1 << (group - 1)) != 0)];

    /// <summary>
    /// A WildGroup effect adds one more color to those of the card: a card of group 1 with the
    /// value 3 fits groups 1 and 3.
    /// </summary>
    public static bool CanBePlayWith(ISuccessPlanningCard card, int group) =>
        card.CardGroups.Contains(group) || card.PositiveEffects.Any(effect => effect.Effect == SuccessCardEffectEnum.WildGroup && effect.value == group);

    /// It raises the gauge of partners with this color.
    public static bool CanGetIntimacyWith(ISuccessPlanningCard card, int group) => CanBePlayWith(card, group) && card.Intimacy > 0;

    /// How much these cards together please a partner of this color.
    public static int PleasureOf(IReadOnlyCollection<ISuccessPlanningCard> cards, int group)
    {
        int pleasure = cards.Where(card => CanGetIntimacyWith(card, group)).Sum(card => card.Intimacy);
        // Doubles once, however many cards have this effect, and before IntimacyUp is added.
        // Fitting cards with 10 and 5 give 30, and an IntimacyUp of 4 makes it 34.
        if (cards.Any(card => card.ValueOf(SuccessCardEffectEnum.IntimacyDuplationByGroup) == group)) pleasure *= 2;
        // IntimacyUp counts for all cards, even those that don't fit the color.
        return pleasure + cards.Sum(card => card.ValueOf(SuccessCardEffectEnum.IntimacyUp));
    }
}
