/*
 * Fills a sliding panel with one tactic and passes a press of the unlock button to the callback
 * that came with it. Show stores the argument first, because the setters it then calls read the
 * tactic through Information. Each setter derives its part afresh from the player's data, so a
 * later Show replaces what an earlier one left. The panel sends no request itself: Unlock only
 * hands over the node id.
 */
using System.Numerics;
using static Quorvin.Scene.TacticsTree.TacticsCommon;

namespace Quorvin.Scene.TacticsTree;

/// The details of one tactic: its effect, its conditions, and the button that unlocks it.
public sealed class TacticsDetailOverlay : TacticsOverlay
{
    public sealed record Argument(TacticInformation Information, Action<int> OnExecuteUnlocking);

    const float Gap = 10;

    static readonly (string Type, int Id) PlaybookPage = ("PointResource::PieceOfWisdom", 10);

    Argument? argument;

    [Layout] readonly TabController tidalSwitch = null!;
    [Layout] readonly ScrollView scrollRectRoot = null!;
    [Layout] readonly Text textWisdom = null!, textTitle = null!, textDescription = null!, textEffect = null!, textCondition = null!, alertText = null!,
        textNotInteractable = null!, adviceText = null!;
    [Layout] readonly SceneObject advice = null!, alertObject = null!, price = null!, buttonUnlockNotInteractable = null!;
    [Layout] readonly Button buttonUnlock = null!;
    [Layout] readonly RoutesButton routesButton = null!;

    /// <summary>
    /// Valid only after the first Show, because argument is null until then.
    /// </summary>
    TacticInformation Information => argument!.Information;

    protected override void OnCreated()
    {
        base.OnCreated();
        // The handlers are attached once and read the current argument when pressed, so they serve
        // whichever tactic was shown last.
        buttonUnlock.OnOneClick(Unlock);
        tidalSwitch.AddTabClickAction(0, () => SetDescription(false));
        tidalSwitch.AddTabClickAction(1, () => SetDescription(true));
    }

    public void Show(Argument argument)
    {
        this.argument = argument;
        textTitle.Value = Information.Level < 1 ? Information.Title : $"{Information.Title} <color=accent.300>★{Information.Level}</color>";
        SetTidal();
        textWisdom.Value = $"{Player.User.User?.pieceOfWisdom:N0}/{Information.RequiredWisdom:N0}";
        textWisdom.Color = Theme.Color(HasEnoughWisdom(Information) ? "ink.text" : "danger.text");
        price.Active = !Information.IsUnlocked;
        SetAdvice();
        SetCondition();
        SetAlertText();
        SetUnlockButton();
        SlideIn();
    }

    void SetTidal()
    {
        var tabs = tidalSwitch.Object;
        tabs.Active = Information.TidalTactic != null;
        // Show fills the description nowhere else, so it relies on the action of the first tab
        // here, even when the tabs are hidden.
        tidalSwitch.SetTab(0);
        var rect = scrollRectRoot.Rect;
        // The text gets the height that the tabs leave free. In a parent 500 high, tabs of 60
        // leave 500 - 10 - 60 = 430, and without them it is 490.
        rect.Size = new(rect.Width, tabs.Parent!.Rect.Height - Gap - (tabs.Active ? tabs.Rect.Height : 0));
        scrollRectRoot.NormalizedPosition = Vector2.One;
    }

    void SetDescription(bool tidal)
    {
        // A tab action that comes before the first Show has no tactic to describe.
        if (argument == null) return;
        var tactic = Master.Tactic.Get(Information.TacticId);
        (textDescription.Value, textEffect.Value) = tidal && Information.TidalTactic is { } boosted
            ? (boosted.description, boosted.effectDescription)
            : (tactic?.description ?? "", tactic?.effectDescription ?? "");
    }

    void SetAdvice()
    {
        // Null for an unknown tactic, and also for one that TacticFit ties to no ability.
        string? fit = Master.Tactic.Get(Information.TacticId) is { } tactic ? TacticFit.Of(tactic)?.Words : null;
        // For the tactic to aim for next, the text is the recommendation with the fitting girl
        // below it, or the general words when there is no such girl. Another tactic shows just its
        // girl, and without one the empty text hides the advice.
        adviceText.Value = NextGoal?.id != Information.NodeId ? fit ?? "" : fit == null ? Localize.I.Get("TacticsForAll")
            : $"{Localize.I.Get("TacticsBest")}\n{fit}";
        advice.Active = !Information.IsUnlocked && adviceText.Value != "";
    }

    void SetCondition()
    {
        List<string> lines = [];
        // A required rank of 1 or less is not listed as a condition.
        if (Information.RequiredYouthRank > 1)
            lines.Add(Localize.I.Format(IsEnoughYouthRank(Information) ? "TacticsConditionYouthRank" : "TacticsConditionYouthRankNotEnough",
                Information.RequiredYouthRank, Player.User.User?.youthRank ?? 0));
        foreach (int id in Information.ParentNodeIds)
            if (Master.TacticNode.GetByNodeId(id) is { } parent && Master.Tactic.Get(parent.tacticId) is { } tactic)
                lines.Add(Localize.I.Format(IsUnlocked(id) ? "TacticsConditionParentUnlocked" : "TacticsConditionParentUnlockedNotEnough",
                    tactic.level < 1 ? tactic.title : $"{tactic.title} ★{tactic.level}"));
            else Log.Error("The node before this one doesn't exist");
        textCondition.Value = string.Join('\n', lines);
    }

    // Names the first unmet condition above the list. A missing price needs no explanation.
    void SetAlertText()
    {
        // Parents come before rank, so when both are unmet the alert names the parents. If neither
        // is missing, the list of conditions is hidden together with the alert.
        string missing = Information.IsUnlocked ? "" : !AreParentsUnlocked(Information) ? "TacticsNotSatisfiedCondition"
            : !IsEnoughYouthRank(Information) ? "TacticsNotSatisfiedYouthRank" : "";
        alertObject.Active = textCondition.Object.Active = missing != "";
        if (missing != "") alertText.Value = Localize.I.Get(missing);
    }

    void SetUnlockButton()
    {
        bool possible = CanUnlock(Information);
        // This ignores rank and pages. Such a tactic never gets the inactive button: when it can't
        // be unlocked yet, the routes button is given the required pages and, if the rank is too
        // low, the text about earning rank.
        bool isNext = !Information.IsUnlocked && AreParentsUnlocked(Information);
        (buttonUnlock.Object.Active, buttonUnlockNotInteractable.Active, routesButton.Object.Active) = (possible, !possible && !isNext, false);
        if (isNext) routesButton.ShowUnlessEnough(buttonUnlock, [(PlaybookPage.Type, PlaybookPage.Id, Information.RequiredWisdom)],
            wayToPlay: IsEnoughYouthRank(Information) ? null : "TacticsEarnRank");
        textNotInteractable.Value = Localize.I.Get(Information.IsUnlocked ? "TacticsKnown" : "TacticsUnlockConfirmOK");
    }

    void Unlock()
    {
        // The callback returns nothing, so the panel slides out without waiting for an outcome.
        argument!.OnExecuteUnlocking(Information.NodeId);
        SlideOut();
    }
}
