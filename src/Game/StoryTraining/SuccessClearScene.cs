/*
 * Shows the ending that fits the result of the session, with its texts, poster and music, and
 * leads back to the preparation of a new run. A skipped story passes straight through without
 * showing anything.
 */
using Quorvin.Success;
using Quorvin.Success.Data;

namespace Quorvin.Scene;

/// How a training story has ended.
[SceneManifest("SuccessClear", IgnoreHistory = true)]
public sealed class SuccessClearScene : SceneBase<SuccessClearScene, StorySession>
{
    const string ClearMusic = "bgm_002", GameOverMusic = "bgm_014";

    [Layout] readonly StoryPoster poster = null!;
    [Layout] readonly SceneObject gameClearObject = null!, overObject = null!, gameOver = null!, ended = null!;
    [Layout] readonly Text words = null!;
    [Layout] readonly Button nextButton = null!;

    protected override void OnCreated() => nextButton.OnOneClick(GoOn);

    protected override void SceneStart(StorySession? session)
    {
        // Without a session nothing is filled in, but the button still leads on.
        if (session == null) return;
        if (session.ResultStatus == StoryResultStatus.Skip)
        {
            GoOn();
            return;
        }
        bool cleared = session.ResultStatus == StoryResultStatus.Clear;
        (gameClearObject.Active, overObject.Active) = (cleared, !cleared);
        // Whoever ends on purpose hasn't lost.
        gameOver.Active = session.ResultStatus == StoryResultStatus.Gameover;
        // Covers both a run that was given up and one that was stopped; the words tell them apart.
        ended.Active = !gameOver.Active;
        words.Value = Localize.I.Get(session.ResultStatus == StoryResultStatus.Unfinished ? "StoryTrainingGivenUp" : "StoryTrainingNextTime");
        poster.Show(session.Story, !cleared);
        // A stopped run gets the music of a success, although it shows the other view.
        AudioManager.I.PlayBgm(cleared || session.ResultStatus == StoryResultStatus.Stopped ? ClearMusic : GameOverMusic, isLoop: true, fade: false);
    }

    /// <summary>
    /// Deliberately empty: the back key does nothing here, and the button is the way on.
    /// </summary>
    public override void SceneBackKeyDelegate() { }

    /// <summary>
    /// Clears the history, so that the player can't go back into the finished run.
    /// </summary>
    static void GoOn() => SuccessPreparationScene.ChangeScene(null, SceneOption.ForceClearHistory);
}
