/*
 * Reads, resets and advances the tutorial's progress with three requests that share one kind of
 * answer. Each puts the answer's progress into Player.TutorialProgress and then updates the flags
 * in TutorialData; an answer without a tutorial leaves both untouched. Reading and advancing also
 * report the step to MarketingService, and delete the names typed into the form once the tutorial
 * counts as finished.
 */
namespace Quorvin.Network;

/// Loads the player's progress in the tutorial.
public class GetTutorialProgressTask() : ApiTask<TutorialAnswer>(Get, "/tutorial")
{
    public PlayerTutorialProgress? GetResult() => Answer?.tutorial;

    protected override void UpdateModel()
    {
        if (Answer?.tutorial is not { } tutorial) return;
        Player.TutorialProgress.Set(tutorial);
        TutorialData.SetTutorialFinishedInLocal(tutorial.finished);
        if (TutorialData.GetTutorialFinished()) TutorialData.DeleteUserInformationInput();
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.TutorialProgress, tutorial.progress);
    }
}

/// Restarts the tutorial, for players of an older version.
public class TutorialResetTask() : ApiTask<TutorialAnswer>(Patch, "/tutorial/reset")
{
    protected override void UpdateModel()
    {
        if (Answer?.tutorial is not { } tutorial) return;
        Player.TutorialProgress.Set(tutorial);
        TutorialData.ClearTutorialFlags();
    }
}

/// Reports that the player has completed a step of the tutorial.
public class UpdateTutorialTask(UpdateTutorialTask.RequestParameter param) : ApiTask<TutorialAnswer>(Patch, "/tutorial")
{
    /// <param name="characterId">The card that she has chosen, or 0.</param>
    public sealed record RequestParameter(int progress, bool finished, int characterId = 0);

    public RequestParameter Param => param;

    /// <summary>
    /// The optional fields are sent only when they say something: with progress 5, finished false
    /// and characterId 0, the body holds the progress alone.
    /// </summary>
    protected override void PrepareRequest()
    {
        AddRequestBody("progress", Param.progress);
        if (Param.finished) AddRequestBody("finished", true);
        if (Param.characterId > 0) AddRequestBody("character_id", Param.characterId);
    }

    protected override void UpdateModel()
    {
        if (Answer?.tutorial is not { } tutorial) return;
        // The step that was reported replaces the one in the answer. The finished flag below comes
        // from the request as well, so what is stored here follows what was sent.
        tutorial.progress = Param.progress;
        Player.TutorialProgress.Set(tutorial);
        TutorialData.SetTutorialFinishedInLocal(Param.finished);
        if (TutorialData.GetTutorialFinished()) TutorialData.DeleteUserInformationInput();
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.TutorialProgress, Param.progress);
    }
}
