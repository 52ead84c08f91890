/*
 * Fills the selection for the player and decides which of the automatic buttons are offered.
 * AutoTraining picks the materials; the two Select overloads put them into the selection and call
 * Reload, which in turn runs OfferAutomaticSelections. Supplies replace the selected supplies,
 * while cards are added to the selected girls. The buttons depend on the open tab and on the
 * supply list, so that list has to be filled before they are offered.
 */
namespace Quorvin.Scene;

// The automatic selection.
public sealed partial class LevelupSetupView
{
    [Layout] readonly Button autoSelectButton = null!, limitBreakButton = null!, autoSelectPotentialButton = null!, moreDarumasButton = null!;
    [Layout] readonly SceneObject autoSelectFilter = null!, breaks = null!;
    [Layout] readonly Text playerTabLabel = null!;

    /// Enables the buttons that would find any materials.
    public void OfferAutomaticSelections()
    {
        bool materials = tabMode == TabMode.Bear;
        autoSelectButton.Object.Active = autoSelectFilter.Active = materials;
        limitBreakButton.Object.Active = !materials;
        // Without a girl, just the visibility that follows from the tab is updated.
        if (TargetPlayerCharacter is not { } target) return;
        breaks.Active = Player.Character.BreakersOf(target).Count > 0;
        playerTabLabel.Align = breaks.Active ? Across.Left : Across.Center;     // leaves room for the tag
        autoSelectButton.OpenUnless(WhyNoSupplies(target));
        limitBreakButton.OpenUnless(WhyNoCards(target));
        // At her highest level, the other button does the same.
        autoSelectPotentialButton.Object.Active = materials && !target.IsMaxLevel() && AutoTraining.ForPotential(target).Count > 0;
        // Reads the state that the potential button has just received, so the order of these lines
        // matters. A girl below her highest level lacks dolls if that button is hidden and either
        // nothing in the list helps her or AutoTraining asks for more.
        bool lacksDarumas = !target.IsMaxLevel() && !autoSelectPotentialButton.Object.Active && (supplies.IsEmpty || AutoTraining.NeedsMore(target));
        practiceButton.Object.Active = lacksDarumas && !AnythingChosen && Places.FindOpen("drill") != null && Player.Drill.HasRoomFor(target);
        // Gives way to the practice button, so the two are never offered together.
        moreDarumasButton.Object.Active = materials && lacksDarumas && !practiceButton.Object.Active;
    }

    /// <summary>
    /// Returns null if the button would select something, otherwise the text key of the first
    /// reason that applies: an empty list, then too little budget, then what is left.
    /// </summary>
    string? WhyNoSupplies(Character target)
    {
        if (AutoTraining.For(target).Count > 0 || target.IsMaxLevel() && AutoTraining.ForBreaks(target).Count > 0) return null;
        if (supplies.IsEmpty) return supplies.EmptyKey;
        if (!IsAnyPayable(target)) return "ClubBudgetShort";
        return target.IsMaxLevel() || AutoTraining.HasAnyForLevels ? "TrainingAutoMayNot" : "TrainingNoneForLevels";
    }

    static string? WhyNoCards(Character target)
    {
        if (AutoTraining.CardsFor(target).Count > 0) return null;
        // Below her highest level the missing card is put down to the budget or to having none to
        // spare. At the highest level it depends on whether her excesses are full.
        if (target.IsMaxLevel()) return target.Excesses.IsMax() ? "TrainingBreaksFull" : "TrainingNoSecondCard";
        return IsAnyPayable(target) ? "TrainingNoSpareCard" : "ClubBudgetShort";
    }

    /// <summary>
    /// Asks for the price of a single unit, the least that a training could cost her.
    /// </summary>
    static bool IsAnyPayable(Character target) => (ulong)target.GetConsumeClubBudget(1) <= ClubBudget;

    void AutoSelectBearMax()
    {
        if (tabMode != TabMode.Bear || TargetPlayerCharacter is not { } target) return;
        // At her highest level, levels are no longer a goal. Potential comes first, and breaks
        // follow when nothing raises it.
        if (target.IsMaxLevel())
        {
            if (AutoTraining.ForPotential(target).Count > 0) SelectPotentialMaterialsAutomatically();
            else Select(AutoTraining.ForBreaks(target));
            return;
        }
        // Counted before the list is cleared, because the last line compares the old amount with
        // the measured one.
        int chosen = SelectedMaterials.Sum(stack => stack.amount);
        SelectedMaterials.Clear();      // they must not count towards the missing amount
        // With the supplies gone, this is the experience from the selected girls alone, which the
        // supplies need not provide again.
        int already = TrainingOf(target).Experience;
        var (all, measured) = (AutoTraining.ForLevel(target, already), AutoTraining.Measured(target, already));
        // The first press takes the measured amount, another press takes everything. With 4
        // measured out of 10, a press at 0 selects 4 and a press at 4 selects 10.
        Select(chosen < measured.Sum(stack => stack.amount) ? measured : all, all);
    }

    /// <param name="all">All materials that would help her.</param>
    void Select(List<CharacterMaterial> chosen, List<CharacterMaterial>? all = null)
    {
        // With 4 of 10 the selection is a share, with 10 of 10 it is not. Without a list to
        // compare, it never counts as one.
        isShare = all != null && chosen.Sum(stack => stack.amount) < all.Sum(stack => stack.amount);
        // The list is emptied before the new stacks go in, so the caller must not pass
        // SelectedMaterials itself.
        SelectedMaterials.Clear();
        SelectedMaterials.AddRange(chosen);
        Reload();
    }

    /// Preselects materials that make her noticeably stronger.
    public void Propose()
    {
        if (TargetPlayerCharacter is not { NextStep: GrowthStep.Training } target) return;
        // The local supplies is a yes or no that hides the field of the same name for the rest of
        // this method.
        var (supplies, breakers) = (target.GainsByTraining(), target.CheapBreakers);
        // The tab comes before the selection because AutoSelectBearMax does nothing outside the
        // Bear tab. The girls' tab opens when supplies gain nothing but cheap breakers exist.
        materialTabController.SetTab((int)(supplies || breakers.Count == 0 ? TabMode.Bear : TabMode.Player));
        if (!supplies && breakers.Count > 0) Select(AutoTraining.ForBreaks(target, breakers));
        else if (!supplies) Select(AutoTraining.ForBreaks(target));
        else if (target.IsMaxLevel()) AutoSelectBearMax();
        else Select(AutoTraining.FairShare(target), AutoTraining.ForLevel(target));
    }

    void AutoSelectLimitBreak()
    {
        if (TargetPlayerCharacter is { } target) Select(AutoTraining.CardsFor(target));
    }

    void Select(List<Character> cards)
    {
        // Keeps the girls already selected and adds cards until MostGirls is reached. An id that
        // is already there is passed over, so pressing again does not add it twice.
        foreach (var card in cards)
            if (StuffCharacterId.Count < Training.MostGirls && !StuffCharacterId.Contains(card.id)) StuffCharacterId.Add(card.id);
        Reload();
    }

    void SelectPotentialMaterialsAutomatically()
    {
        if (TargetPlayerCharacter is not { } target) return;
        Select(AutoTraining.ForPotential(target));
        // Select reloads the panel, so turning to the potentials has to come after it.
        panel.ShowPotentials();
    }
}
