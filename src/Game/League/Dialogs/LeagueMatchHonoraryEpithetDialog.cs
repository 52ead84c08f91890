namespace Quorvin.Dialog;

/// Announces up to two new titles for achievements at the top of the league.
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
