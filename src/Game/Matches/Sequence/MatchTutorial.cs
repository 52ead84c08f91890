namespace Quorvin.Match.Game.Sequence;

using System.Collections;
using Quorvin.Dialog;
using Quorvin.GUI;
using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;
using Quorvin.Tutorial;
using R3;

/// What is explained in the two matches of the first evening, each lesson at its step of the scripts.
public static class MatchTutorial
{
    const float LightupInterval = 2, ScreenInterval = 2;

    static readonly (string Key, Func<IEnumerator> Lesson)[] PartA =
    [
        ("matchPartAInning1_1", () => Say("matchPartAInning1_1")),
        ("matchPartAInning1_2", ShowScoreboard),
        ("matchPartAInning2_1", ShowPlayers),
        ("matchPartAInning3_1", ShowSpeed),
        ("matchPartAInning6_1", GiveFirstOrder),
        ("matchPartAInning6_4", () => Say("matchPartAInning6_4")),
        ("matchPartAInning7_1", () => Say("matchPartAInning7_1", "matchPartAInning7_2")),
        ("matchPartAInning7_3", () => Say("matchPartAInning7_3")),
        ("matchPartAInning7_10", () => Say("matchPartAInning7_10", "matchPartAInning7_11")),
    ];

    static readonly (string Key, Func<IEnumerator> Lesson)[] PartB = [("matchPartBInning1_1", ShowTools)];

    static bool IsPartB => Sequence.IsTutorial && Scene.TutorialData.IsTutorialProgress(TutorialProgress.MatchPartBStart_2);

    static IEnumerable<Func<IEnumerator>> DueLessons =>
        (Sequence.IsTutorialPartA ? PartA : IsPartB ? PartB : []).Where(moment => IsNow(moment.Key)).Select(moment => moment.Lesson);

    public static bool IsDialogTiming() => DueLessons.Any();
    public static bool IsDramaTiming() => IsNow("PartADrama", "PartBDrama");
    public static bool IsDramaSignTiming() => IsNow("PartADramaSign1", "PartBDramaSign1") || IsNow("PartADramaSign2", "PartBDramaSign2") || IsNow("", "PartBDramaSign3");

    public static IEnumerator ShowTutorialDialogAtGround()
    {
        foreach (var lesson in DueLessons.ToArray()) yield return lesson();
    }

    /// How an order works within a duel: the batter's.
    public static IEnumerator ShowTutorialDialogAtPartAForTactics1(IAtBatViewTutorial view)
    {
        if (!Sequence.IsTutorialPartA || !IsNow("PartADrama")) yield break;
        yield return ChooseOrder(view, "matchPartAInning7_4", "matchPartAInning7_5");
        yield return Say("matchPartAInning7_6");
        yield return LightUp(view.MeetGredObject);
        yield return Say("matchPartAInning7_7", "matchPartAInning7_8", "matchPartAInning7_9");
        yield return UseOrder(view);
    }

    /// The same with the momentum behind it.
    public static IEnumerator ShowTutorialDialogAtPartBForTactics1(IAtBatViewTutorial view)
    {
        if (!IsPartB || !IsNow("PartBDrama")) yield break;
        yield return ChooseOrder(view, "matchPartBInning9_1", "matchPartBInning9_2");
        yield return Say("matchPartBInning9_3", "matchPartBInning9_4");
        yield return UseOrder(view);
    }

    static IEnumerator ChooseOrder(IAtBatViewTutorial view, params string[] keys)
    {
        yield return Say(keys);
        yield return PointAt(view.TutorialTacticItem);
        view.SelectTutorialTactic();
        var blocker = TutorialTapForbiddenDialog.Open(new(Context.Cameras?.GameCutinCamera));
        yield return Wait.Seconds(ScreenInterval);
        blocker?.Close();
    }

    static IEnumerator UseOrder(IAtBatViewTutorial view)
    {
        yield return PointAt(view.UseTacticButton);
        view.Next();
    }

