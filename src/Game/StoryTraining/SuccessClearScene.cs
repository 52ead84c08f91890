using Quorvin.Success;
using Quorvin.Success.Data;

namespace Quorvin.Scene;

/// How a training story has ended.
[SceneManifest("SuccessClear", IgnoreHistory = true)]
public sealed class SuccessClearScene : SceneBase<SuccessClearScene, StorySession>
{
    const string ClearMusic = "bgm_002", GameOverMusic = "bgm_014";

    [Layout] readonly StoryPoster poster = null!;
    [Layout] readonly SceneObject gameClearObject = null!, gameOverObject = null!;
    [Layout] readonly Button nextButton = null!;

    protected override void OnCreated() => nextButton.OnOneClick(GoOn);

    protected override void SceneStart(StorySession? session)
    {
        if (session == null) return;
        if (session.ResultStatus == StoryResultStatus.Skip)
        {
            GoOn();
            return;
        }
        bool cleared = session.ResultStatus == StoryResultStatus.Clear;
        (gameClearObject.Active, gameOverObject.Active) = (cleared, !cleared);
        poster.Show(session.Story, !cleared);
        AudioManager.I.PlayBgm(cleared ? ClearMusic : GameOverMusic, isLoop: true, fade: false);
    }

    public override void SceneBackKeyDelegate() { }

    static void GoOn() => SuccessPreparationScene.ChangeScene(null, SceneOption.ForceClearHistory);
}
