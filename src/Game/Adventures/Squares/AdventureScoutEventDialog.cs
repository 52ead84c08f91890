/*
 * Closes with an AdventureScoutInfo that holds the slip's content id and the girl's id, or with an
 * empty one for nobody. ScoutPolicyView and CharacterListView take turns on the screen and report
 * back through callbacks wired in OnCreated. Both get the same Argument, which also holds the
 * rules for price and affordability. The content id waits in selectedContentId while the player
 * looks at the girls, so a slip has to be chosen before Submit runs.
 */
using Quorvin.Adventure;
using R3;

namespace Quorvin.Dialog.AdventureScoutEventDialog;

/// Adds a companion: first the player chooses a slip with conditions, then a girl who meets them.
public sealed class AdventureScoutEventDialog : DialogBase<AdventureScoutEventDialog, AdventureScoutEventDialog.Argument, AdventureScoutInfo>
{
    public sealed record Argument
    {
        /// <summary>
        /// Null means that there is nothing to choose: Show then closes at once with an empty
        /// answer.
        /// </summary>
        public List<AdventureScoutPolicyContent>? scoutPolicyContents;
        public List<Character> characterCandidates = [];
        public List<TeamCharacter> orderCharacters = [];
        public int scoutCount;
        public bool firstScout; // before the journey begins
        public int availablePoint;

        /// The player can't afford any girl who fits the slips.
        public bool IsTooPoor =>
            !characterCandidates.Exists(girl => !girl.IsInPractice() && IsAffordable(girl) && scoutPolicyContents!.Exists(slip => slip.Fits(girl)));

        /// The most that one of the first companions may cost, so that enough is left for later ones.
        public int Share => firstScout ? availablePoint / (AdventureManager.I.FirstScouts.Length - scoutCount + 2) : availablePoint;

        /// Girls whom the player can invite, strongest first among those within the share.
        public IEnumerable<Character> Recommended(IEnumerable<Character> girls) => girls.Where(girl => !girl.IsInPractice() && IsAffordable(girl))
            .OrderByDescending(girl => PriceOf(girl) <= Share).ThenByDescending(girl => girl.Evaluation.EvaluationScore);

        /// <summary>
        /// Compares with all points, not with Share. With 100 points, 4 first scouts and a
        /// scoutCount of 1, Share is 100 / (4 - 1 + 2) = 20: a girl for 30 ranks behind the cheaper
        /// ones but can still be invited.
        /// </summary>
        public bool IsAffordable(Character girl) => PriceOf(girl) <= availablePoint;

        public int PriceOf(Character? girl)
        {
            int price = Manager.Master.AdventureScoutRequirePoint.GetRequirePoint(girl);
            // The discount needs a tool used on the current square and an effect in its master
            // data, and it does not apply to first companions; otherwise the table price stands.
            return !firstScout && AdventureManager.I.CurrentAdventureSquare is { IsItemUsed: true } square
                && Manager.Master.ItemAdventureSupport.Get(square.UsedItemAdventureSupportId)?.Effect is { } effect ? effect.Discounted(price) : price;
        }
    }

    [Layout] readonly ScoutPolicyView scoutPolicyView = null!;
    [Layout] readonly CharacterListView characterListView = null!;

    Argument argument = new();
    int selectedContentId;

    protected override void OnCreated()
    {
        (scoutPolicyView.OnSelect, scoutPolicyView.OnClose, scoutPolicyView.OnSkip) = (OnSelectScoutPolicy, QuitMapHelper.QuitMap, OnSkipScout);
        // The slips are read from the current square when the tool has been used, not when the
        // callback is set.
        scoutPolicyView.OnUseSupportItem = () => OnUsedSupportItem(AdventureManager.I.CurrentAdventureSquare?.ScoutPolicyInfo);
        (characterListView.OnSubmit, characterListView.OnClose) = (CheckSubmitCharacter, ShowScoutPolicyView);
    }

    public override void Show(Argument argument)
    {
        this.argument = argument;
        if (argument.scoutPolicyContents == null) Close(new AdventureScoutInfo());
        else ShowScoutPolicyView();
    }

    void ShowScoutPolicyView()
    {
        characterListView.Hide();
        scoutPolicyView.Show(argument);
    }

    void OnSelectScoutPolicy(AdventureScoutPolicyContent content)
    {
        selectedContentId = content.contentId;
        scoutPolicyView.Hide();
        characterListView.Show(content, argument);
    }

    void OnUsedSupportItem(List<AdventureScoutPolicyContent>? updatedPolicies)
    {
        // Only the slips are replaced, and the other values are carried over. Prices need no
        // update, since PriceOf looks at the current square on each call.
        argument = argument with { scoutPolicyContents = updatedPolicies };
        ShowScoutPolicyView();
    }

    void OnSkipScout()
    {
        // A player who can't afford anybody gives nothing up, so no question is asked. Otherwise
        // only a yes closes the dialog, and a no leaves the slips open.
        if (argument.IsTooPoor) Close(new AdventureScoutInfo());
        else OkCancelDialog.ShowYesNoDialog(Localize.I.Get("Confirm"), Localize.I.Get("OrivelleAdventureScoutEventSkipConfirmDialogDescription"))
            .Where(yes => yes).Subscribe(_ => Close(new AdventureScoutInfo()));
    }

    // The new girl may force another companion to leave: the player is warned first.
    void CheckSubmitCharacter(Character character)
    {
        // Cells without a character are dropped, because the checks compare characters.
        var company = argument.orderCharacters.Select(cell => cell.Character).OfType<Character>().ToList();
        // Only the first matching warning appears: a girl who breaks both rules brings up the one
        // about rarity. Its text depends on whether the newcomer herself is UR.
        if (company.Exists(mate => !Character.CanCoexistUrWith(mate, character))) Warn("OrivelleAdventureOrderReplaceUrCharacterDialogTitle",
            $"OrivelleAdventureOrderReplaceUrCharacterDialogDescription{(character.Rarity == RarityEnum.UR ? "OnScoutUR" : "OnScoutNotUR")}");
        else if (company.Exists(mate => mate.CharacterMaster?.groupId == character.CharacterMaster?.groupId))
            Warn("OrivelleAdventureOrderReplaceSameCharacterDialogTitle", "OrivelleAdventureOrderReplaceSameCharacterDialogDescription");
        else Submit();

        // A no submits nothing, so the list stays open and the player can choose again.
        void Warn(string title, string words) =>
            OkCancelDialog.ShowYesNoDialog(Localize.I.Get(title), Localize.I.Get(words)).Where(yes => yes).Subscribe(_ => Submit());
        void Submit() => Close(new AdventureScoutInfo { adventureSquareContentId = selectedContentId, userCharacterId = character.id });
    }

    /// Returns to the slips, and from there to the journey's first screen.
    protected override void OnBackEvent()
    {
        if (characterListView.Object.Active) ShowScoutPolicyView();
        else QuitMapHelper.QuitMap();
    }
}
