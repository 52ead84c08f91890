namespace Quorvin.Match.Game.Sequence;

using System.Collections;
using Quorvin.Dialog;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;
using Quorvin.Tutorial;
using R3;

/// What is explained in the two matches of the first evening, each lesson at its step of the scripts.
public static class MatchTutorial
{
    const int StepsOfAtBat = 2; // of the simulator

    /// Here the players may be trusted as well, and the match goes on without an order.
    static readonly string[] Trusting = ["matchPartAInning6_2", "matchPartAInning5_2", "matchPartAInning8_1", "matchPartAInning9_2", "matchPartAInning9_1"];

    /// The same without a word: she knows by now what the cards are for.
    static readonly string[] Silent = ["matchPartAInning5_1", "matchPartAInning6_3", "matchPartAInning7_2", "matchPartAInning8_2", "matchPartAInning9_3"];

    static readonly (string Key, Func<IEnumerator> Lesson)[] PartA =
    [
        ("matchPartAInning6_1", () => GiveOrder("matchPartAInning6_1")),
        ("matchPartAInning3_1", ShowSpeed),
        ("matchPartAInning2_1", () => GiveOrder("matchPartAInning2_1")),
        ("matchPartAInning5_3", SeeSign),
        ("matchPartAInning7_1", () => Remark("matchPartAInning7_1")),
        .. Trusting.Select(key => (key, (Func<IEnumerator>)(() => Ask(key)))),
        .. Silent.Select(key => (key, (Func<IEnumerator>)OnlyStop)),
    ];

    static readonly (string Key, Func<IEnumerator> Lesson)[] PartB =
    [
        ("matchPartBInning2_1", ShowCall),
        ("matchPartBInning2_2", PraiseChoice),
        ("matchPartBInning3_1", OnlyStop),
        ("matchPartBInning4_1", OnlyStop),
        ("matchPartBInning5_1", OnlyStop),
        ("matchPartBInning7_3", () => Remark("matchPartBInning7_3")),
        ("matchPartBInning7_1", OnlyStop),
        ("matchPartBInning7_2", OnlyStop),
        ("matchPartBInning8_1", OnlyStop),
        ("matchPartBInning8_2", OnlyStop),
    ];

    /// She has been shown the button for it.
    public static bool KnowsSpeed =>
        !Sequence.IsTutorialPartA || Context.LogicCore.Simulator?.processCount >= MatchTutorialScenarioIndex.I?.GetIndex("matchPartAInning3_1");

    /// The first minutes are for the field. What tells more of the players comes once she has given an order.
    public static bool IsOpening =>
        Sequence.IsTutorialPartA && !(Context.LogicCore.Simulator?.processCount > MatchTutorialScenarioIndex.I?.GetIndex("matchPartAInning6_1"));

    /// Nobody has ordered it, and the story comes back to it: it is to be seen, however fast she watches.
    public static bool IsToBeSeen => Sequence.IsTutorialPartA && IsNow("matchPartAInning5_3");

    /// The half that begins has neither a lesson nor a run. The rival's pass unseen, her own fast.
    public static bool IsQuiet => Sequence.IsTutorial && MatchTutorialScenarioIndex.I is { } index
        && (Sequence.IsTutorialPartA ? index.quietHalvesA : IsPartB ? index.quietHalvesB : []).Contains(Context.LogicCore.Simulator!.processCount);

    /// The first match has shown how orders are given. In the second she finds the way herself.
    public static bool IsLeftToPlayer => IsPartB;

    public static bool MustOrder => Sequence.IsTutorialPartA && !Trusting.Concat(Silent).Any(IsNow);

    static bool IsPartB => Sequence.IsTutorial && Scene.TutorialData.IsTutorialProgress(TutorialProgress.MatchPartBStart_2);

    static IEnumerable<Func<IEnumerator>> DueLessons =>
        (Sequence.IsTutorialPartA ? PartA : IsPartB ? PartB : []).Where(moment => IsNow(moment.Key)).Select(moment => moment.Lesson);

    public static bool IsDialogTiming() => DueLessons.Any();

    /// A question that she answers herself or leaves to her players.
    public static bool Asks => DueLessons.Any(lesson => lesson == OnlyStop || lesson == ShowCall) || IsFollowedUp;

    /// Her order in the seventh inning has brought the next batter two runners.
    static bool IsFollowedUp => IsPartB && StepsSince("matchPartBInning7_2") == StepsOfAtBat && Context.AtBat.AfterGameSituation.NumOfBaseRunner > 1;

    public static bool IsDramaTiming() => Sequence.IsTutorialPartA ? IsNow("PartADrama") : IsPartB && (IsNow("PartBDrama1") || IsNow("PartBDrama2"));

    public static IEnumerator ShowTutorialDialogAtGround()
    {
        Context.Displays.TeamMember?.Hush();    // the announcer would stand on her words
        foreach (var lesson in DueLessons.ToArray()) yield return lesson();
    }

    /// One new thing at a time: the momentum comes when she has given orders on her own.
    public static bool KnowsMomentum => !Sequence.IsTutorial || IsPartB && StepsSince("matchPartBInning7_2") >= 0;

    /// What the grid of a duel tells: the cards change it while she points at them.
    public static IEnumerator ShowTutorialDialogAtPartAForTactics1(IAtBatViewTutorial view)
    {
        if (!Sequence.IsTutorialPartA || !IsNow("PartADrama") || view.TutorialItems.InChildren<TacticsItem>() == null) yield break;
        int chosen = 0;
        yield return PointAt(view.TutorialItems, "matchPartAInning7_4", GuideFingerData.Direction.Around, readable: [view.MeetGredObject, .. view.Plates], then: place => chosen = place, isBright: true);
        view.SelectTutorialItem(chosen);
    }

