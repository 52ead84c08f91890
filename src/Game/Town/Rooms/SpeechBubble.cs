using System.Collections;

namespace Quorvin.WanderingSpace;

/// Hangs over a girl. It opens by itself now and then; a tap brings her other line.
public sealed class SpeechBubble : Component
{
    const float ShowDuration = 5, ScaleTime = 0.16f, EdgeOfPlate = 28;

    /// The tip can point so far beside her head.
    const float Aside = 48;

    static readonly (float Min, float Max) Soon = (1, 3), First = (2, 10), Later = (10, 15);

    [Layout] readonly Text textMesh = null!;
    [Layout] readonly Column balloon = null!;
    [Layout] readonly Shape plate = null!;

    string serifBeforeTap = "", serifAfterTap = "";
    Func<bool> isInterrupted = () => false;
    Sequence? talk;

    public Action? Closed { get; set; }

    /// Between which two points the words can be read, from left to right.
    public Func<(float Left, float Right)> Free { get; set; } = () => (0, Screen.Width);

    /// Where nothing covers her words. When they don't fit beside the others, whoever is listened to may cover those.
    public Func<(float Left, float Right)> InSight { get; set; } = () => (0, Screen.Width);
    public bool Showing => balloon.Object.Active;

    /// The words don't fit there, or would hang over somebody else.
    public bool Cramped
    {
        get
        {
            var ((left, right), head) = (Free(), Rect.Middle.X);
            return right - left < balloon.Measure(Axis.X).Preferred || head < left + EdgeOfPlate - Aside || head > right - EdgeOfPlate + Aside;
        }
    }

    protected override void OnCreated() => balloon.Object.Active = false;

    // Its tip stays above her head.
    protected override void OnFrame()
    {
        if (!Showing) return;
        var (half, head) = (balloon.Rect.Width / 2, Rect.Middle.X);
        float aside = Within(InSight(), Within(Free(), head, half), half) - head;
        (balloon.Rect.Position, plate.Tip) = (balloon.Rect.Position with { X = aside }, Math.Clamp(half - aside, EdgeOfPlate, 2 * half - EdgeOfPlate));
    }

    static float Within((float Left, float Right) room, float middle, float half) =>
        Math.Clamp(middle, room.Left + half, Math.Max(room.Left + half, room.Right - half));

    // Nobody chatters into another screen, or into what the team has earned.
    bool IsHeard => Object.InParents<SceneBase>() == SceneManager.I.CurrentScene && DialogManager.FrontDialog is not TeamEvaluationMissionDialog;

    /// <param name="isInterrupted">Somebody else speaks, and she lets her finish.</param>
    public void FirstShow(string before, string after, bool isEager, Func<bool> isInterrupted)
    {
        SetWords(before, after);
        this.isInterrupted = isInterrupted;
        talk = Run(Talk("", isEager ? Soon : First));
    }

    /// What she says from the next time on.
    public void SetWords(string before, string after) => (serifBeforeTap, serifAfterTap) = (before, after);

    /// Somebody listens: the first words, then the others, then she is silent again.
    public void Show() => Say(!Showing ? serifBeforeTap == "" ? serifAfterTap : serifBeforeTap : textMesh.Value != serifAfterTap ? serifAfterTap : "");

    /// Somebody else is listened to.
    public void Hush() => Say("");

    void Say(string next)
    {
        talk?.Stop();
        balloon.Object.Active = false;
        if (next == "") Closed?.Invoke();
        talk = Run(Talk(next, Later));
    }

    /// <param name="words">What she says at once; without them she waits, and begins as always.</param>
    IEnumerator Talk(string words, (float Min, float Max) pause)
    {
        while (words != "" || serifBeforeTap != "")
        {
            textMesh.Value = words == "" ? serifBeforeTap : words;
            if (words == "")
            {
                yield return Wait.Seconds(float.Lerp(pause.Min, pause.Max, World.Random.NextSingle()));
                yield return Wait.While(() => isInterrupted() || DialogManager.FrontDialog is TutorialCommentaryDialog or TutorialGuideFingerDialog);
            }
            balloon.Object.Active = true;
            if (IsHeard) AudioManager.I.PlaySe(Sound.Letter);
            World.Arranger.Rebuild(balloon.Object);
            balloon.Rect.Scale = default;
            yield return balloon.Rect.ScaleTo(1, ScaleTime).Ease(Ease.OutBack);
            yield return Wait.Seconds(ShowDuration);
            yield return balloon.Rect.ScaleTo(0, ScaleTime);
            balloon.Object.Active = false;
            Closed?.Invoke();
            (words, pause) = ("", Later);
        }
    }
}
