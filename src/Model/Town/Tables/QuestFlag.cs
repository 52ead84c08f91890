using System.Globalization;
using Quorvin.TownMap;

namespace Quorvin.Model.Master;

/// What a step of an errand requires, or what it leaves behind.
[MasterTable("quest_flags")]
public class QuestFlag : MasterRecord
{
    const string
        StartFlagKey = "Start", FinishFlagKey = "Finish", CustomFlagKey = "Custom", TrustRankKey = "TrustRank", EnrollmentKey = "Enrollment",
        TimePeriodKey = "TimePeriod", ItemKey = "Item::", SecretKey = "Secret", ItemToAppearanceKey = "ItemToAppearance::", HighlightKey = "Highlight";

    public int groupId;
    public string flagType = ""; // may carry an id behind a "_"
    public int flagValue;

    public bool StartFlag => flagType == StartFlagKey;
    public bool FinishFlag => flagType == FinishFlagKey;

    /// The errand can be done again.
    public bool LoopFinish => FinishFlag && flagValue == 0;
    public bool CustomFlag => flagType.Contains(CustomFlagKey);
    public bool TrustRankFlag => flagType.StartsWith(TrustRankKey, StringComparison.Ordinal);
    public bool EnrollmentFlag => flagType == EnrollmentKey;
    public bool TimePeriodFlag => flagType == TimePeriodKey;
    public bool ItemFlag => flagType.Contains(ItemKey);
    public bool SecretFlag => flagType == SecretKey;
    public bool ItemToAppearanceFlag => flagType.Contains(ItemToAppearanceKey);
    public bool HighlightFlag => flagType == HighlightKey;

    /// The girl whose trust counts; 0 for other flags.
    public int ProfileId => TrustRankFlag && Split(flagType) is { } parts ? parts.Id : 0;

    /// What an item flag asks for, or takes from the player.
    public Item? RequireItem => FlagTypeToItem(flagType, flagValue);

    /// What the player must have for the step to show at all.
    public Item? AppearanceItem => ItemToAppearanceFlag ? FlagTypeToItem(flagType.Replace(ItemToAppearanceKey, ItemKey), flagValue) : null;

    /// The requirement is met. What is no requirement always is.
    public bool Valid => TimePeriodFlag ? (int)CharacterAllocator.CurrentTimePeriod == flagValue : IsMetBy(Player.QuestFlag);

    /// At any time of the day.
    public bool IsMetBy(IErrandRunner school) =>
        StartFlag ? !school.IsOnErrand
        : CustomFlag ? school.Remembers(this)
        : TrustRankFlag ? IsTrusted(school.TrustRankOf(ProfileId))
        : EnrollmentFlag ? school.HasCard(flagValue)
        : !ItemFlag || RequireItem is { } item && school.Has(item);

    public static Item? FlagTypeToItem(string flagType, int flagValue) =>
        flagType.Contains(ItemKey)
            && Split(flagType) is { } parts ? new() { ItemType = Item.GetItemType(parts.Kind), ItemId = parts.Id, Amount = flagValue } : null;

    // A negative value is the most that she may trust the player.
    bool IsTrusted(int? trustRank)
    {
        if (trustRank is not { } rank) return flagValue < 1;
        return flagValue < 0 ? rank <= -flagValue : rank >= flagValue;
    }

    static (string Kind, int Id)? Split(string flagType)
    {
        if (flagType.Split('_', 2) is [var kind, var id] && int.TryParse(id, CultureInfo.InvariantCulture, out int number)) return (kind, number);
        Log.ErrorOnce($"The errand flag '{flagType}' names no id");
        return null;
    }
}

public class MasterQuestFlagController : Table<QuestFlag>
{
    RowIndex<int, QuestFlag> Groups => field ??= new(this, row => row.groupId);

    public IReadOnlyList<QuestFlag> GetByGroupId(int groupId) => Groups.All(groupId);
}
