/*
 * Shows the candidates for one slip in a grid with filters and reports the chosen girl through
 * OnSubmit. Show stores the slip and the argument, then ReloadCharacterGridView collects the
 * fitting girls, filters them, stacks similar cards and selects the first recommended one. Select
 * is where the selection changes, and it keeps the status panel, the cost and the submit button in
 * step with it. Using the filter runs the same reload, so it also replaces the player's selection.
 */
using Quorvin.Scene.CharacterList;
using SkiaSharp;

namespace Quorvin.Dialog.AdventureScoutEventDialog;

/// Lists the girls who fit the slip, with their cost.
public sealed class CharacterListView : Component
{
    /// <summary>
    /// Fitting girls by the slip's content id, so that a new filter does not test all candidates
    /// against the slip again.
    /// </summary>
    readonly Dictionary<int, List<Character>> fitting = [];
    readonly StackedCards stacks = new();

    [Layout] readonly Text policyText = null!, countText = null!, availablePointText = null!, requirePointText = null!;
    [Layout] readonly GridViewControllerForCharaList gridViewController = null!;
    [Layout] readonly CharacterFilterSetting filter = null!;
    [Layout] readonly CommonHeader commonHeader = null!;
    [Layout] readonly CharacterNurtureStatus characterNurtureStatus = null!;
    [Layout] readonly SceneObject emptyObj = null!, orderButtonObj = null!;
    [Layout] readonly Button submitButton = null!, closeButton = null!;
    [Layout] readonly SKColor enough, missing;

    AdventureScoutEventDialog.Argument argument = new();
    AdventureScoutPolicyContent? slip;
    Character? selected;

    public Action<Character>? OnSubmit { get; set; }
    public Action? OnClose { get; set; }

    protected override void OnCreated()
    {
        filter.OnHeaderOperated += ReloadCharacterGridView;
        stacks.CountIn(gridViewController);
        gridViewController.OnNodeButtonClicked = cell =>
        {
            // Girls in practice can be listed, but a click on them changes nothing.
            if (cell.Model is Character girl && !girl.IsInPractice()) Select(girl);
        };
        closeButton.OnOneClick(() => OnClose?.Invoke());
        commonHeader.CommonBackButton.OverrideBackButtonEvent = () => OnClose?.Invoke();
        // The selection can be taken as present here, because Select gives the button a reason to
        // stay shut while nobody is chosen.
        submitButton.OnOneClick(() => OnSubmit?.Invoke(selected!));
    }

    public void Show(AdventureScoutPolicyContent content, AdventureScoutEventDialog.Argument argument)
    {
        (slip, this.argument) = (content, argument);
        Object.Active = true;
        policyText.Value = string.Join(" / ", content.scoutPolicies.Select(policy => policy.PolicyName));
        orderButtonObj.Active = !argument.firstScout;
        availablePointText.Value = $"{argument.availablePoint:N0}";
        filter.SetActive(true);
        commonHeader.SwitchButton.Object.Active = commonHeader.ThumbnailAttentionButton.Object.Active = true;
        ReloadCharacterGridView();
    }

    public void Hide() => Object.Active = false;

    void ReloadCharacterGridView()
    {
        // The filter is wired up in OnCreated, before Show has set a slip; until then there is
        // nothing to list.
        if (slip == null) return;
        if (!fitting.TryGetValue(slip.contentId, out var candidates)) fitting[slip.contentId] = candidates = argument.characterCandidates.FindAll(slip.Fits);
        var found = filter.FilterByCurrentConditions(candidates, Position.Index.None);
        // Within each kind the strongest card is skipped and the others are passed on: of scores
        // 900, 800 and 700, the cards with 800 and 700.
        var shown = stacks.Stack(found, KindOf,
            found.GroupBy(KindOf).SelectMany(alike => alike.OrderByDescending(card => card.Evaluation.EvaluationScore).Skip(1)));
        gridViewController.Clear();
        gridViewController.SetCharacterList([.. shown]);
        emptyObj.Active = shown.Count == 0;
        // Counts the filtered cards before stacking, not the entries of the grid.
        countText.Value = $"{found.Count}";
        // If no listed girl is both free and affordable, this selects null, which empties the cost
        // and shuts the button.
        Select(argument.Recommended(shown).FirstOrDefault());
    }

    /// Of several cards with the same price only the strongest is listed, unless she is practicing.
    static object KindOf(Character card) => (card.CharacterMaster?.groupId, card.Rarity, card.IsInPractice());

    void Select(Character? girl)
    {
        selected = girl;
        characterNurtureStatus.Init();
        if (girl != null) characterNurtureStatus.SetCharacterinfo(girl);
        requirePointText.Value = girl == null ? "" : $"{argument.PriceOf(girl):N0}";
        requirePointText.Color = girl == null || argument.IsAffordable(girl) ? enough : missing;
        // Null means no obstacle. A girl who costs too much can still be looked at, but not
        // submitted.
        submitButton.OpenUnless(girl == null ? "NobodyChosenYet" : argument.IsAffordable(girl) ? null : "NotEnoughPoints");
    }

    // Cells are reused for other cards while the list scrolls.
    protected override void OnLateFrame()
    {
        foreach (var cell in gridViewController.GetAllCharacterListItems()) cell.IsSelected = selected != null && cell.Model == selected;
    }
}
