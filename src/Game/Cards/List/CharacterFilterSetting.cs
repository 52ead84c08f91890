using Quorvin.Scene.CharacterList;
using R3;

namespace Quorvin.GUI;

/// Lets the header of a screen sort and filter its list of cards.
public sealed class CharacterFilterSetting : Component
{
    /// The most common sort keys; the dialog has all of them.
    static readonly SortItem[] CommonSortItems =
        [SortItem.CurrentRarity, SortItem.Level, SortItem.EvaluationScore, SortItem.NewArrival, SortItem.TrustValue, SortItem.PrimaryPosition];

    Conditions? currentCondition;
    List<SortItem> offeredSortItems = [];
    List<Character> insufficientAbility = [];
    bool raisableToo;       // the value for the current list
    bool forMaterials;

    [Layout] CommonHeader? commonHeader;
    [Layout] Conditions.ConditionType conditionType;

    /// The list has to be created again.
    public event Action? OnHeaderOperated;

    public bool SortsBy(SortItem item) => currentCondition?.SortsBy(item) == true;

    public bool Initialized => currentCondition != null;

    protected override void OnCreated() => Init();

    /// For a header that is not named in the layout. Only the first call counts.
    public void SetCommonHeader(CommonHeader header, Conditions.ConditionType type)
    {
        if (Initialized) return;
        (commonHeader, conditionType) = (header, type);
        Init();
    }

    /// The list is for choosing material cards.
    public void ChooseMaterials()
    {
        forMaterials = true;
        currentCondition = ReadConditions();
        SetHeaderCondition();
    }

    void Init()
    {
        if (Initialized || commonHeader == null) return;
        currentCondition = ReadConditions();
        commonHeader.SortButton.OnOneClick(() => Change(condition => condition.Desc = !condition.Desc));
        commonHeader.FilteringButton.Button.OnOneClick(OpenSortDialog);
        commonHeader.SortDropDown.Object.Active = true;
        Own(commonHeader.SortDropDown.Changes.Subscribe(index =>
        {
            var chosen = offeredSortItems[index];
            if (chosen != currentCondition.LeadingSortItem) Change(condition => condition.SortPriority1 = chosen);
        }));
        SetHeaderCondition();
    }

    Conditions ReadConditions() => new(conditionType, this.LineUpScreen?.Draft.RankingBonusId, forMaterials);

    void Change(Action<Conditions> change)
    {
        change(currentCondition!);
        currentCondition!.SavePrefs();
        SetHeaderCondition();
        Operated();
    }

    void SetHeaderCondition()
    {
        var leading = currentCondition!.LeadingSortItem;
        offeredSortItems = [.. CommonSortItems.Contains(leading) ? [] : (SortItem[])[leading], .. CommonSortItems];
        commonHeader!.SortDropDown.Options = [.. offeredSortItems.Select(NameOf)];
        commonHeader.SortDropDown.Value = offeredSortItems.IndexOf(leading);
        commonHeader.SortButton.Get<ToggleActiveObjects>()!.SetActiveState(currentCondition.Desc);
        commonHeader.FilteringButton.ShowCount(currentCondition.FilterCount);
    }

    static string NameOf(SortItem item) =>
        item is SortItem.SortItemNone or SortItem.Profile ? item.Label : Localize.I.Format("SortOrderFormat", item.Label);

    /// The dialog edits a copy, so that closing it changes nothing.
    public void OpenSortDialog()
    {
        if (!Initialized) return;
        var conditions = ReadConditions();
        conditions.RaisableToo = raisableToo;
        CharacterSortDialog.OpenAsObservable(conditions).Subscribe(edited =>
        {
            currentCondition = edited;
            SetHeaderCondition();
            Operated();
        });
    }

    public void Operated() => OnHeaderOperated?.Invoke();

    /// Shows or hides the sort and filter buttons in the header.
    public void SetActive(bool active)
    {
        if (commonHeader == null) return;
        foreach (var tool in (Component[])[commonHeader.SortDropDown, commonHeader.SortButton, commonHeader.FilteringButton]) tool.Object.Active = active;
    }

    public List<Character> FilterByCurrentConditions(List<Character> list, Position.Index targetPosition)
    {
        raisableToo = false;
        var (fulfilling, _) = Filter(list, targetPosition);
        return CharacterListSorter.Sort(fulfilling, currentCondition!, targetPosition);
    }

    /// Also lists, at the end, the girls who would meet the status filter when fully raised.
    public List<Character> FilterByCurrentConditionsIncludeInsufficientAbility(
        List<Character> list, Position.Index targetPositionIndex, Func<List<Character>, List<Character>>? customSort)
    {
        raisableToo = true;
        (var fulfilling, insufficientAbility) = Filter(list, targetPositionIndex);
        insufficientAbility = CharacterListSorter.Sort(insufficientAbility, currentCondition!, targetPositionIndex);
        List<Character> all = [.. CharacterListSorter.Sort(fulfilling, currentCondition!, targetPositionIndex), .. insufficientAbility];
        return customSort?.Invoke(all) ?? all;
    }

    (List<Character> Fulfilling, List<Character> Insufficient) Filter(List<Character> list, Position.Index targetPosition)
    {
        CharacterListFilter.Filter(list, currentCondition!, out var included);
        CharacterListFilter.FilterByStatus(included, currentCondition!, out var fulfilling, out var insufficient, targetPosition);
        return (fulfilling, insufficient);
    }

    /// Whether the last list has this girl only because she would meet the filter when fully raised.
    public bool IncludeInsufficientAbility(ICharacter character) => insufficientAbility.Exists(one => one.id == character.Id);

    public bool GetPositionSettingValue(Position.Group positionGroup) => currentCondition!.PositionGroupDict[(int)positionGroup];

    public bool IsPositionFilterSelectedAll() => currentCondition!.IsPositionGroupFilterSelectedAll();

    public void SetPosition(Position.Group positionGroup)
    {
        currentCondition!.PositionGroupDict[(int)positionGroup] = true;
        currentCondition.SavePrefs();
    }

    public void SetAllPosition(bool value)
    {
        Conditions.SetAll(currentCondition!.PositionGroupDict, value);
        currentCondition.SavePrefs();
    }
}
