using Quorvin.Success.SkillSelection;
using Quorvin.SuccessCardGame;
using Quorvin.Utility;

namespace Quorvin.Success.Data;

/// One training run. All of its screens pass it on.
public sealed class StorySession
{
    public const string EventSkipSetting = "EventSkip", AnimationSkipSetting = "AnimationSkip", MasterModeSetting = "MasterMode";

    /// Saved while the selected story can't be skipped yet. The three settings are off then.
    public const string FirstPlayKey = "FirstPlay";

    const string BackupKey = "Success";
    const int SupporterPlace = 9;

    readonly StorySessionData data;
    bool saved = true;

    StorySession(StorySessionData data) => this.data = data;

    /// The three settings count as off while the selected story is new.
    public static void KnowStory(bool known) => Preferences.SetFlag(FirstPlayKey, !known);

    public static bool EventSkip => IsOn(EventSkipSetting);
    public static bool AnimationSkip => IsOn(AnimationSkipSetting);
    public static bool MasterModePref => IsOn(MasterModeSetting);

    public UserSuccessStory Story => data.story;
    public Supporter? Supporter => data.supporter;
    public StoryStartResponse? ResponseData => data.response;
    public int PrologueEpisodeId => data.response?.prologueEpisodeId ?? 0;
    public IReadOnlyList<SuccessMatch> Matches => data.response?.matches ?? [];
    public SuccessCardGameData? CardGameData => data.cardGameData;
    public string? EngineVersion => data.engineVersion;
    public bool Tutorial => data.tutorial;
    public int Month => data.month;
    public int DaysLeft => data.daysLeft;
    public int NextSection => data.nextSection;
    public List<SkillAim> Aims => data.aims;
    public int TeamGradeScore => data.teamGradeScore;
    public StorySessionStep CurrentStep => data.currentStep;
    public StoryResultStatus ResultStatus => data.resultStatus;
    public SuccessScore FinalScore => data.finalScore.GetScore();

    /// If the player skips dramas, she is still asked for each one of a story that she has completed only once.
    public bool AsksToSkip => Story.finishCount > 0 && EventSkip;

    /// Not available for a player's first run of a story.
    public bool MasterMode => !Story.FirstPlay && Story.CanStartWithMasterMode && MasterModePref;

    /// The number of the run that a skip repeats.
    public int? LogNumber => data.logNumber;
    public bool SkipSession => data.logNumber != null;

    // Skipping costs tickets, the free daily ones first. Some are refunded.
    public int UseDailyTicketAmount { get; private init; }
    public int TicketReturnedNum { get; set; }
    public int NormalTicketReturnedNum =>
        Math.Min(TicketReturnedNum, SharedConstants.I.success.skip.requireTicketNums[(int)Story.StoryDifficulty] - UseDailyTicketAmount);
    public int DailyTicketReturnedNum => TicketReturnedNum - NormalTicketReturnedNum;

    /// The club budget for the remaining points.
    public int ConvertedClubBudget { get; set; }

    /// The best ones first.
    public IReadOnlyList<LearnedSkill> Learned { get; set; } = [];

    /// The school's team before and after the run was settled.
    public (int Before, int After) Strength { get; set; }

    /// The run was interrupted and has been resumed.
    public bool Resumed { get; private init; }

    /// The rules have changed since the run began, so it can't be resumed. If the scripts have no version, they may be repaired.
    public bool Outdated => CardScriptCache.Version != "" && !CardScriptCache.Scripts.Knows(EngineVersion);

    /// It is unknown whether the server has started the run.
    public bool Pending => data.responseText == null && !SkipSession;

    /// A run that is about to be requested.
    public static StorySession Create(UserSuccessStory story, Supporter? supporter) => new(new()
    {
        story = story, supporter = supporter, startRequest = ApiTask.NewVersion(), cardGameData = new(), engineVersion = CardScriptCache.Version,
        tutorial = story.storyId == SharedConstants.I.success.tutorialStoryId,
    });

