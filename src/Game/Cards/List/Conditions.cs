using System.Globalization;
using Quorvin.Dialog.CharacterSort;
using Quorvin.Model.Enum;
using Quorvin.Model.TeamSkill;

namespace Quorvin.Scene.CharacterList;

/// How the player sorts and filters lists of cards. All lists of a type share these settings, which are saved.
public sealed class Conditions
{
    public enum ConditionType { MYPAGE, NEWORDER }

    public enum LevelUpSelectFilterType { None = -1, Person, BearMax }

    public const string CurrentRarityFilterKey = "{0}_MYPAGE_CURRENT_RARITY_FILTER_{1}";
    public const string OriginalRarityFilterKey = "{0}_MYPAGE_ORIGINAL_RARITY_FILTER_{1}";
    public const string ElementFilterKey = "{0}_MYPAGE_ELEMENT_FILTER_{1}";
    public const string ConditionFilterKey = "{0}_MYPAGE_CONDITION_FILTER_{1}";
    public const string PositionGroupFilterKey = "{0}_MYPAGE_POSITION_GROUP_FILTER_{1}";
    public const string LevelUpSelectFilterKey = "{0}_MYPAGE_LEVEL_UP_SELECT_FILTER_{1}";
    public const string CharacterStatusFilterKey = "{0}_CHARACTER_STATUS_FILTER_JSON";
    public const string SortPriority1Key = "{0}_SORT_PRIORITY1";
    public const string SortPriority2Key = "{0}_SORT_PRIORITY2";
    public const string SortPriority3Key = "{0}_SORT_PRIORITY3";
    public const string SortOrderDescKey = "{0}_SORT_ORDER_DESC";
    public const string SortPriorityRanking = "_RANKING";

    /// <param name="rankingId">The ranking for which the line-up is made.</param>
    /// <param name="forMaterials">For the choice of material cards, which has its own sort direction: the weakest first.</param>
    public Conditions(ConditionType type, uint? rankingId = null, bool forMaterials = false)
    {
        (ConditionTypeString, RankingId, ForMaterials) = (type.ToString(), rankingId, forMaterials);
        LoadPrefs();
    }

    public string ConditionTypeString { get; }
    public uint? RankingId { get; }
    public bool ForMaterials { get; }

    /// Keyed by the numbers of the enumerations; true shows the cards with that value.
    public Dictionary<int, bool> CurrentRarityDict { get; private set; } = [];
    public Dictionary<int, bool> OriginalRarityDict { get; private set; } = [];
    public Dictionary<int, bool> ElementDict { get; private set; } = [];
    public Dictionary<int, bool> ConditionDict { get; private set; } = [];
    public Dictionary<int, bool> PositionGroupDict { get; private set; } = [];
    public Dictionary<int, bool> MaterialDict { get; private set; } = [];

    public SortItem SortPriority1 { get; set; }
    public SortItem SortPriority2 { get; set; }
    public SortItem SortPriority3 { get; set; }
    public bool Desc { get; set; }

    /// A card must meet all of them.
    public List<CharacterStatusFilterCondition> CharacterStatusConditions { get; private set; } = [];

    /// The list is for choosing a girl for a place in the team.
    public bool ForPlace => ConditionTypeString == nameof(ConditionType.NEWORDER);

    /// The line-up for a ranking has sort keys of its own.
    public bool ForRanking => ForPlace && RankingId != null;

    /// When the player fills a place in the team, the strongest come first.
    SortItem UsualSortItem => ForPlace && !ForRanking ? SortItem.EvaluationScore : SortItem.CurrentRarity;

    /// The first key that has an effect.
    public SortItem LeadingSortItem =>
        SortPriority1 != SortItem.SortItemNone ? SortPriority1 : SortPriority2 != SortItem.SortItemNone ? SortPriority2 : SortPriority3;

    public bool SortsBy(SortItem item) => SortPriority1 == item || SortPriority2 == item || SortPriority3 == item;

    /// The list also contains, at its end, the girls who would meet the status conditions when fully raised.
    public bool RaisableToo { get; set; }

    /// How many filters are set, not counting the position tabs.
    public int FilterCount => DialogFilters.Count(filter => filter.ContainsValue(false)) + CharacterStatusConditions.Count;

    Dictionary<int, bool>[] DialogFilters => [CurrentRarityDict, OriginalRarityDict, ElementDict, ConditionDict];

    public bool IsPositionGroupFilterSelectedAll() => !PositionGroupDict.ContainsValue(false);

