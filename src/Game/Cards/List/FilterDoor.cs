namespace Quorvin.GUI;

/// Opens the filter of a list in which it has left nobody.
public sealed class FilterDoor : Component
{
    [Layout] readonly CharacterFilterSetting setting = null!;

    protected override void OnCreated() => Get<Button>().OnOneClick(setting.OpenSortDialog);
}
