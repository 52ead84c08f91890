/*
 * Asks for the player's progress and passes it on to Player.TutorialProgress, the finished flag in
 * TutorialData and MarketingService.
 */
using Quorvin.Model;
using Quorvin.Scene;

namespace Quorvin.Network;

/// How far the player has come in the tutorial.
public class GetTutorialProgressTask() : ApiTask<TutorialAnswer>(Get, "/tutorial")
{
    public PlayerTutorialProgress? GetResult() => Answer?.tutorial;

    protected override void UpdateModel()
    {
        // Without a tutorial in the answer nothing is updated, and GetResult gives null.
        if (Answer?.tutorial is not { } tutorial) return;
        Player.TutorialProgress.Set(tutorial);
        TutorialData.SetTutorialFinishedInLocal(tutorial.finished);
        if (TutorialData.GetTutorialFinished()) TutorialData.DeleteUserInformationInput();
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.TutorialProgress, tutorial.progress);
    }
}
