using Quorvin.Model.Enum;

namespace Quorvin.Model.Master;

/// A step of an errand that lifts spirits.
[MasterTable("quest_character_condition_bonuses")]
public class QuestCharacterConditionBonus : MasterRecord
{
    // Those of the marks.
    static readonly Dictionary<Element, string> ElementColors = new()
    {
        [Element.Flower] = "#C93274", [Element.Butterfly] = "#6E3FD6", [Element.Wind] = "#0B7F7A", [Element.Moon] = "#24498C",
    };

    public int questStepId;
    public int element; // below 0 for all
    public int profileId; // below 1 for all
    public int upperLimit; // who feels better than this gains nothing; below 1 for no limit
    public int bonusValue;
    public int duration; // days

    public string DescriptionText => RiseText + (duration > 0 ? Localize.I.Get("QuestConditionBonusDuration") : "");

    /// Without how long it lasts, which several together say once.
    public string RiseText => string.Concat(
        ElementText,
        upperLimit > 0 ? Localize.I.Format("QuestConditionBonusUpperLimit", ((Condition)upperLimit).GetAttributeDescription()) : "",
        profileId > 0 ? Localize.I.Format("QuestConditionBonusName", Manager.Master.CharacterProfile.Get(profileId)?.FullName) : "",
        Localize.I.Format("QuestConditionBonusRise", bonusValue));

    public string ElementText => Character.IntToElement(element) is var kind && ElementColors.TryGetValue(kind, out var color)
        ? Localize.I.Format("QuestConditionBonusElement", kind.GetAttributeDescription(), color)
        : "";

    public bool Target(ICharacter character) =>
        (element < 0 || character.CharacterMaster?.element == element)
        && (upperLimit < 1 || character.Condition <= upperLimit)
        && (profileId < 1 || character.CharacterProfileId == profileId);

    /// Lifts the spirits of the player's cards, as the server does.
    public void ReceiveConditionBonus() => Raise(Player.Character.Characters, SharedConstants.I.condition.levelMax);

    public void Raise(IEnumerable<Model.Character> characters, int levelMax)
    {
        foreach (var card in characters)
            if (Target(card)) card.condition = Math.Min(card.condition + bonusValue, levelMax);
    }
}

public class MasterQuestCharacterConditionBonusController : Table<QuestCharacterConditionBonus>
{
    RowIndex<int, QuestCharacterConditionBonus> Steps => field ??= new(this, bonus => bonus.questStepId);

    public IReadOnlyList<QuestCharacterConditionBonus> GetByQuestStepId(int questStepId) => Steps.All(questStepId);
}
