/*
 * Keeps the selection of girls and supplies for one target girl and redraws what depends on it.
 * Each preview builds a new Training from the current lists, so price, experience and breaks
 * follow the selection. Reload redraws the panel, supply list, slots and preview; ShowChoice
 * redraws the preview and buttons alone, for changes made within the supply list. A girl is looked
 * up by id at each use, and most entry points stop if there is none. The tab, the cached goal and
 * isShare steer the advice text.
 */
namespace Quorvin.Scene;

/// Selects materials for a girl's training, and shows the result in advance. The screen holds the selection.
public sealed partial class LevelupSetupView : Component
{
    public enum TabMode { Bear, Player }

    static readonly PerWorld<int> LastTab = new(() => 0);

    [Layout] readonly GrowthPanel panel = null!;
    [Layout] readonly Button levelupButton = null!, redoExcessButton = null!, routesButton = null!, practiceButton = null!, earnButton = null!;
    [Layout] readonly SceneObject levelupMaterialPlayers = null!;
    [Layout] readonly Text requireClubBudget = null!, suppliesLeft = null!, advice = null!;
    [Layout] readonly TrainingOutcome outcome = null!;
    [Layout] readonly SupplyList supplies = null!;
    [Layout] readonly LevelupMagnificationDisplay levelupMagnification = null!;
    [Layout] readonly TabController materialTabController = null!;

    TabMode tabMode;

    /// The selection leaves materials for other girls.
    bool isShare;

    /// A girl whom she can surpass, and the level that it takes.
    (ulong Target, string Name, int Level) goal;

    /// The last open tab. It is kept when the screen closes to let the player select girls.
    public static int SelectTab { get => LastTab.Value; private set => LastTab.Value = value; }

    public ulong TargetCharacterId { get; set; }
    public List<ulong> StuffCharacterId { get; set; } = [];
    public List<CharacterMaterial> SelectedMaterials { get; set; } = [];

    Character? TargetPlayerCharacter => Player.Character.GetCharacterById(TargetCharacterId);
    /// <summary>
    /// Built anew at each use. It can be shorter than StuffCharacterId, because ids without a girl
    /// are left out.
    /// </summary>
    List<Character> Stuffs => [.. StuffCharacterId.Select(Player.Character.GetCharacterById).OfType<Character>()];
    /// <summary>
    /// Counts ids, not the girls found for them.
    /// </summary>
    bool AnythingChosen => StuffCharacterId.Count + SelectedMaterials.Count > 0;

    static ulong ClubBudget => Player.User.User?.clubBudget ?? 0;

    public static void ClearSelectTab() => SelectTab = 0;

    public static void UpdatePossessionMaterials(Action onComplete) => NetworkManager.I.Connect(new(new CharacterMaterialsTask()) { OnSuccess = onComplete });

    protected override void OnCreated()
    {
        levelupButton.OnOneClick(StartLevelup);
        redoExcessButton.OnOneClick(RedoExcess);
        routesButton.OnOneClick(LookForDarumas);
        moreDarumasButton.OnOneClick(LookForDarumas);
        practiceButton.OnOneClick(() => SceneUtility.ChangeSceneByPath($"drill/{TargetCharacterId}"));
        earnButton.OnOneClick(ItemObtainingRouteDialog.LookForBudget);
        autoSelectButton.OnOneClick(AutoSelectBearMax);
        limitBreakButton.OnOneClick(AutoSelectLimitBreak);
        autoSelectPotentialButton.OnOneClick(SelectPotentialMaterialsAutomatically);
        materialTabController.SetTabClickAction((int)TabMode.Bear, () => Open(TabMode.Bear));
        materialTabController.SetTabClickAction((int)TabMode.Player, () => Open(TabMode.Player));
        supplies.OnChange += Choose;
        // A girl who has joined the line-up has surpassed the one before her.
        Watch(() => Player.Team.Data?.order?.Characters, _ =>
        {
            // Empties the cached goal, so that AdviceFor works it out again from the new line-up.
            goal = default;
            if (TargetPlayerCharacter is { } target) advice.Value = AdviceFor(target, TrainingOf(target));
        });
        // Includes inactive slots, so that those shown later respond as well.
        foreach (var slot in levelupMaterialPlayers.AllInChildren<CharacterListItemSquareWithLevel>(inactive: true))
        {
            slot.button.OnOneClick(ChooseGirls);
            slot.CharacterListItem.GetButton().OnOneClick(ChooseGirls);     // the card in a slot has a button of its own
            slot.CharacterListItem.EnableDetailJump();
        }
    }

    void Choose()
    {
        if (TargetPlayerCharacter is not { } target) return;
        // Checked before the selection is replaced. The panel turns to the potentials only when
        // the selection goes from no such supply to at least one, not with each further step.
        bool raisedPotential = SelectedMaterials.Exists(RaisesPotential);
        SelectedMaterials.Clear();
        SelectedMaterials.AddRange(supplies.Chosen);
        // The player has chosen by hand, so the advice about dolls kept for other girls no longer
        // applies.
        isShare = false;
        // Does not use Reload, because that would sort the supply list again and scroll it back
        // while the player is changing amounts.
        ShowChoice(target);
        if (!raisedPotential && SelectedMaterials.Exists(RaisesPotential)) panel.ShowPotentials();

        bool RaisesPotential(CharacterMaterial stack) => target.Potential.ContainsLevelup(stack.Potential, target.IsPitcher());
    }

