namespace Quorvin.Model.Master;

/// What a step of an errand requires, or what it leaves behind.
public partial class QuestFlag : MasterRecord
{
    const string StartFlagKey = "Start", FinishFlagKey = "Finish", CustomFlagKey = "Custom", ItemKey = "Item::";

    public int groupId;
    public string flagType = ""; // may carry an id behind a "_"
    public int flagValue;

    public bool StartFlag => flagType == StartFlagKey;
    public bool FinishFlag => flagType == FinishFlagKey;

    /// The errand can be done again.
    public bool LoopFinish => FinishFlag && flagValue == 0;
    public bool CustomFlag => flagType.Contains(CustomFlagKey);
    public bool ItemFlag => flagType.Contains(ItemKey);

    /// What an item flag takes from the player.
    public Item? RequireItem => FlagTypeToItem(flagType, flagValue);

    public static Item? FlagTypeToItem(string flagType, int flagValue)
    {
        if (!flagType.Contains(ItemKey) || flagType.Split('_', 2) is not [var kind, var id]) return null;
        return new() { ItemType = Item.GetItemType(kind), ItemId = int.Parse(id), Amount = flagValue };
    }
}

public class QuestFlagContainer : ArrayContainer<QuestFlag>;
