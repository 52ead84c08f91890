using System.Collections;
using Quorvin.Dirarorev.Data;
using Quorvin.Success.Data;
using Quorvin.Success.SkillSelection;
using R3;

namespace Quorvin.Success;

/// Starts and resumes training runs, and remembers the player's settings for them.
public sealed partial class SuccessManager : PersistentSingleton<SuccessManager>
{
    const string DifficultyPrefsKey = "Success.ChosenDifficulty";

    // After these refusals the player stays on the screen and can fix the problem: no stamina, an
    // invalid line-up, a supporter who has left, a story that has ended.
    static readonly List<Reason> RefusalsToStay =
    [
        Reason.NoStamina, Reason.BadLineUp, Reason.UnknownCard, Reason.UnknownSchool, Reason.Ended, Reason.NotPossible,
    ];

    bool starting;

    SuccessSupporterSelectDialog.Choice? helper;

    /// The stories of the last run that was started, and of the last one that ended. Neither is saved.
    public int LastStartStoryId { get; private set; }
    public int LastClearStoryId { get; set; }

    /// The skill that the next run should teach. By default, the story's best skill.
    public SkillAim? Aim { get; set; }

    public ReactiveProperty<UserSuccessStory?> SelectedStory { get; } = new(null);

    /// Null until the player has chosen one.
    public UserSuccessStory.Difficulty? DifficultyMode
    {
        get => Preferences.HasKey(DifficultyPrefsKey) ? (UserSuccessStory.Difficulty)Preferences.GetInt(DifficultyPrefsKey) : null;
        set => Preferences.SetInt(DifficultyPrefsKey, (int)value!);
    }

    /// The supporter for the next run: the player's choice, or a girl who suits the story.
    public Supporter? HelperFor(UserSuccessStory story) => helper != null ? helper.Supporter : Helpers.Best(story);

    public void ChooseHelper(UserSuccessStory story, Action chosen) => SuccessSupporterSelectDialog.Ask(story, choice =>
    {
        if (choice == null) return;
        helper = choice;
        chosen();
    });

    public void SetSelectedStoryToSuccessManager(UserSuccessStory? story)
    {
        if (story == null)
        {
            Log.Error("There is no story to go on with");
            return;
        }
        SelectedStory.Value = story;
        DifficultyMode = story.StoryDifficulty;
    }

    /// Without an id, uses the selected story.
    public void ShowAnnouncement(int? storyId = null)
    {
        if ((storyId ?? SelectedStory.Value?.storyId) is not { } id) Log.Error("No story is chosen");
        else if (Master.SuccessStory.Get(id) is not { } story) Log.Error($"No table knows the story {id}");
        else MatchEventDetailsDialog.ShowSpecifiedAnnouncement((uint)story.announcementId, Localize.I.Get("StoryTrainingNews"));
    }

    /// Starts a run with the line-up that is saved for the story.
    public void RequestChapterStarting(UserSuccessStory? story, Supporter? supporter)
    {
        if (story == null) Log.Warning("No story is chosen");
        else if (Player.User.User is not { } user) Log.Error("There is no player");
        else if (!Player.Character.CanGetCharacter(user.characterCapacity)) CharacterCapacityWarningDialog.Open(null);
        else if (user.CurrentAct < story.requireAct) MainStoryActRecoveryConfirmDialog.Open(new(IsShortageMode: true));
        else if (!starting) Run(BeginAnew(story, supporter));
    }

    IEnumerator BeginAnew(UserSuccessStory story, Supporter? supporter)
    {
        bool free = !StorySession.HasBackup;
        if (!free) yield return AskToDrop(yes => free = yes);
        if (!free) yield break;
        StorySession.DeleteBackup();
        (waits, postponed, LastStartStoryId, helper) = (false, false, story.storyId, null);
        var session = StorySession.Create(story, supporter);
        if (Aim != null) session.Aims.Add(Aim);
        Aim = null;
        // Saved before the request, because the server may subtract the stamina and its answer may be lost.
        session.Flush();
        yield return Start(session);
    }

    /// <param name="refused">Runs when the player stays on the screen.</param>
    IEnumerator Start(StorySession session, Action? refused = null)
    {
        var task = session.CreateStart();
        starting = true;
        try
        {
            yield return NetworkManager.I.RequestSerialAsync(new(task)
            {
                OnSuccess = () =>
                {
                    session.Begin(task.ResponseText);
                    session.Flush();
                    PreDownloadAssets(session, () => Begin(session));
                },
                OnError = error =>
                {
                    // Without an answer from the server, the run may have started.
                    if (error.error != null) StorySession.DeleteBackup();
                    if (RefusalsToStay.Contains(error.Code)) refused?.Invoke();
                    NetworkManager.ShowApiErrorDialog(error, RefusalsToStay);
                },
            });
        }
        finally { starting = false; }
    }

    // The figures of the partners are included in the game; only their cards may need a download.
    static void PreDownloadAssets(StorySession session, Action onComplete) => AssetBundleManager.DownloadCharacterAssetsByCharacterIds(
        session.ResponseData!.partnerCharacterEncounters.SelectMany(partner => partner.GetAllLevelImageId())
            .Concat(session.Matches.Select(match => match.characterId)),
        onComplete, loadingScreenType: LoadingScreen.ScreenType.AssetDownload);

    static void Begin(StorySession session) => I.Run(TellPrologue(session));

    static IEnumerator TellPrologue(StorySession session)
    {
        CrashService.LogEvent("LevelStart", "Success", $"{session.Story.storyId}");
        var prologue = Master.Episode.Get(session.PrologueEpisodeId);
        bool tells = !StorySession.EventSkip;
        if (prologue != null && session is { AsksToSkip: true, MasterMode: false })
            yield return SuccessEventSkipDialog.Ask(prologue.id, plays => tells = plays);
        if (prologue == null || !tells) SuccessCardScene.ChangeScene(session);
        else DirarorevMainScene.ChangeScene(new DirarorevParameter
        {
            File = prologue.scriptName,
            EnableSkipAll = true,
            NextSceneIntent = SuccessCardScene.CreateIntent(session),
            FastForward = SuccessCardManager.I.GetFastForwardStatus(),
            Log = SuccessCardManager.I.GetLog(),
        }, SceneOption.Additive);
    }

    /// Gives up the run. The caller opens the next screen.
    public void AbortGame(StorySession session)
    {
        session.FinishCardGame(SuccessCardManager.I.GameScore, StoryResultStatus.Unfinished);
        StorySession.DeleteBackup();
        SuccessCardManager.I.Reset();
    }
}