    /// Looks for more of the selected dolls. Otherwise looks for medium ones of her element, which help her
    /// most and can be found early on. At her highest level, looks for dolls that raise it.
    void LookForDarumas()
    {
        if (TargetPlayerCharacter is not { } target) return;
        // At her highest level the selected dolls are ignored, as more levels are no use to her.
        var chosen = target.IsMaxLevel() ? null : SelectedMaterials.Find(IsForLevels);
        int? daruma = chosen?.characterId
            ?? (target.IsMaxLevel() ? Master.Character.FirstOrDefault(BreaksHerLimit) : AutoTraining.DarumaFor(target))?.id;
        // If neither a selected doll nor a fitting card is found, nothing opens.
        if (daruma is { } wanted) ItemObtainingRouteDialog.Look($"{GiftableType.Character}", wanted);

        // A card fits if its rarity is not below her base rarity and its group is among the
        // general ones for excesses.
        bool BreaksHerLimit(Model.Master.Character card) =>
            card.Rarity >= target.BaseRarity && SharedConstants.I.character.combine.excess.generalGroupIds.Contains(card.groupId);
    }

    void ChooseGirls() => CharacterListScene.ChangeLevelupMaterial(TargetCharacterId, StuffCharacterId, SelectedMaterials);

    void Open(TabMode tab)
    {
        (tabMode, SelectTab) = (tab, (int)tab);
        // The advice depends on the tab, so it is written after tabMode has changed.
        if (TargetPlayerCharacter is { } target) advice.Value = AdviceFor(target, TrainingOf(target));
        OfferAutomaticSelections();
    }

    /// Without dolls that help her, the tab of the girls opens. It also opens when girls are selected.
    public void SetMaterialTabMode(int tab)
    {
        // Reads the break button and the supply list, so both must already be up to date for this
        // girl. Girls are needed if no supply can be chosen automatically and either the break
        // button is usable or, below her highest level, the list is empty and others are free to
        // give.
        bool needsCard = TargetPlayerCharacter is { } target && AutoTraining.For(target).Count == 0
            && (limitBreakButton.Interactable || supplies.IsEmpty && !target.IsMaxLevel() && HasOthersToGive(target));
        // Selected supplies always keep the requested tab, even if girls are selected too.
        materialTabController.SetTab(SelectedMaterials.Count == 0 && (StuffCharacterId.Count > 0 || needsCard) ? (int)TabMode.Player : tab);
    }

    static bool HasOthersToGive(Character target) =>
        Player.Character.Characters.Any(card => card.id != target.id && PlayerClubLife.I.HoldOn(card) == Hold.None);

    public void SetLevelupCampaignMagnification() => levelupMagnification.SetLevelupCampaignMagnification(Player.LevelupCampaign.Data);

    /// Updates the whole view.
    public void Reload()
    {
        if (TargetPlayerCharacter is not { } target) return;
        panel.Show(target);
        // Has to come before ShowChoice, which ends by offering the automatic selections and so
        // reads whether this list is empty.
        supplies.Show(target, SelectedMaterials);
        ShowSlots(target);
        ShowChoice(target);
    }

    void ShowChoice(Character target)
    {
        var training = TrainingOf(target);
        panel.Preview(target, training);
        // Experience is shown as 0 if the selection holds just supplies of other kinds, even if
        // they bring some along.
        bool forLevels = StuffCharacterId.Count > 0 || SelectedMaterials.Exists(IsForLevels);
        outcome.Show(target, training.Breaks, forLevels ? training.Experience : 0,
            training.After().Evaluation.EvaluationScore - target.Evaluation.EvaluationScore);
        requireClubBudget.Value = $"{training.Price:N0}";
        requireClubBudget.Color = Theme.Color((ulong)training.Price > ClubBudget ? "danger.text" : "ink.text");
        // Takes at least the price of one unit. With a budget of 300, a unit at 500 and nothing
        // chosen, the larger of 0 and 500 exceeds the budget, so the button already appears.
        earnButton.Object.Active = (ulong)Math.Max(training.Price, target.GetConsumeClubBudget(1)) > ClubBudget;
        advice.Value = AdviceFor(target, training);
        int left = AutoTraining.LeftForLevels(SelectedMaterials);
        suppliesLeft.Value = $"{left:N0}";
        // Hides the parent, and with it whatever stands around the number. It is not shown
        // together with the earn button.
        suppliesLeft.Object.Parent!.Active = SelectedMaterials.Count > 0 && !earnButton.Object.Active;
        levelupButton.Object.Find<Text>("label").Key = training.Breaks > 0 ? "TrainingBreaksTitle" : "Levelup";
        // A null key opens the button. Otherwise the key gives the reason, and an empty selection
        // is named before a short budget.
        levelupButton.OpenUnless(!AnythingChosen ? "TrainingNothingChosen" : IsPossible(training) ? null : "ClubBudgetShort");
        OfferAutomaticSelections();
    }

