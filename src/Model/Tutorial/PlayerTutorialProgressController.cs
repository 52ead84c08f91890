using Quorvin.Scene;
using Quorvin.Tutorial;

namespace Quorvin.Model;

public class PlayerTutorialProgressController : PlayerModelController<PlayerTutorialProgress>
{
    public int GetTutorialProgress() => Data?.progress ?? 0;

    public TutorialProgress GetTutorialProgressEnum() => (TutorialProgress)GetTutorialProgress();

    /// The step at which an interrupted tutorial is resumed. Some steps need earlier ones first.
    public TutorialProgress GetRecoveryProgressEnum() => GetTutorialProgressEnum() switch
    {
        TutorialProgress.OpeningAnimation_2 or TutorialProgress.TutorialGatcha => TutorialProgress.OpeningAnimation_2,
        >= TutorialProgress.MyPage and <= TutorialProgress.TeamJoined => TutorialProgress.TeamJoined,
        var later and (TutorialProgress.MatchPartAStart or TutorialProgress.MatchPartACompleted or TutorialProgress.CharacterGiftDone) => later,
        _ => TutorialProgress.DownloadCompleted,
    };

    /// Until the server has answered, the value that is saved on this device is used.
    public bool IsTutorialFinished() => Data?.finished ?? TutorialData.GetTutorialFinishedInLocal();

    public bool IsSameTutorialProgress(TutorialProgress progress) => !IsTutorialFinished() && GetTutorialProgressEnum() == progress;
}
