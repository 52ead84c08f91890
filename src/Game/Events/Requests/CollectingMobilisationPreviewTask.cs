using Quorvin.Model;

namespace Quorvin.Network;

/// The event in which all players collect together.
public class CollectingMobilisationPreviewTask() : ApiTask<PlayerCollectingMobilisation>(Get, "/collecting_mobilisations")
{
    protected override void UpdateModel() => Player.CollectingMobilisation.Set(Answer);
}
