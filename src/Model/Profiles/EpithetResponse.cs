namespace Quorvin.Model;

/// The titles that the player can choose from.
public sealed class EpithetResponse
{
    public List<int> epithetIds = [];

    public List<Master.Epithet> GetEpithets() => [.. epithetIds.Select(Manager.Master.Epithet.Get).OfType<Master.Epithet>()];
}
