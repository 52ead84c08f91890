namespace Quorvin.Match.Game.Sequence;

using System.Collections;
using Quorvin.Dialog;
using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;
using Quorvin.Tutorial;
using R3;

/// What is explained in the two matches of the first evening, each lesson at its step of the scripts.
public static class MatchTutorial
{
    const float ScreenInterval = 1;

    static readonly (string Key, Func<IEnumerator> Lesson)[] PartA =
    [
        ("matchPartAInning1_2", ShowScoreboard),
        ("matchPartAInning2_1", ShowPlayers),
        ("matchPartAInning6_1", () => GiveOrder("matchPartAInning6_1")),
        ("matchPartAInning3_1", ShowSpeed),
    ];

    static readonly (string Key, Func<IEnumerator> Lesson)[] PartB = 
    [
        ("matchPartBInning1_1", ShowTools),
        ("matchPartBInning4_1", () => Explain([Context.Displays.SimpleScoreboard?.Object], "matchPartBInning4_1")),
        ("matchPartBInning7_1", () => Explain([Context.Displays.SimpleScoreboard?.Object], "matchPartBInning7_1")),
    ];

    /// She has been shown the button for it.
    public static bool KnowsSpeed =>
        !Sequence.IsTutorialPartA || Context.LogicCore.Simulator?.processCount >= MatchTutorialScenarioIndex.I?.GetIndex("matchPartAInning3_1");

    /// The half that begins has neither a lesson nor a run.
    public static bool IsQuiet => Sequence.IsTutorial && MatchTutorialScenarioIndex.I is { } index
        && (Sequence.IsTutorialPartA ? index.quietHalvesA : IsPartB ? index.quietHalvesB : []).Contains(Context.LogicCore.Simulator!.processCount);

    /// The first match has shown how orders are given. In the second she finds the way herself.
    public static bool IsLeftToPlayer => IsPartB;

    static bool IsPartB => Sequence.IsTutorial && Scene.TutorialData.IsTutorialProgress(TutorialProgress.MatchPartBStart_2);

    static IEnumerable<Func<IEnumerator>> DueLessons =>
        (Sequence.IsTutorialPartA ? PartA : IsPartB ? PartB : []).Where(moment => IsNow(moment.Key)).Select(moment => moment.Lesson);

    public static bool IsDialogTiming() => DueLessons.Any();
    public static bool IsDramaTiming() => IsNow("PartADrama", "PartBDrama");
    public static bool IsDramaSignTiming() =>
        IsNow("PartADramaSign1", "PartBDramaSign1") || IsNow("PartADramaSign2", "PartBDramaSign2") || IsNow("", "PartBDramaSign3");

    public static IEnumerator ShowTutorialDialogAtGround()
    {
        foreach (var lesson in DueLessons.ToArray()) yield return lesson();
    }

    /// How an order works within a duel: the batter's.
    public static IEnumerator ShowTutorialDialogAtPartAForTactics1(IAtBatViewTutorial view)
    {
        if (!Sequence.IsTutorialPartA || !IsNow("PartADrama")) yield break;
        yield return ChooseOrder(view, "matchPartAInning7_4");
        yield return UseOrder(view, "matchPartAInning7_6");
    }

    /// The last word of the second match is hers.
    public static IEnumerator ShowTutorialDialogAtPartBForTactics1(IAtBatViewTutorial view)
    {
        if (IsPartB && IsNow("PartBDrama")) yield return Speak(CommentaryPosition.Bottom, [], ["matchPartBInning9_1"], inSight: view.MeetGredObject);
    }

    static IEnumerator ChooseOrder(IAtBatViewTutorial view, string words)
    {
        int chosen = 0;
        yield return PointAt(view.TutorialItems, words, inSight: view.MeetGredObject, then: place => chosen = place);
        view.SelectTutorialItem(chosen);
        var blocker = TutorialTapForbiddenDialog.Open(new(Context.Cameras?.GameCutinCamera));
        yield return Wait.Seconds(ScreenInterval);
        blocker?.Close();
    }

