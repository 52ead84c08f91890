namespace Quorvin.Match.Game.Sequence;

using System.Collections;
using Quorvin.Dialog;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;
using Quorvin.Tutorial;
using R3;

/// The lessons of the first match, each at its step of the scripts. Between them, the match asks as usual.
public static class MatchTutorial
{
    /// At these steps the player may also go on without an order.
    static readonly string[] Trusting = ["matchPartAInning2_1", "matchPartAInning5_2", "matchPartAInning7_1", "matchPartAInning8_1",
        "matchPartAInning9_2", "matchPartAInning9_1"];

    static readonly (string Key, Func<IEnumerator> Lesson)[] Lessons =
    [
        ("matchPartAInning6_1", () => GiveOrder("matchPartAInning6_1")),
        ("matchPartAInning3_1", ShowSpeed),
        ("matchPartAInning5_3", SeeSign),
        .. Trusting.Select(key => (key, (Func<IEnumerator>)(() => Ask(key)))),
    ];

    /// The button for it has been explained.
    public static bool KnowsSpeed =>
        !Sequence.IsTutorial || Context.LogicCore.Simulator?.processCount >= MatchTutorialScenarioIndex.I?.GetIndex("matchPartAInning3_1");

    /// The first minutes only show the field. Details about the players appear after the first order.
    public static bool IsOpening =>
        Sequence.IsTutorial && !(Context.LogicCore.Simulator?.processCount > MatchTutorialScenarioIndex.I?.GetIndex("matchPartAInning6_1"));

    /// The first question with cards that show the strength of batter and pitcher.
    public static bool BringsRanks => Sequence.IsTutorial && IsNow("matchPartAInning2_1");

    /// Between two lessons, little happens that the player has to see.
    public static bool TakesTime => IsOpening || IsDialogTiming();

    /// This play happens without an order, but the story refers to it later. So it is shown at any speed.
    public static bool IsToBeSeen => Sequence.IsTutorial && IsNow("matchPartAInning5_3");

    static IEnumerable<Func<IEnumerator>> DueLessons =>
        (Sequence.IsTutorial ? Lessons : []).Where(moment => IsNow(moment.Key)).Select(moment => moment.Lesson);

    public static bool IsDialogTiming() => DueLessons.Any();

    public static bool IsDramaTiming() => Sequence.IsTutorial && IsNow("PartADrama");

    public static IEnumerator ShowTutorialDialogAtGround()
    {
        Context.Displays.TeamMember?.Hush();    // the announcer would cover what she says
        foreach (var lesson in DueLessons.ToArray()) yield return lesson();
    }

    /// A duel is decided by a card, too. Its plate explains itself.
    public static IEnumerator ShowTutorialDialogAtPartAForTactics1(IAtBatViewTutorial view)
    {
        if (!IsDramaTiming() || view.TutorialItems.InChildren<TacticsItem>() == null) yield break;
        int chosen = 0;
        yield return PointAt(view.TutorialItems, null, GuideFingerData.Direction.Around, then: place => chosen = place);
        view.SelectTutorialItem(chosen);
    }

    static IEnumerator ShowSpeed()
    {
        if (Context.Displays.Speed is not { } speed) yield break;
        yield return Explain(speed.TutorialButtons, "matchPartAInning3_1", CommentaryPosition.Right,
            readable: [.. Board, .. Cards, .. new[] { Context.Displays.TeamMember?.Object }.OfType<SceneObject>()]);
    }

    /// After the first match, the player may stop the match herself. The match waits until she has done so once and got her
    /// cards.
    public static IEnumerator ShowCall()
    {
        if (Context.Displays.Speed is not { CallButton: { ActiveInTree: true } button }) yield break;
        Context.Displays.TeamMember?.Hush();
        yield return PointAt(button, "matchOwnCall", GuideFingerData.Direction.Up, then: _ => Speed.CallByHand());
    }

    /// The match goes on meanwhile.
    static IEnumerator Remark(string words)
    {
        Context.Displays.Announcer?.SayNow(Localize.I.Get(words));
        yield break;
    }

