using System.Collections;

namespace Quorvin.WanderingSpace;

/// A girl's speech balloon. It opens automatically now and then; a tap shows her other line.
public sealed class SpeechBubble : Component
{
    const float ShowDuration = 5, ScaleTime = 0.16f, EdgeOfPlate = 28;

    /// The maximum distance between the tip and her head.
    const float Aside = 48;

    static readonly (float Min, float Max) Soon = (1, 3), First = (2, 10), Later = (10, 15);

    [Layout] readonly Text textMesh = null!;
    [Layout] readonly Column balloon = null!;
    [Layout] readonly Shape plate = null!;

    string serifBeforeTap = "", serifAfterTap = "";
    Func<bool> isInterrupted = () => false;
    Sequence? talk;

    public Action? Closed { get; set; }

    /// The horizontal range that is free for balloons.
    public Func<(float Left, float Right)> Free { get; set; } = () => (0, Screen.Width);

    /// The area in which nothing covers her balloon. If there isn't enough room beside the others, the balloon of a girl who was tapped may cover them.
    public Func<(float Left, float Right)> InSight { get; set; } = () => (0, Screen.Width);
    public bool Showing => balloon.Object.Active;

    /// The balloon doesn't fit there, or would be over another girl.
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

    // Girls are silent while another screen opens or while the team's rewards are shown.
    bool IsHeard => Object.InParents<SceneBase>() == SceneManager.I.CurrentScene && DialogManager.FrontDialog is not TeamEvaluationMissionDialog;

    /// <param name="isInterrupted">She waits until another girl has finished.</param>
    public void FirstShow(string before, string after, bool isEager, Func<bool> isInterrupted)
    {
        SetWords(before, after);
        this.isInterrupted = isInterrupted;
        talk = Run(Talk("", isEager ? Soon : First));
    }

    /// Sets her lines from the next time on.
    public void SetWords(string before, string after) => (serifBeforeTap, serifAfterTap) = (before, after);

    /// The player taps her: shows her first line, then the other one, then hides the balloon.
    public void Show() => Say(!Showing ? serifBeforeTap == "" ? serifAfterTap : serifBeforeTap : textMesh.Value != serifAfterTap ? serifAfterTap : "");

    /// Hides the balloon because the player has tapped another girl.
    public void Hush() => Say("");

    void Say(string next)
    {
        talk?.Stop();
        balloon.Object.Active = false;
        if (next == "") Closed?.Invoke();
        talk = Run(Talk(next, Later));
    }

    /// <param name="words">Shown at once. Null starts with the usual delay.</param>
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
