namespace Quorvin.Network;

/// The titles that the player may bear.
public class EpithetTask() : ApiTask<EpithetTask.EpithetResponse>(Get, "/epithets")
{
    public sealed class EpithetResponse
    {
        public List<int> epithetIds = [];

        public List<Model.Master.Epithet> GetEpithets() => [.. epithetIds.Select(Master.Epithet.Get).OfType<Model.Master.Epithet>()];
    }

    public EpithetResponse? Response => Answer;
}
