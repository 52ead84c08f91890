using Quorvin.Model.Enum;

namespace Quorvin.Model.Master;

/// A step of an errand that improves the form of girls.
[MasterTable("quest_character_condition_bonuses")]
public class QuestCharacterConditionBonus : MasterRecord
{
    // The same colors as in the element marks.
    static readonly Dictionary<Element, string> ElementColors = new()
    {
        [Element.Flower] = "#C93274", [Element.Butterfly] = "#6E3FD6", [Element.Wind] = "#0B7F7A", [Element.Moon] = "#24498C",
    };

    public int questStepId;
    public int element; // negative for all
    public int profileId; // 0 for all
    public int upperLimit; // girls in a better form gain nothing; 0 for no limit
    public int bonusValue;
    public int duration; // in days

    public string DescriptionText => RiseText + (duration > 0 ? Localize.I.Get("QuestConditionBonusDuration") : "");

    /// Without the duration, which is mentioned only once for several bonuses.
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

    /// Updates the form of the player's cards in the same way as the server.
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
