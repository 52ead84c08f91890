/*
 * Shows the state of the run and leads to its dialogs and settings. OnCreated wires the buttons
 * and toggles once; Open then takes the session, fills in the numbers and shows the panel. An
 * action button closes the panel before it acts, while a toggle saves its setting and leaves the
 * panel open.
 */
using Quorvin.Success;
using Quorvin.Success.Data;
using R3;

namespace Quorvin.SuccessCardGame.UI;

/// The progress of the run, and all other actions.
public sealed class SuccessCardMenu : Component
{
    const string HelpPage = "help/47";

    [Layout] readonly Button settingButton = null!, pauseButton = null!, giveupButton = null!, orderButton = null!, skillCheckButton = null!, logButton = null!,
        helpButton = null!, closeButton = null!, closeTapArea = null!;
    [Layout] readonly Text storyTitle = null!, storyProgress = null!;
    [Layout] readonly SuccessCardScoreDisplay cardScore = null!, bondsEvidence = null!, treasureBox = null!;
    [Layout] readonly Toggle eventSkipButton = null!, animationSkipButton = null!;
    [Layout] readonly SceneObject skipSwitches = null!;

    /// <summary>
    /// Set by Open. The handlers read it at the tap and not when they are bound, so they use the
    /// session opened last.
    /// </summary>
    StorySession run = null!;

    static SuccessCardManager Cards => SuccessCardManager.I;

    protected override void OnCreated()
    {
        Bind(settingButton, () => MenuConfigDialog.Open());
        Bind(orderButton, () => SuccessOrderCheckDialog.Open(run));
        Bind(skillCheckButton,
            () => StoryInformationDialog.Open(new StoryInformationDialog.Argument(run.Story.storyId, Player.SuccessOrder.MembersOf(run.Story.storyId),
                run.Supporter)));
        Bind(logButton, () => DirarorevLogDialog.Open(Cards.GetLog()));
        Bind(helpButton, () => GuideDialog.Open(HelpPage));
        Bind(pauseButton, SuccessManager.Pause);
        Bind(giveupButton, GiveUp);
        closeButton.OnOneClick(Close);
        closeTapArea.OnOneClick(Close);
        Bind(eventSkipButton, StorySession.EventSkipSetting);
        Bind(animationSkipButton, StorySession.AnimationSkipSetting);
    }

    /// <summary>
    /// The numbers are read here once; a change of the score shows up at the next Open.
    /// </summary>
    public void Open(StorySession session)
    {
        run = session;
        Object.Active = true;
        storyTitle.Value = session.Story.title;
        storyProgress.Value = Localize.I.Format("SuccessSectionProgress", Cards.Section, Cards.TotalSectionNumber);
        var score = Cards.GameScore;
        cardScore.UpdateToSuccessCardScore(score.CardScore);
        bondsEvidence.UpdateToSuccessBondsEvidence(score.BondsEvidence);
        treasureBox.UpdateToTreasureBox(score.TreasureBox);
    }

    public void Close() => Object.Active = false;

    /// Skipping is available only for stories that the player has completed.
    public void SetEventSkipActive(bool active) => skipSwitches.Active = active;

    /// <summary>
    /// Closes first, so the panel is already inactive when the action opens a dialog or pauses.
    /// </summary>
    void Bind(Button button, Action action) => button.OnOneClick(() =>
    {
        Close();
        action();
    });

    void Bind(Toggle toggle, string setting)
    {
        // The switch is on when the key exists; the stored value isn't looked at.
        toggle.IsOn = Preferences.HasKey(setting);
        Own(toggle.Changes.Subscribe(on =>
        {
            Preferences.SetFlag(setting, on);
            AudioManager.I.PlaySe(Sound.Press);
        }));
    }

    /// <summary>
    /// The text depends on the stamina cost: a story with requireAct 0 gets the "free" text. Only a
    /// yes gives up the run, through the scene found among the parents, so the menu must lie below
    /// a SuccessCardScene.
    /// </summary>
    void GiveUp() => Own(OkCancelDialog
        .ShowSimpleDialog(Localize.I.Get("SuccessGiveupDialogTitle"),
            Localize.I.Get(run.Story.requireAct > 0 ? "SuccessGiveupDialogDescription" : "SuccessGiveupDialogFree"))
        .Where(yes => yes).Subscribe(_ => Object.InParents<SuccessCardScene>()!.GiveupGame()));
}
