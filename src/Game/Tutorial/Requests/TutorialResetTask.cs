using Quorvin.Scene;

namespace Quorvin.Network;

/// Begins the tutorial anew, for players who know an older one.
public class TutorialResetTask() : ApiTask<TutorialAnswer>(Patch, "/tutorial/reset")
{
    protected override void UpdateModel()
    {
        if (Answer?.tutorial is not { } tutorial) return;
        Player.TutorialProgress.Set(tutorial);
        TutorialData.ClearTutorialFlags();
    }
}
