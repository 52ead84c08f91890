using System.Collections;
using Quorvin.Dirarorev.Data;
using Quorvin.Model.Master;

namespace Quorvin.SuccessCardGame;

/// A drama in a training run.
public sealed record SuccessEvent(Episode Episode, DirarorevParameter DirarorevParameter)
{
    public Episode.EpisodeCategoryEnum EpisodeCategory => Episode.Category;
    public int EpisodeId => Episode.id;

    /// The player skips it, but has already received its rewards.
    public bool Skip { get; set; }

    /// Plays it over the current screen, and completes afterwards.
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
        // If the drama's screen can't be opened, there is no callback.
        while (SceneManager.I.Requesting) yield return null;
        yield return Wait.Until(() => finished || SceneManager.I.CurrentScene == below && !SceneManager.I.Requesting);
    }
}
