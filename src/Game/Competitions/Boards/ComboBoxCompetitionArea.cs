using Quorvin.Model.Master;

namespace Quorvin.Scene.Competition;

/// The areas. The place of each in the list is that in the table.
public sealed class ComboBoxCompetitionArea : ComboBoxController
{
    public CompetitionArea? SelectArea => Master.CompetitionArea.Get(SelectedIndex + 1);

    protected override void OnCreated() => Set([.. Master.CompetitionArea.ObjectList.Select(row => row.title)]);
}