    /// Repeats a run without playing it.
    public static StorySession CreateSkipSession(UserSuccessStory story, int logNumber, Supporter? supporter, int dailyTicketAmount) => new(new()
    {
        story = story, supporter = supporter, logNumber = logNumber, currentStep = StorySessionStep.SkillSelection, resultStatus = StoryResultStatus.Skip,
        finalScore = story.logs[logNumber - 1].ToSuccessScore(),
    })
    {
        UseDailyTicketAmount = dailyTicketAmount,
    };

    /// The interrupted run, if the server knows the same one.
    public static StorySession? CreateFromBackup(PlayerSuccessProgress progress)
    {
        if (CryptedStoryStore.LoadBackup<StorySessionData>(BackupKey) is not { } data || data.story.storyId != progress.storyId
            || data is not { currentStep: not StorySessionStep.Finished, IsWhole: true }) return null;
        // The language may have changed since then.
        data.story.Completed();
        if (progress.matches.Length > 0) data.response?.matches = progress.matches;
        return new(data) { Resumed = true };
    }

    public static bool HasBackup => CryptedStoryStore.HasBackup(BackupKey);

    public static void DeleteBackup() => CryptedStoryStore.DeleteBackup(BackupKey);

    /// Creates the request that starts the run. It is the same for each attempt.
    public StoryStartTask CreateStart() => new(Story, Supporter, MasterMode) { RequestVersion = data.startRequest };

    /// The server has begun the run.
    public void Begin(string responseText)
    {
        data.responseText = responseText;
        data.teamGradeScore = data.response!.teamGradeScore;
    }

    /// If the run can't be saved, the player is told once and can continue.
    public void Flush()
    {
        if (SuccessCardManager.I is var cards && cards.IsPlayingOf(CardGameData))
            (data.month, data.daysLeft, data.nextSection) = (cards.Month, cards.RemainTurnThisSection + 1, cards.IsBetweenSections ? cards.Section + 1 : 0);
        bool before = saved;
        saved = CryptedStoryStore.SaveBackup(data, BackupKey);
        if (before && !saved) DialogUtil.ShowOkDialog(Localize.I.Get("Error"), Localize.I.Format("SuccessUnsaved", DataFolder.Root));
    }

    /// Dramas that were seen to the end aren't repeated when a run is resumed. No drama occurs twice in a run.
    public bool HasSeen(int episodeId) => data.seenDramas.Contains(episodeId);

    public void Remember(int episodeId)
    {
        data.seenDramas.Add(episodeId);
        Flush();
    }

    /// What can be exchanged for these points, including a visitor's skill.
    /// <param name="items">The story's items.</param>
    public ExchangeSelector OffersFor(SuccessScore score, IEnumerable<Model.SuccessPointExchangeItem> items) =>
        new(Player.SuccessOrder.MembersOf(Story.storyId), Story.storyId, new(score.CardScore, score.BondsEvidence),
            Supporter is { } helper && helper.CanGetTrickSkill() ? Player.Visitor.GetById(helper.id) : null, items, (row, girl) => row.CheckCondition(girl));

    /// How many skills the game would choose for these points.
    public int CountLearnable(SuccessScore score)
    {
        var offers = OffersFor(score, []);
        offers.Choose(Aims);
        offers.ChooseBest();
        return offers.Everybody.Sum(learner => learner.Selected.Count(exchange => !exchange.Learned));
    }

    /// Ends the card game. An unfinished one is given up.
    public void FinishCardGame(SuccessScore score, StoryResultStatus status)
    {
        if (CurrentStep != StorySessionStep.CardGame) return;
        if (status == StoryResultStatus.Unfinished) data.currentStep = StorySessionStep.Finished;
        else (data.currentStep, data.finalScore) = (StorySessionStep.SkillSelection, new(score));
        data.resultStatus = status;
        Flush();
    }

    public SuccessCardInitialData CreateInitialData()
    {
        var members = Player.SuccessOrder.GetOrderByStoryId(Story.storyId)?.Characters.ConvertAll(member => member.Character) ?? [];
        return SuccessCardInitialData.Of(ResponseData!, data.responseText!, EngineVersion, [.. ResponseData!.specialDeckCards.Select((card, place) =>
            place == SupporterPlace ? Supporter?.supportCharacter : members.Find(member => member?.characterId == card.id))]);
    }

    static bool IsOn(string setting) => Preferences.HasKey(setting) && !Preferences.HasKey(FirstPlayKey);
}
