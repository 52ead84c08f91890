using Quorvin.Model.Master;

namespace Quorvin.Scene.Competition;

/// The areas, in the order of the table.
public sealed class ComboBoxCompetitionArea : ComboBoxController
{
    public CompetitionArea? SelectArea => Master.CompetitionArea.Get(SelectedIndex + 1);

    protected override void OnCreated() => Set([.. Master.CompetitionArea.ObjectList.Select(row => row.title)]);
}
