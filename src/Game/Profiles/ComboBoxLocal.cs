using Quorvin.Model.Master;

namespace Quorvin.GUI;

/// The region of a school, in the order of the table.
public sealed class ComboBoxLocal : ComboBoxController
{
    public Local? SelectLocal
    {
        get => Master.Local.ObjectList.ElementAtOrDefault(SelectedIndex);
        set => SelectedIndex = value == null ? -1 : Master.Local.ObjectList.IndexOf(value);
    }

    protected override void OnCreated() => Set([.. Master.Local.ObjectList.Select(row => row.title)]);
}