    static IEnumerator ShowScoreboard()
    {
        yield return Say("matchPartAInning1_2");
        yield return LightUp(Context.GameSequence.Scoreboard?.Object);
        yield return Say("matchPartAInning1_3");
    }

    static IEnumerator ShowPlayers()
    {
        yield return Say("matchPartAInning2_1");
        yield return LightUp(DisplayOf<NeoCharacterDisplay>(0));
        yield return Say("matchPartAInning2_2");
        yield return LightUp(DisplayOf<NeoCharacterDisplay>(1));
    }

    static IEnumerator ShowSpeed()
    {
        yield return Say("matchPartAInning3_1");
        yield return LightUp(Context.GameSequence.Speed?.TutorialSpeedButton);
        Context.GameSequence.Speed?.Set(Speed.MaxIndex);
    }

    // There are orders to choose from only while the match stands still.
    static IEnumerator GiveFirstOrder()
    {
        yield return Say("matchPartAInning6_1", "matchPartAInning6_2", "matchPartAInning6_3");
        Speed.Stop();
        try
        {
            yield return new LayoutWait(() => Panel?.TutorialItem != null, "There was no order to choose");
            if (Panel is not { TutorialItem: { } item } panel) yield break;
            yield return PointAt(item);
            panel.SelectTutorialItem();
        }
        finally { Speed.Play(); }
    }

    static IEnumerator ShowTools()
    {
        yield return Say("matchPartBInning1_1", "matchPartBInning1_2");
        yield return LightUp(Context.GameSequence.ConfigButton?.Object);
        yield return Say("matchPartBInning1_3");
        yield return LightUp(Context.GameSequence.Speed?.TutorialForcusToggle);
        yield return Say("matchPartBInning1_4");
        yield return LightUp(DisplayOf<NeoTideMeterDisplay>(0));
        yield return Say("matchPartBInning1_5");
    }

    static ITutorialTactics? Panel => NeoMatchGadgetController.Get<ITutorialTactics>().FirstOrDefault();

    static SceneObject? DisplayOf<T>(int place) where T : Component, NeoMatchUiGadget => NeoMatchGadgetController.Get<T>().ElementAtOrDefault(place)?.Object;

    static bool IsNow(string inPartA, string inPartB) => Sequence.IsTutorialPartA ? IsNow(inPartA) : IsPartB && IsNow(inPartB);

    static bool IsNow(string key)
    {
        if (key == "") return false;
        if (MatchTutorialScenarioIndex.I?.GetIndex(key) is { } step and not MatchTutorialScenarioIndex.Never) return step == Sequence.LogicCore.Simulator!.processCount;
        Log.ErrorOnce($"'{key}' has no step in the match and is left out");
        return false;
    }

    static IEnumerator Say(params string[] keys)
    {
        yield return TutorialCommentaryDialog.Ask(
            [.. keys.Select(key => new CommentaryData(key, CommentaryPattern.String, true, false, CommentaryPosition.Upside, false))], createDialogOnLoadingScreen: true);
    }

    static IEnumerator PointAt(SceneObject target)
    {
        yield return TutorialGuideFingerDialog.Ask(
            new() { target = target, direction = GuideFingerData.Direction.Down, removeButtonEventListener = true }, createDialogOnLoadingScreen: true);
    }

    /// Shines above the darkened screen for a while. A picture does: a copy of a display would take its place.
    static IEnumerator LightUp(SceneObject? part)
    {
        if (!part.Alive() || !part.ActiveInTree) yield break;
        var picture = LiftedPicture.Of(part, part.Parent!).Object;
        TutorialGuideFingerDialog.Ask(new() { target = picture, isLightupOnly = true }, createDialogOnLoadingScreen: true);
        yield return Wait.Seconds(LightupInterval);
        (DialogManager.FrontDialog as TutorialGuideFingerDialog)?.Close();
        picture.Destroy();
    }
}