    /// Reads the saved conditions and discards unsaved changes.
    public void LoadPrefs()
    {
        CurrentRarityDict = LoadFilter<RarityEnum>(CurrentRarityFilterKey);
        OriginalRarityDict = LoadFilter<RarityEnum>(OriginalRarityFilterKey);
        ElementDict = LoadFilter<Element>(ElementFilterKey);
        ConditionDict = LoadFilter<Condition>(ConditionFilterKey);
        PositionGroupDict = LoadFilter<Position.Group>(PositionGroupFilterKey);
        MaterialDict = LoadFilter<LevelUpSelectFilterType>(LevelUpSelectFilterKey);
        CharacterStatusConditions = LoadStatusConditions();
        SortPriority1 = LoadPriority(SortPriority1Key, UsualSortItem);
        SortPriority2 = LoadPriority(SortPriority2Key, ForRanking ? SortItem.RankingCharacterBonus : SortItem.SortItemNone);
        SortPriority3 = LoadPriority(SortPriority3Key, SortItem.SortItemNone);
        Desc = Preferences.GetInt(DirectionKey, ForMaterials ? 0 : 1) == 1;
    }

    public void SavePrefs()
    {
        SaveFilter(CurrentRarityFilterKey, CurrentRarityDict);
        SaveFilter(OriginalRarityFilterKey, OriginalRarityDict);
        SaveFilter(ElementFilterKey, ElementDict);
        SaveFilter(ConditionFilterKey, ConditionDict);
        SaveFilter(PositionGroupFilterKey, PositionGroupDict);
        Preferences.SetInt(PriorityKeyOf(SortPriority1Key), (int)SortPriority1);
        Preferences.SetInt(PriorityKeyOf(SortPriority2Key), (int)SortPriority2);
        Preferences.SetInt(PriorityKeyOf(SortPriority3Key), (int)SortPriority3);
        Preferences.SetInt(DirectionKey, Desc ? 1 : 0);
        Preferences.SetString(KeyOf(CharacterStatusFilterKey), GameJson.Write(new CharacterStatusJsonTemp { conditions = CharacterStatusConditions }));
        Preferences.Save();
    }

    /// Resets the conditions without saving them. The sort direction stays.
    public void Reset()
    {
        foreach (var filter in DialogFilters) SetAll(filter, true);
        (SortPriority1, SortPriority2, SortPriority3) = (UsualSortItem, SortItem.SortItemNone, SortItem.SortItemNone);
        CharacterStatusConditions.Clear();
    }

    public static void SetAll(Dictionary<int, bool> filter, bool value)
    {
        foreach (int key in filter.Keys) filter[key] = value;
    }

    Dictionary<int, bool> LoadFilter<T>(string key) where T : struct, Enum =>
        Enum.GetValues<T>().Select(value => Convert.ToInt32(value, CultureInfo.InvariantCulture))
            .ToDictionary(value => value, value => Preferences.GetInt(KeyOf(key, value), 1) == 1);

    void SaveFilter(string key, Dictionary<int, bool> filter)
    {
        foreach (var (value, shown) in filter) Preferences.SetInt(KeyOf(key, value), shown ? 1 : 0);
    }

    SortItem LoadPriority(string key, SortItem first) =>
        (SortItem)Preferences.GetInt(PriorityKeyOf(key), (int)first) is var stored && Enum.IsDefined(stored) ? stored : first;

    List<CharacterStatusFilterCondition> LoadStatusConditions()
    {
        string key = KeyOf(CharacterStatusFilterKey);
        var stored = GameJson.ReadStored<CharacterStatusJsonTemp>(key, Preferences.GetString(key)).conditions;
        if (stored.Count == 0) return stored;
        var known = TeamSkillExtensions.GetFilterSelectableConditions().Select(condition => condition.Key).ToHashSet();
        return stored.FindAll(condition => known.Contains(condition.Key));
    }

    string KeyOf(string template, int value = 0) => string.Format(CultureInfo.InvariantCulture, template, ConditionTypeString, value);

    string DirectionKey => KeyOf(SortOrderDescKey) + (ForMaterials ? "_MATERIALS" : "");

    string PriorityKeyOf(string template) => KeyOf(template) + (ForRanking ? SortPriorityRanking : "");

    /// The saved form of the status filter.
    public sealed class CharacterStatusJsonTemp
    {
        public List<CharacterStatusFilterCondition> conditions = [];
    }
}
