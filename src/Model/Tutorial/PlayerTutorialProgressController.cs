using Quorvin.Scene;
using Quorvin.Tutorial;

namespace Quorvin.Model;

public class PlayerTutorialProgressController : PlayerModelController<PlayerTutorialProgress>
{
    public int GetTutorialProgress() => Data?.progress ?? 0;

    public TutorialProgress GetTutorialProgressEnum() => (TutorialProgress)GetTutorialProgress();

    /// Where a tutorial goes on that was broken off. Some steps only make sense after those before them.
    public TutorialProgress GetRecoveryProgressEnum() => GetTutorialProgressEnum() switch
    {
        TutorialProgress.OpeningAnimation_2 or TutorialProgress.TutorialGatcha => TutorialProgress.OpeningAnimation_2,
        >= TutorialProgress.MyPage and <= TutorialProgress.TeamJoined => TutorialProgress.TeamJoined,
        var later and (TutorialProgress.MatchPartAStart or TutorialProgress.MatchPartACompleted or TutorialProgress.CharacterGiftDone) => later,
        _ => TutorialProgress.DownloadCompleted,
    };

    /// What this device remembers counts until the server has been asked.
    public bool IsTutorialFinished() => Data?.finished ?? TutorialData.GetTutorialFinishedInLocal();

    public bool IsSameTutorialProgress(TutorialProgress progress) => !IsTutorialFinished() && GetTutorialProgressEnum() == progress;
}