    /// The captain only scratches her nose. The team takes it for a sign, which the story explains later.
    static IEnumerator SeeSign()
    {
        if (Context.Sequence is not { } sequence) yield break;
        var itch = Layouts.Get("Match/Itch").Copy(sequence.CutInParent);
        yield return PointAt(itch, "matchPartAInning5_4", GuideFingerData.Direction.Beside, inSight: [.. Board], announcer: CommentaryPosition.Upside);
        itch.Destroy();
        yield return Remark("matchPartAInning5_3");
        if (sequence.Ask(() => StageDirector.GetSupposedSign(sequence.CutInParent)) is { } scene)
            yield return sequence.Interludes.PlayLocked(scene);
        yield return sequence.Interludes.Tell(new(Localize.I.Get("matchSupposedSign"), Below: Localize.I.Get("matchSupposedSignTold")));
        // Stored as an order, so that the result of the next play mentions it.
        Context.GameData!.OrderTally.Add(new(Master.Tactic.First(order => order.groupId == TacticGroup.ScratchNose), Context.AtBat));
    }

    /// The match stays stopped until the player gives an order, or goes on to save energy. If she can't pay for one that helps, she
    /// isn't asked, and the match has already told her so.
    static IEnumerator Ask(string words)
    {
        if (!OrderMenu.ForAll().IsWorthAStop) yield break;
        yield return StopForCards();
        yield return Explain([Panel?.TutorialItems], words, readable: [.. Board]);
    }

    // The cards with orders only exist while the match is stopped.
    static IEnumerator StopForCards()
    {
        Speed.Stop();
        yield return new LayoutWait(() => Panel?.TutorialItems != null, "There was no order to choose");
        yield return null;      // waits until the cards are in place
    }

    static IEnumerator GiveOrder(string words)
    {
        try
        {
            yield return StopForCards();
            if (Panel is not { TutorialItems: { } items } panel) yield break;
            int chosen = 0;
            yield return PointAt(items, words, GuideFingerData.Direction.Around, inSight: [.. Board], then: place => chosen = place,
                announcer: CommentaryPosition.Upside);
            panel.SelectTutorialItem(chosen);
        }
        finally { Speed.Play(); }
    }

    /// The displays that matter for an order: score, outs, runners, and the remaining energy.
    static IEnumerable<SceneObject> Board => new Component?[]
    {
        Context.Displays.SimpleScoreboard, NeoMatchGadgetController.Get<NeoOperationCostDisplay>().FirstOrDefault(energy => energy.Object.ActiveInTree),
    }.OfType<Component>().Select(display => display.Object);

    static IEnumerable<SceneObject> Cards => NeoMatchGadgetController.Get<NeoCharacterDisplay>().Select(card => card.Object);

    static ITutorialTactics? Panel => NeoMatchGadgetController.Get<ITutorialTactics>().FirstOrDefault();

    static bool IsNow(string key)
    {
        if (MatchTutorialScenarioIndex.I?.GetIndex(key) is { } step and not MatchTutorialScenarioIndex.Never)
            return Context.LogicCore.Simulator!.processCount == step;
        Log.ErrorOnce($"'{key}' has no step in the match and is left out");
        return false;
    }

    /// Highlights the parts that the guide talks about. If the player answers by clicking one of their buttons, the button is
    /// pressed.
    static IEnumerator Explain(IEnumerable<SceneObject?> parts, string key, CommentaryPosition place = CommentaryPosition.Upside,
        IReadOnlyList<SceneObject>? readable = null)
    {
        SceneObject[] seen = [.. parts.OfType<SceneObject>().Where(part => part.ActiveInTree)];
        List<CommentaryData> pages = [CommentaryData.Words(key, position: place) with { Readable = readable ?? [] }];
        if (seen.Length > 0) pages.Insert(0, CommentaryData.Parts(seen));
        var pointer = World.Current.Pointer;
        bool isPressed = false;
        yield return TutorialCommentaryDialog.Ask(pages, _ => isPressed = World.Current.RealTime == pointer.LastClickTime, createDialogOnLoadingScreen: true);
        yield return null;      // waits until the pointer is over the part that was below the text
        if (isPressed && pointer.Over?.InParents<Button>() is { } button) pointer.Tap(button.Object);
    }

    static IEnumerator PointAt(SceneObject target, string? words, GuideFingerData.Direction direction = GuideFingerData.Direction.Down,
        IReadOnlyList<SceneObject>? inSight = null,
        Action<int>? then = null, CommentaryPosition announcer = CommentaryPosition.Bottom)
    {
        yield return TutorialGuideFingerDialog.Ask(
            new()
            {
                target = target, words = words, announcer = announcer, inSight = inSight ?? [], readable = [.. Cards],
                direction = direction, removeButtonEventListener = true,
            }, then, createDialogOnLoadingScreen: true);
    }
}
