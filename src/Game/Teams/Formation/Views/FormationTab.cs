/*
 * Switches the line-up screen between its main views with a row of tab buttons. A tap goes to
 * ChangeTab, which hands the switch to the screen's LeaveNotes as a callback; the callback updates
 * the buttons and then asks the screen for the combination of views from FromTabMode. Init and
 * Refresh set only CurrentTab and the buttons, and leave the views as they are.
 */
namespace Quorvin.Scene.OrderFormation.UI;

/// Leads to the other main views. The look of a selected tab is behind each button.
public sealed class FormationTab : Component
{
    [Layout] readonly Button formationButton = null!, pitcherReliefButton = null!, battingOrderButton = null!, policyNoteButton = null!;
    [Layout] readonly Button detailInformationButton = null!;
    [Layout] readonly bool tellsOfBench = true;

    /// <summary>
    /// The order must match TabMode, because the index in this list is cast to a tab: index 2 is
    /// both battingOrderButton and TabMode.BattingOrder.
    /// </summary>
    List<Button> Buttons => [formationButton, pitcherReliefButton, battingOrderButton, policyNoteButton];

    public TabMode CurrentTab { get; private set; }

    protected override void OnCreated()
    {
        foreach (var (tab, button) in Buttons.Index()) button.OnOneClick(() => ChangeTab((TabMode)tab));
        detailInformationButton.OnOneClick(ShowDetailDialog);
    }

    protected override void OnFrame() => TabKeys.Follow(() => Buttons, () => (int)CurrentTab);

    public void Init() => Refresh(0);

    public void Refresh(TabMode nextTab)
    {
        CurrentTab = nextTab;
        // Hides the button of the selected tab; for PitcherRelief, index 1 is inactive and the
        // others are active.
        foreach (var (tab, button) in Buttons.Index()) button.Object.Active = tab != (int)nextTab;
        detailInformationButton.Object.Active = nextTab != TabMode.PolicyNote;
    }

    public void ChangeTab(TabMode nextTab)
    {
        if (nextTab == CurrentTab) return;
        if (this.LineUpScreen is { } scene) scene.LeaveNotes(() =>
        {
            // CurrentTab changes only in this callback, so the old tab stays selected until it
            // runs.
            Refresh(nextTab);
            scene.ChangeView(FromTabMode(nextTab), false);
        });
    }

    void ShowDetailDialog()
    {
        CrashService.LogEvent("TransitionToCharacterInfoFromOrder", "Side", "Ally");
        OrderDetailedInformationDialog.Open(new() { myOrder = new(this.Draft.EditingOrder, this.Draft.EditingCaptainId), withBench = tellsOfBench });
    }

    public static ViewInformation FromTabMode(TabMode nextTab) => nextTab switch
    {
        TabMode.Formation => WithBench(ViewType.Formation),
        TabMode.PitcherRelief => WithBench(ViewType.PitcherRelief),
        TabMode.BattingOrder => WithBench(ViewType.BattingOrder),
        TabMode.PolicyNote => new(ViewType.PolicyNote, ViewType.TeamSkillSideBar, ViewType.TeamEvaluation) { WithTab = true },
        _ => throw new ArgumentOutOfRangeException(nameof(nextTab), "There is no such tab"),
    };

    static ViewInformation WithBench(ViewType main) =>
        new(main, ViewType.TeamSkillSideBar, ViewType.TeamEvaluation, ViewType.BenchMemberSideBar) { WithTab = true, WithFooter = true };
}
