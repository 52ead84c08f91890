using System.Collections;
using Quorvin.Success.Data;

namespace Quorvin.Success;

// Interrupted runs.
public sealed partial class SuccessManager
{
    // The waiting run couldn't be resumed. A new attempt makes sense only after the program was restarted.
    bool waits;

    // The player has postponed the run.
    bool postponed;

    StorySession? Unfinished => !waits && Player.SuccessProgress.Data is { status: PlayerSuccessProgress.Running } progress // the server knows it, too
        ? StorySession.CreateFromBackup(progress) : null;

    public bool IsPutOff => postponed;

    /// The run that the player has postponed.
    public StorySession? PutOff => postponed ? Unfinished : null;

    /// Suspends the run, and leads home.
    public static void Pause()
    {
        I.postponed = true;
        SuccessCardManager.I.Reset();
        MyPageScene.ChangeScene();
    }

    /// Offers to resume an interrupted run on the home screen. The player can postpone it.
    /// <param name="answered">Receives true when another screen opens for the run.</param>
    public IEnumerator TryAndAskResume(Action<bool> answered)
    {
        bool goesOn = false;
        if (!postponed)
        {
            var session = Unfinished;
            if (session != null) yield return Ask("SuccessResumeConfirmDialog", Localize.I.Get("DoorLater"), yes => goesOn = yes);
            if (session?.Outdated == true)
            {
                yield return TakeBack(session);
                goesOn = false;
            }
            else if (goesOn) yield return Resume(session!, () => goesOn = false);
            else if (session != null) postponed = true;
            else if (!waits) StorySession.DeleteBackup();
        }
        answered(goesOn);
    }

    /// The button at home already says so: resumes the postponed run.
    /// <param name="free">Runs when there is none.</param>
    public IEnumerator GoOn(Action free)
    {
        if (PutOff is not { } session) free();
        else
        {
            postponed = false;
            yield return Resume(session, () => { });
        }
    }

    /// Leads to a line-up or a new run. If the player has postponed a run, its line-up must not change,
    /// so she has to decide first: to resume it, give it up, or stay where she is.
    public void Prepare(Action go) => Run(DecidePostponed(go));

    IEnumerator DecidePostponed(Action free)
    {
        if (postponed && Unfinished is { } session)
        {
            bool goesOn = false, drops = false;
            yield return Ask("SuccessResumeConfirmDialog", Localize.I.Get("SuccessResumeConfirmDialogCancel"), yes => goesOn = yes);
            if (!goesOn) yield return AskToDrop(yes => drops = yes);
            postponed = !goesOn && !drops;
            if (goesOn) yield return Resume(session, () => { });
            else if (drops) StorySession.DeleteBackup();
            if (!drops) yield break;
        }
        free();
    }

    static Wait AskToDrop(Action<bool> answered) =>
        Ask("SuccessResumeAbortDialog", Localize.I.Get("Cancel"), answered, OkCancelDialog.ButtonColor.Purple);

    // The run has to be ended, because the rules have changed.
    static IEnumerator TakeBack(StorySession session)
    {
        var request = new TaskListInfo(new SuccessTakeBackTask(), new UserTask());
        yield return NetworkManager.I.RequestSerialAsync(request);
        if (!request.Success) yield break;
        StorySession.DeleteBackup();
        yield return OkCancelDialog.Ask(new()
        {
            title = Localize.I.Get("SuccessResumeConfirmDialogTitle"),
            description = Localize.I.Format("SuccessRulesChanged", session.Story.requireAct),
            cancelButton = null,
        });
    }

    static Wait Ask(string texts, string cancel, Action<bool> answered,
        OkCancelDialog.ButtonColor color = OkCancelDialog.ButtonColor.Yellow) => OkCancelDialog.Ask(new()
    {
        title = Localize.I.Get($"{texts}Title"),
        description = Localize.I.Get($"{texts}Description"),
        okButton = new() { text = Localize.I.Get($"{texts}Ok"), color = color },
        cancelButton = OkCancelDialog.ButtonParameter.Cancel(cancel),
    }, answered);

    /// Opens the screen on which the run was interrupted.
    IEnumerator Resume(StorySession session, Action refused)
    {
        var request = new TaskListInfo(new VisitorTask(), new SuccessOrderTask(), new SuccessExchangeableItemTask());
        yield return NetworkManager.I.RequestSerialAsync(request);
        if (!request.Success) yield break;
        SelectedStory.Value = session.Story;
        // The server repeats its answer, or starts the run if it never received the request.
        if (session.Pending) yield return Start(session, refused);
        else PreDownloadAssets(session, () =>
        {
            // The card game hasn't begun yet, so the story starts again.
            if (session.CardGameData is { CommandHistory: null }) Begin(session);
            else if (session.CurrentStep == StorySessionStep.CardGame) SuccessCardScene.ChangeScene(session);
            else SuccessSkillSelectionScene.ChangeScene(session);
        });
    }

    /// Loads the run's card game, unless it is loaded already. False after an error: the player sees a message and returns home.
    public static bool LoadGame(StorySession session)
    {
        if (SuccessCardManager.I.IsPlayingOf(session.CardGameData)) return true;
        try
        {
            SuccessCardManager.I.StartGame(session.CreateInitialData(), session.CardGameData!);
            session.Flush();
            return true;
        }
        catch (Exception e)
        {
            // A new attempt would fail in the same way until the game is updated.
            I.waits = session.Resumed;
            BreakOff(e, session.Resumed ? "SuccessResumeFailed" : "SuccessBrokenOff");
            return false;
        }
    }

    /// Runs a command of the card game. False after an error: the player sees a message and returns home, where the run is offered in its previous state.
    public static bool Play(Action step)
    {
        try { step(); }
        catch (Exception e)
        {
            BreakOff(e, "SuccessBrokenOff");
            return false;
        }
        return true;
    }

    static void BreakOff(Exception fault, string words)
    {
        Log.Error($"The card game broke off: {fault.Message}");
        SuccessCardManager.I.Reset();
        DialogUtil.ShowOkDialog(Localize.I.Get("Error"), Localize.I.Get(words), () => MyPageScene.ChangeScene());
    }
}
