using Quorvin.Model;

namespace Quorvin.Network;

/// The run that waits to be resumed.
public class SuccessProgressTask() : ApiTask<PlayerSuccessProgress>(Get, "/success/progress")
{
    protected override void UpdateModel() => Player.SuccessProgress.Set(Answer);
}
