using System.Collections;
using System.Numerics;

namespace Quorvin.Tutorial;

/// A finger that leads a new player to a control, and the announcer says why, unless it is plain. What the control does by itself is left to the action.
static class GuidedTap
{
    public static IEnumerator On(SceneObject? target, string? words, GuideFingerData.Direction direction,
        Sound sound, Action? onClicked = null, float size = 1, SceneObject? inSight = null, CommentaryPosition announcer = CommentaryPosition.Bottom,
        IReadOnlyList<SceneObject>? readable = null, bool isBright = false)
    {
        yield return TutorialGuideFingerDialog.Ask(new()
        {
            target = target,
            words = words,
            inSight = inSight == null ? [] : [inSight],
            readable = readable ?? [],
            announcer = announcer,
            isBright = isBright,
            direction = direction,
            fingerScale = new Vector3(size, size, 1),
            removeButtonEventListener = true,
        });
        AudioManager.I.PlaySe(sound);
        onClicked?.Invoke();
    }

    public static Wait Explain(params List<CommentaryData> pages) => TutorialCommentaryDialog.Ask(pages);

    /// Whoever has to begin anew doesn't hear it all again.
    public static IEnumerator ExplainOnce(params List<CommentaryData> pages)
    {
        string words = pages[^1].NameOrKey!;
        if (TutorialData.IsTold(words)) yield break;
        yield return Explain(pages);
        TutorialData.SetTold(words);
    }
}
