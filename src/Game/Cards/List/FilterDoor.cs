namespace Quorvin.GUI;

/// Opens the filter of a list from which it has removed every card.
public sealed class FilterDoor : Component
{
    [Layout] readonly CharacterFilterSetting setting = null!;

    protected override void OnCreated() => Get<Button>().OnOneClick(setting.OpenSortDialog);
}
