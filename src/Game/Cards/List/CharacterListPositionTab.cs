/*
 * Keeps a row of tabs in step with the position switches of the card filter. A tap changes the
 * switches through CharacterFilterSetting, which saves them, and Operated then tells the screen to
 * create its list again. Init reads the switches, so the filter needs its conditions first.
 */
namespace Quorvin.Scene.CharacterList;

/// The tabs above a list of cards: all of them, or those of one kind of position.
public sealed class CharacterListPositionTab : Component
{
    bool isAllButtonActive;

    [Layout] readonly CharacterListPositionTabButton[] positionTabButtons = [];
    [Layout] readonly CharacterFilterSetting filter = null!;

    /// Call it after the filter has received its header.
    public void Init()
    {
        foreach (var tab in positionTabButtons)
            tab.SetOneClickEvent(tab.PositionGroup == Position.Group.None ? ShowAll : () => Show(tab.PositionGroup));
        if (filter.IsPositionFilterSelectedAll()) SetAllButtonActive(true);
        else
            foreach (var tab in positionTabButtons)
                tab.SwitchToggle(tab.PositionGroup != Position.Group.None && filter.GetPositionSettingValue(tab.PositionGroup));
    }

    protected override void OnFrame() =>
        TabKeys.Follow(() => [.. positionTabButtons.Select(tab => tab.Button)], () => Array.FindIndex(positionTabButtons, tab => tab.IsOn));

    void ShowAll()
    {
        if (isAllButtonActive) return;
        SetAllButtonActive(true);
        filter.Operated();
    }

    void Show(Position.Group group)
    {
        SwitchPositionGroupFilter(group);
        filter.Operated();
    }

    /// <summary>
    /// With false, all tabs go dark and all position switches go off, which would let no card
    /// through. The caller has to switch a group on afterwards.
    /// </summary>
    public void SetAllButtonActive(bool active)
    {
        isAllButtonActive = active;
        foreach (var tab in positionTabButtons) tab.SwitchToggle(active && tab.PositionGroup == Position.Group.None);
        filter.SetAllPosition(active);
    }

    void SwitchPositionGroupFilter(Position.Group positionGroup)
    {
        // While all are shown, the switch of each group is on too, so only the flag lets a tap
        // narrow the list to one group.
        if (!isAllButtonActive && filter.GetPositionSettingValue(positionGroup)) return;
        SetAllButtonActive(false);
        filter.SetPosition(positionGroup);
        positionTabButtons.First(tab => tab.PositionGroup == positionGroup).SwitchToggle(true);
    }
}