    /// <summary>
    /// A stack without a master entry counts as not being for levels.
    /// </summary>
    static bool IsForLevels(CharacterMaterial stack) => stack.CharacterMaster?.SupplyKind == SupplyKind.Levels;

    /// What empty slots are for, how much is missing until she is better than the one before her, or else why not more is chosen.
    string AdviceFor(Character target, Training training)
    {
        // The first advice that applies wins: none at the highest level, then spare cards, then
        // the distance to the goal, then the dolls kept for another girl.
        if (target.IsMaxLevel()) return "";
        if (tabMode == TabMode.Player && !AnythingChosen && WhyNoCards(target) == null) return Localize.I.Get("TrainingSpareCards");
        // Looked up again only when the girl has changed or the goal was reset. GoalOf returns her
        // id even when there is nobody to surpass, so that answer is cached as well.
        if (goal.Target != target.id) goal = GoalOf(target);
        // Level 0 means no goal. If the goal takes 12,000 experience in total, she has 9,000 and
        // the training adds 1,000, then 2,000 are missing.
        int missing = goal.Level == 0 ? 0 : target.GetTotalExpLevelAt(goal.Level) - target.exp - training.Experience;
        // Once the goal is within reach, missing is 0 or less and the text about kept dolls gets
        // its turn. The pattern there fails on null, so without kept dolls the advice is empty.
        return missing > 0 ? Localize.I.Format("TrainingGoal", goal.Level, goal.Name, missing)
            : isShare && AnythingChosen && AutoTraining.KeptFor(target, SelectedMaterials) is var (girl, dolls)
                ? Localize.I.Format("TrainingRestKept", girl.ProfileMaster?.CardName,
                    GiftItem.NameWithAmount($"{GiftableType.Character}", dolls.characterId, dolls.amount))
            : "";
    }

    /// <summary>
    /// Gives level 0 if she already starts, has no master entry or has no forerunner. A forerunner
    /// who is another card of the same girl gets a wording of her own.
    /// </summary>
    static (ulong, string, int) GoalOf(Character target) =>
        Player.Team.GetTeamCharacters().Exists(cell => cell.IsStartingMember && cell.Character?.id == target.id) || target.CharacterMaster is not { } card
        || Forerunner.Of(card, Forerunner.OtherCardOf(target.CharacterProfileId, target.id)) is not { } before ? (target.id, "", 0)
        : (target.id, before.IsHerself ? Localize.I.Format("TrainingOtherCard", before.Girl.ProfileMaster?.CardName) : before.Name, before.LevelOf(card));

    /// The next view shows her without changes.
    public void HidePreview()
    {
        if (TargetPlayerCharacter is { } target) panel.Show(target);
    }

    /// <summary>
    /// Uses the lists as they are now, so a Training made earlier does not reflect later changes to
    /// the selection.
    /// </summary>
    Training TrainingOf(Character target) => new(target, Stuffs, SelectedMaterials, Player.LevelupCampaign.Data?.levelupCampaign);

    /// <summary>
    /// A price equal to the whole budget is still possible. The budget is unsigned, hence the cast.
    /// </summary>
    bool IsPossible(Training training) => AnythingChosen && (ulong)training.Price <= ClubBudget;

    void ShowSlots(Character target)
    {
        // Taken once, because each use of Stuffs looks the girls up again.
        var stuffs = Stuffs;
        foreach (var (i, slot) in levelupMaterialPlayers.AllInChildren<CharacterListItemSquareWithLevel>(inactive: true).Index())
        {
            // Slots beyond the last girl receive null. With two girls, the third slot gets no
            // character and is not filled below.
            slot.SetCharacter(stuffs.ElementAtOrDefault(i));
            if (i < stuffs.Count) Fill(slot.CharacterListItem, stuffs[i], target);
        }
    }

    static void Fill(CharacterListItem item, ICharacter material, Character target)
    {
        item.SetMaterialLevelUpBonusIndication(CharacterLevelupExtensions.GetLevelupBonus(material, target));
        // Ends a running animation before the next one begins, as repeated reloads can follow each
        // other quickly.
        item.Object.CompleteTweens();
        item.Rect.Pop();
    }

    void RedoExcess()
    {
        if (TargetPlayerCharacter is not { } target) return;
        if (target.Excesses.Count() == 0)
        {
            OkCancelDialog.OpenSimpleDialog(Localize.I.Get("RedoExcessUnableTitle"), Localize.I.Get("RedoExcessUnable"));
            return;
        }
        var without = target.Copy();
        // Assigns a new object rather than emptying the old one, so target.Excesses still holds
        // her real values for the dialog.
        without.excesses = new();
        // Has to follow the change of excesses, so that the status is refreshed without them.
        without.RefreshStatus();
        RedoExcessConfirmDialog.Open(new(without, target.Excesses) { OnSubmittedCallback = Reload });
    }
}
