using System.Globalization;
using Quorvin.TownMap;

namespace Quorvin.Model.Master;

/// A condition for a step of an errand, or one of its effects.
[MasterTable("quest_flags")]
public class QuestFlag : MasterRecord
{
    const string
        StartFlagKey = "Start", FinishFlagKey = "Finish", CustomFlagKey = "Custom", TrustRankKey = "TrustRank", EnrollmentKey = "Enrollment",
        TimePeriodKey = "TimePeriod", ItemKey = "Item::", SecretKey = "Secret", ItemToAppearanceKey = "ItemToAppearance::", HighlightKey = "Highlight";

    public int groupId;
    public string flagType = ""; // may contain an id after a "_"
    public int flagValue;

    public bool StartFlag => flagType == StartFlagKey;
    public bool FinishFlag => flagType == FinishFlagKey;

    /// The errand can be repeated.
    public bool LoopFinish => FinishFlag && flagValue == 0;
    public bool CustomFlag => flagType.Contains(CustomFlagKey);
    public bool TrustRankFlag => flagType.StartsWith(TrustRankKey, StringComparison.Ordinal);
    public bool EnrollmentFlag => flagType == EnrollmentKey;
    public bool TimePeriodFlag => flagType == TimePeriodKey;
    public bool ItemFlag => flagType.Contains(ItemKey);
    public bool SecretFlag => flagType == SecretKey;
    public bool ItemToAppearanceFlag => flagType.Contains(ItemToAppearanceKey);
    public bool HighlightFlag => flagType == HighlightKey;

    /// The girl whose trust counts; 0 for other types.
    public int ProfileId => TrustRankFlag && Split(flagType) is { } parts ? parts.Id : 0;

    /// The item that a step needs, or takes from the player.
    public Item? RequireItem => FlagTypeToItem(flagType, flagValue);

    /// The item that the player needs for the step to be visible.
    public Item? AppearanceItem => ItemToAppearanceFlag ? FlagTypeToItem(flagType.Replace(ItemToAppearanceKey, ItemKey), flagValue) : null;

    /// The condition is met. Always true for flags that aren't conditions.
    public bool Valid => TimePeriodFlag ? (int)CharacterAllocator.CurrentTimePeriod == flagValue : IsMetBy(Player.QuestFlag);

    /// Ignores the time of day.
    public bool IsMetBy(IErrandRunner school) =>
        StartFlag ? !school.IsOnErrand
        : CustomFlag ? school.Remembers(this)
        : TrustRankFlag ? IsTrusted(school.TrustRankOf(ProfileId))
        : EnrollmentFlag ? school.HasCard(flagValue)
        : !ItemFlag || RequireItem is { } item && school.Has(item);

    public static Item? FlagTypeToItem(string flagType, int flagValue) =>
        flagType.Contains(ItemKey)
            && Split(flagType) is { } parts ? new() { ItemType = Item.GetItemType(parts.Kind), ItemId = parts.Id, Amount = flagValue } : null;

    // For negative values, the trust must not be higher.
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
