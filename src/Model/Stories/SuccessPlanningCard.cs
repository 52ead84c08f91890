namespace Quorvin.Model;

/// A card of the practice game.
public partial class SuccessPlanningCard
{
    public enum CardRootCategory { Story, Order, Supporter, Bonus }

    const int ActionCardGroupId = 128;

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
    public bool AdditionalCard; // bought or added on the way
    public int CurrentLifetime;

    /// It does something at once and brings no points.
    public bool ActionCard => cardGroup == ActionCardGroupId;

    /// The groups of cards that this one can be played with.
    public List<int> CardGroups => [.. TrainingCardFlags.Where(group => (cardGroup & 1 << (group - 1)) != 0)];

    public SuccessPlanningCard() { }

    public SuccessPlanningCard(Master.SuccessPlanningCard card, CardRootCategory root)
    {
        (id, title, description, cardGroup, rarity, imageId) = (card.id, card.title, card.description, card.cardGroup, card.rarity, card.imageId);
        (pricePointPower, pricePointTechnique, pricePointSpeed) = (card.pricePointPower, card.pricePointTechnique, card.pricePointSpeed);
        maxLifetime = CurrentLifetime = card.lifetime;
        rootCategory = root;
    }
}
