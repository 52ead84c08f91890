using Quorvin.Tutorial;
using R3;

namespace Quorvin.Adventure;

/// Explains a feature the first time the player sees it.
static class AdventureGuide
{
    const float Delay = 0.2f;

    /// <param name="key">The prefix of the page keys, which end in 1, 2 and so on.</param>
    /// <param name="force">Also shows it to players who have seen it before.</param>
    /// <param name="about">These objects stay bright while the rest is dimmed.</param>
    public static void Show(TutorialTipsType tip, string key, int pages, bool force = false, params SceneObject[] about)
    {
        if (!force && TutorialData.GetTipsDisplayed(tip)) return;
        TutorialCommentaryDialog.OpenAsObservableWithDelay(
            [CommentaryData.Parts(about),
                .. Enumerable.Range(1, pages).Select(page => CommentaryData.Words($"{key}{page}", position: CommentaryPosition.Corner))], Delay)
            .Subscribe(_ => TutorialData.SetTipsDisplayed(tip, true));
    }
}