    static IEnumerator UseOrder(IAtBatViewTutorial view, string words)
    {
        yield return PointAt(view.UseTacticButton, words, GuideFingerData.Direction.Beside, inSight: view.MeetGredObject);
        view.Next();
    }

    static IEnumerator ShowScoreboard() => Explain([Context.Displays.Scoreboard?.Object], "matchPartAInning1_2");
    static IEnumerator ShowPlayers() => Explain([DisplayOf<NeoCharacterDisplay>(0), DisplayOf<NeoCharacterDisplay>(1)], "matchPartAInning2_1");

    static IEnumerator ShowSpeed()
    {
        if (Context.Displays.Speed is not { } speed) yield break;
        yield return PointAt(speed.TutorialSpeedButton, "matchPartAInning3_1", GuideFingerData.Direction.Up);
        speed.ToggleSpeed();
        Speed.Play();       // until here she could watch what had become of her order
    }

    // There are orders to choose from only while the match stands still.
    static IEnumerator GiveOrder(string words)
    {
        Speed.Stop();
        try
        {
            yield return new LayoutWait(() => Panel?.TutorialItems != null, "There was no order to choose");
            if (Panel is not { TutorialItems: { } items } panel) yield break;
            int chosen = 0;
            yield return PointAt(items, words, inSight: Context.Displays.SimpleScoreboard?.Object, then: place => chosen = place);
            panel.SelectTutorialItem(chosen);
        }
        finally { Speed.Play(); }
    }

    static IEnumerator ShowTools()
    {
        yield return Explain([Context.Displays.Speed?.TutorialFocusToggle, Context.Displays.ConfigButton?.Object], "matchPartBInning1_1");
        yield return Explain([DisplayOf<NeoTideMeterDisplay>(0)], "matchPartBInning1_4");
    }

    static ITutorialTactics? Panel => NeoMatchGadgetController.Get<ITutorialTactics>().FirstOrDefault();

    static SceneObject? DisplayOf<T>(int place) where T : Component, NeoMatchUiGadget => NeoMatchGadgetController.Get<T>().ElementAtOrDefault(place)?.Object;

    static bool IsNow(string inPartA, string inPartB) => Sequence.IsTutorialPartA ? IsNow(inPartA) : IsPartB && IsNow(inPartB);

    static bool IsNow(string key)
    {
        if (key == "") return false;
        if (MatchTutorialScenarioIndex.I?.GetIndex(key) is { } step and not MatchTutorialScenarioIndex.Never)
            return step == Context.LogicCore.Simulator!.processCount;
        Log.ErrorOnce($"'{key}' has no step in the match and is left out");
        return false;
    }

    /// With what she speaks of in the light, and her words on the other side of the screen.
    static IEnumerator Explain(SceneObject?[] parts, params string[] keys)
    {
        SceneObject[] seen = [.. parts.OfType<SceneObject>().Where(part => part.Alive() && part.ActiveInTree)];
        return Speak(seen is [var first, ..] && first.Rect.Middle.Y < Screen.Height / 2 ? CommentaryPosition.Bottom : CommentaryPosition.Upside, seen, keys);
    }

    static IEnumerator Speak(CommentaryPosition place, SceneObject[] parts, string[] keys, SceneObject? inSight = null)
    {
        var pages = keys.Select(key => CommentaryData.Words(key, position: place, inSight: inSight));
        if (parts.Length > 0) pages = pages.Prepend(CommentaryData.Parts(parts));
        yield return TutorialCommentaryDialog.Ask([.. pages], createDialogOnLoadingScreen: true);
    }

    static IEnumerator PointAt(SceneObject target, string? words, GuideFingerData.Direction direction = GuideFingerData.Direction.Down,
        SceneObject? inSight = null, Action<int>? then = null)
    {
        yield return TutorialGuideFingerDialog.Ask(
            new() { target = target, words = words, inSight = inSight, direction = direction, removeButtonEventListener = true }, then,
            createDialogOnLoadingScreen: true);
    }
}
