/*
 * Lets the player pick a region, asks for confirmation and sends the entry. The list holds the
 * choice: a press on the map sets its index, and its change event runs SetLocal, which updates the
 * button, the name and the map. Entry asks first and Send connects only after a yes; success leads
 * through ShowStartClass to the top scene.
 */
using Quorvin.Tutorial;
using R3;

namespace Quorvin.Scene.Competition;

/// The player chooses the region for which the school plays this month, in the list or on the map.
public sealed class CompetitionEntryView : Component
{
    const int BgmId = 69;
    const float OpeningTime = 1.6f;
    static readonly List<Reason> HandlingErrorCodes = [Reason.EntryClosed, Reason.AlreadyEntered];

    [Layout] readonly Text eventDateText = null!, chosen = null!;
    [Layout] readonly ComboBoxLocal locals = null!;
    [Layout] readonly Button submitButton = null!;
    [Layout] readonly CompetitionMapDisplay competitionMapDisplay = null!;

    public Model.Competition Competition { get; private set; } = null!;

    protected override void OnCreated()
    {
        submitButton.OnOneClick(Entry);
        locals.OnValueChangedEvent = _ => SetLocal();
        // Regions count from 1 and the list from 0, so region 13 is index 12.
        competitionMapDisplay.OnChoose = local => locals.SelectedIndex = local - 1;
    }

    public void Show(Model.Competition competition)
    {
        AudioManager.I.PlayBgm(BgmId);
        Competition = competition;
        eventDateText.Value = $"{competition.StartDateString} {Localize.I.Get("RangeMark")} {competition.EndDateString}";
        Object.Active = true;
        // Waits until the list is filled.
        After(0, () =>
        {
            // Comes before Open, which reads the lit region and the captain's place as the goal of
            // its animation. Without a user the index is -1, which means no choice.
            locals.SelectedIndex = (Player.User.User?.localId ?? 0) - 1;
            competitionMapDisplay.Open(OpeningTime);
        });
        ShowTutorial();
    }

    /// The tutorial comes before any question.
    void ShowTutorial()
    {
        if (Player.Competition.LastCompetition is { Entered: true }) return;
        var words = CommentaryData.Words("competitionEntry1", position: CommentaryPosition.Upside) with
        {
            Readable = [competitionMapDisplay.Object, locals.Object, submitButton.Object],
        };
        // The delay equals the map's opening time, so the words wait for the animation.
        Own(TutorialCommentaryDialog.OpenAsObservableWithDelay([words], OpeningTime).Subscribe());
    }

    public void SetLocal()
    {
        submitButton.OpenUnless(locals.SelectLocal != null ? null : "CompetitionChooseRegion");
        chosen.Value = locals.SelectLocal?.title ?? "";
        // Index -1 becomes region 0, which isn't on the map: nothing is lit and the captain is
        // hidden.
        competitionMapDisplay.ShowLocal(locals.SelectedIndex + 1);
    }

    public void Entry() => OkCancelDialog.ShowSimpleDialog(Localize.I.Get("CompetitionLocalSubmitDialogTitle"),
        Localize.I.Format("CompetitionLocalSubmitDialogBody", locals.SelectLocal?.title))
        .Where(yes => yes).Subscribe(_ => Send());

    void Send()
    {
        // Cached competition data is dropped before the entry, and the two tasks after it load the
        // competitions again. The error callback drops it once more before leaving for
        // MyPageScene.
        Player.Competition.CacheReset();
        NetworkManager.I.Connect(new(new CompetitionEntryTask(Competition.Id, locals.SelectedIndex + 1), new CompetitionTask(),
            new CurrentCompetitionTask(Competition.Id))
        {
            OnSuccess = ShowStartClass,
            OnError = error => NetworkManager.ShowApiErrorDialog(error, HandlingErrorCodes, () =>
            {
                Player.Competition.CacheReset();
                MyPageScene.ChangeScene();
            }),
        });
    }

    /// First-time players don't know the classes yet.
    public void ShowStartClass()
    {
        // Both ways end in the top scene with a forced update. The dialog's answer isn't used, it
        // only delays the change.
        if (Player.Competition.FirstEntry) CompetitionTopScene.SceneStartWithForceUpdateCompetition();
        else CompetitionEntryClassDialog.Ask(Competition.Status?.CompetitionClassId ?? 0, _ => CompetitionTopScene.SceneStartWithForceUpdateCompetition());
    }
}
