/*
 * Shows the slips in two layouts: before the journey with a progress title and a guide, and on the
 * way with the order and tool buttons. Show fills the view from the argument, and clicks leave
 * through callbacks that the dialog sets.
 */
using Quorvin.Adventure;
using Quorvin.Tutorial;

namespace Quorvin.Dialog.AdventureScoutEventDialog;

/// The slips to choose from.
public sealed class ScoutPolicyView : Component
{
    const int GuidePages = 2;

    [Layout] readonly List<ScoutPolicyElementView> elementViews = [];
    [Layout] readonly Text titleText = null!, pointsText = null!, pointsWords = null!, skipText = null!;
    [Layout] readonly Button closeButton = null!, helpButton = null!, skipButton = null!;
    [Layout] readonly SceneObject orderButtonObj = null!, slips = null!;
    [Layout] readonly SupportItemButtonUnit supportItemButtonUnit = null!;

    public Action<AdventureScoutPolicyContent>? OnSelect { get; set; }
    public Action? OnClose { get; set; }
    public Action? OnSkip { get; set; }
    /// <summary>
    /// Passed straight on to the tool button; this view keeps no copy.
    /// </summary>
    public Action? OnUseSupportItem { set => supportItemButtonUnit.OnUseSupportItem = value; }

    protected override void OnCreated()
    {
        // These callbacks are looked up at the click, so they can be set after creation.
        closeButton.OnOneClick(() => OnClose?.Invoke());
        skipButton.OnOneClick(() => OnSkip?.Invoke());
        helpButton.OnOneClick(() => ShowGuide(true));
    }

    public void Show(AdventureScoutEventDialog.Argument argument)
    {
        Object.Active = true;
        titleText.Value = argument.firstScout
            ? Localize.I.Format("OrivelleAdventureFirstScoutTitle", argument.scoutCount, AdventureManager.I.FirstScouts.Length)
            : Localize.I.Get("OrivelleAdventureScoutTitle");
        // OnSelect is handed over as it is now, so it has to be set before Show. Each slip gets
        // the free and affordable girls who fit it, those within the share first.
        elementViews.Fill(argument.scoutPolicyContents!, (view, policy) =>
            view.Init(policy, argument.Recommended(argument.characterCandidates.Where(policy.Fits)), OnSelect!));
        pointsText.Value = $"{argument.availablePoint:N0}";
        bool isTooPoor = argument.IsTooPoor;
        // Being too poor comes before the advice to save points, even for the first companions.
        pointsWords.Value = Localize.I.Get(isTooPoor ? "JourneyTooPoor" : argument.firstScout ? "JourneyKeepPoints" : "JourneyChooseSlip");
        skipText.Value = Localize.I.Get(isTooPoor ? "JourneyGoOn" : "JourneyNobody");
        (helpButton.Object.Active, orderButtonObj.Active, supportItemButtonUnit.Object.Active) =
            (argument.firstScout, !argument.firstScout, !argument.firstScout);
        // Here the guide is opened without force, unlike from the help button; the tool button is
        // reloaded only when it is visible.
        if (argument.firstScout) ShowGuide(false);
        else supportItemButtonUnit.Reload();
    }

    public void Hide() => Object.Active = false;

    void ShowGuide(bool force) => AdventureGuide.Show(TutorialTipsType.AdventureFirstScout, "adventureFirstScout", GuidePages, force,
        slips, titleText.Object.Parent!);
}
