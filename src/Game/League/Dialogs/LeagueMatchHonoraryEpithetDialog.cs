namespace Quorvin.Dialog;

/// New titles for what was done at the top of the league: up to two of them.
public sealed class LeagueMatchHonoraryEpithetDialog : DialogBase<LeagueMatchHonoraryEpithetDialog, List<int>, bool>
{
    [Layout] readonly EpithetDisplay[] epithets = null!;
    [Layout] readonly Button okButton = null!;

    protected override void OnCreated() => okButton.OnOneClick(() => Close(false));

    public override void Show(List<int> ids)
    {
        epithets.Fill(ids, (epithet, id) => epithet.SetEpithet(id));
    }
}
