using Quorvin.Tutorial;
using R3;

namespace Quorvin.Adventure;

/// Explains something the first time that it is seen.
static class AdventureGuide
{
    const float Delay = 0.2f;

    /// <param name="key">Of its pages, whose keys end in 1, 2 and so on.</param>
    /// <param name="force">Also to somebody who knows it.</param>
    /// <param name="about">What shines out of the dark meanwhile.</param>
    public static void Show(TutorialTipsType tip, string key, int pages, bool force = false, params SceneObject[] about)
    {
        if (!force && TutorialData.GetTipsDisplayed(tip)) return;
        TutorialCommentaryDialog.OpenAsObservableWithDelay(
            [CommentaryData.Parts(about),
                .. Enumerable.Range(1, pages).Select(page => CommentaryData.Words($"{key}{page}", position: CommentaryPosition.Corner))], Delay)
            .Subscribe(_ => TutorialData.SetTipsDisplayed(tip, true));
    }
}
