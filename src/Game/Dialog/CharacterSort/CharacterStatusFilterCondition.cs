namespace Quorvin.Dialog.CharacterSort;

/// Something that cards in a list must have.
public partial class CharacterStatusFilterCondition
{
    public FilterConditionType ConditionType;
    public int ConditionSubId; // the status or attribute that it is about, by the server's number
    public int ConditionValue;
}