    /// The match waits for her here, and its own banner says why.
    static IEnumerator OnlyStop() { yield break; }

    static IEnumerator ShowSpeed()
    {
        if (Context.Displays.Speed is not { } speed) yield break;
        yield return PointAt(speed.TutorialSpeedButton, "matchPartAInning3_1", GuideFingerData.Direction.Beside, announcer: CommentaryPosition.Right);
        speed.ToggleSpeed();
    }

    /// The match goes on meanwhile.
    static IEnumerator Remark(string words)
    {
        Context.Displays.Announcer?.SayNow(Localize.I.Get(words));
        yield break;
    }

    /// The girl whom she has put in the line-up has just batted. After a bunt there is nothing to praise yet.
    static IEnumerator PraiseChoice()
    {
        if (Context.GameData!.playerScore > 0) yield return Remark("matchPartBInning2_2");
    }

    /// Nobody is asked here: the girls believe they have their sign, and the story afterwards tells what it was.
    static IEnumerator SeeSign()
    {
        yield return Remark("matchPartAInning5_3");
        if (Context.Sequence is { } sequence && sequence.Ask(() => StageDirector.GetSupposedSign(sequence.CutInParent)) is { } scene)
            yield return sequence.Interludes.PlayLocked(scene);
    }

    /// Her own press stops the match, and the cards need no more words. Who has pressed there before is only asked.
    static IEnumerator ShowCall()
    {
        if (!HasCards || Speed.HasCalled || Context.Displays.Speed is not { } speed) yield break;
        yield return PointAt(speed.TutorialCallButton, "matchPartBInning2_1", GuideFingerData.Direction.Up);
        yield return StopForCards();
    }

    public static bool HasCards => OrderMenu.ForAll().HasChoice;

    /// The match stands still until she has given an order or goes on to save her energy.
    static IEnumerator Ask(string words)
    {
        if (!HasCards) yield break;
        yield return StopForCards();
        var pointer = World.Current.Pointer;
        bool isPressed = false;
        yield return Explain(Panel?.TutorialItems, words, then: () => isPressed = World.Current.RealTime == pointer.LastClickTime);
        yield return null;      // until the pointer is over what lay below the words
        // Who has answered the words by a click on a card meant the card.
        if (isPressed && pointer.Over?.InParents<Button>() is { } button) pointer.Tap(button.Object);
    }

    // There are orders to choose from only while the match stands still.
    static IEnumerator StopForCards()
    {
        Speed.Stop();
        yield return new LayoutWait(() => Panel?.TutorialItems != null, "There was no order to choose");
        yield return null;      // until the cards lie side by side
    }

    static IEnumerator GiveOrder(string words)
    {
        try
        {
            yield return StopForCards();
            if (Panel is not { TutorialItems: { } items } panel) yield break;
            int chosen = 0;
            yield return PointAt(items, words, GuideFingerData.Direction.Around, inSight: [.. Board], then: place => chosen = place, announcer: CommentaryPosition.Upside);
            panel.SelectTutorialItem(chosen);
        }
        finally { Speed.Play(); }
    }

    /// What decides about an order: score, outs and runners, and the energy that is left.
    static IEnumerable<SceneObject> Board => new Component?[]
    {
        Context.Displays.SimpleScoreboard, NeoMatchGadgetController.Get<NeoOperationCostDisplay>().FirstOrDefault(energy => energy.Object.ActiveInTree),
    }.OfType<Component>().Select(display => display.Object);

    static IEnumerable<SceneObject> Cards => NeoMatchGadgetController.Get<NeoCharacterDisplay>().Select(card => card.Object);

    static ITutorialTactics? Panel => NeoMatchGadgetController.Get<ITutorialTactics>().FirstOrDefault();

    static bool IsNow(string key) => StepsSince(key) == 0;

    static int? StepsSince(string key)
    {
        if (MatchTutorialScenarioIndex.I?.GetIndex(key) is { } step and not MatchTutorialScenarioIndex.Never)
            return Context.LogicCore.Simulator!.processCount - step;
        Log.ErrorOnce($"'{key}' has no step in the match and is left out");
        return null;
    }

    /// With what she speaks of in the light, and her words on the other side of the screen.
    static IEnumerator Explain(SceneObject? part, string key, Action then)
    {
        if (part?.ActiveInTree != true) part = null;
        var place = part?.Rect.Middle.Y < Screen.Height / 2 ? CommentaryPosition.Bottom : CommentaryPosition.Upside;
        List<CommentaryData> pages = [CommentaryData.Words(key, position: place)];
        if (part != null) pages.Insert(0, CommentaryData.Parts([part, .. Board]));
        yield return TutorialCommentaryDialog.Ask(pages, _ => then(), createDialogOnLoadingScreen: true);
    }

    static IEnumerator PointAt(SceneObject target, string? words, GuideFingerData.Direction direction = GuideFingerData.Direction.Down,
        IReadOnlyList<SceneObject>? inSight = null, IEnumerable<SceneObject>? readable = null,
        Action<int>? then = null, CommentaryPosition announcer = CommentaryPosition.Bottom, bool isBright = false)
    {
        yield return TutorialGuideFingerDialog.Ask(
            new()
            {
                target = target, words = words, announcer = announcer, inSight = inSight ?? [], readable = [.. readable ?? Cards],
                direction = direction, isBright = isBright, removeButtonEventListener = true,
            }, then, createDialogOnLoadingScreen: true);
    }
}
