using System.Collections;
using Quorvin.Dirarorev.Data;
using Quorvin.Model.Master;

namespace Quorvin.SuccessCardGame;

/// A drama that comes up in a training run.
public sealed record SuccessEvent(Episode Episode, DirarorevParameter DirarorevParameter)
{
    public Episode.EpisodeCategoryEnum EpisodeCategory => Episode.Category;
    public int EpisodeId => Episode.id;

    /// The player doesn't want to see it. What it brings, she has already.
    public bool Skip { get; set; }

    /// Shows it above the screen that is there, until that is back.
    public IEnumerator Play()
    {
        var below = SceneManager.I.CurrentScene;
        bool finished = false;
        DirarorevParameter.FinishCallback = () => finished = true;
        using (var cover = ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.Transparent))
        {
            yield return cover.WaitForShown();
            yield return Wait.While(() => SceneManager.I.Requesting);
            DirarorevMainScene.ChangeScene(DirarorevParameter, SceneOption.Additive);
        }
        // Where its screen can't be opened, the old one is there again without a call.
        while (SceneManager.I.Requesting) yield return null;
        yield return Wait.Until(() => finished || SceneManager.I.CurrentScene == below && !SceneManager.I.Requesting);
    }
}
