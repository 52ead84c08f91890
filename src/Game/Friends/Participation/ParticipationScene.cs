/*
 * Leads through an away practice in one scene. SceneStart loads what is missing, and Init then
 * shows either the visit under way or the choice of school, then girl, then confirmation. The
 * choices gather in newParticipation, which Dispatch checks and Send turns into requests. Finish
 * ends a visit, shows the skill learned and opens the scene anew. The steps share the back button,
 * so each one sets where it leads.
 */
using Quorvin.Scene.Participation;
using R3;

namespace Quorvin.Scene;

/// Away practice: a girl visits another school, and comes back with what she has learned there.
[TipsTag("common")]
[SceneManifest("Participation", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class ParticipationScene : SceneBase<ParticipationScene>
{
    const string TitleKey = ParticipationView.TitleKey, DrillPlace = "drill";

    // These refusals mean that a girl is away already, that she is needed here, or that the budget is too small.
    static readonly List<Reason> HandlingErrorCodes = [Reason.SomebodyAway, Reason.InLineUp, Reason.NoBudget];

    [Layout] readonly FriendSelectView friendSelectView = null!;
    [Layout] readonly CharacterSelectView characterSelectView = null!;
    [Layout] readonly ParticipationView participationView = null!;
    [Layout] readonly CommonHeader commonHeader = null!;

    /// <summary>
    /// The draft of a visit: ChooseSchool fills the school, ChooseCharacter the girl. An id of 0
    /// means that no girl is chosen.
    /// </summary>
    readonly Model.Participation newParticipation = new();

    Action? BackOverride { get => commonHeader.CommonBackButton.OverrideBackButtonEvent; set => commonHeader.CommonBackButton.OverrideBackButtonEvent = value; }

    protected override void SceneStart()
    {
        List<ApiTask> missing = [];
        // Fetches the visit again if it isn't loaded or is stale. For example, a visit with no
        // time left but no rewards is stale, because its result has yet to be fetched.
        if (!Player.Participation.IsValid() || IsStale(Player.Participation.Data?.practice)) missing.Add(new PracticeTask());
        if (!Player.SuccessOrder.IsValid()) missing.Add(new SuccessOrderTask());
        // Init runs at once or after a successful reply, so the views aren't set up before their
        // data is there.
        if (missing.Count == 0) Init();
        else NetworkManager.I.Connect(new(missing) { OnSuccess = Init });
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.TransToParticipation);
    }

    // The girl is back without a result, or away for longer than possible: the clock was set back.
    static bool IsStale(Model.Participation? practice) => practice != null
        && (practice.ReturnAtTime() == TimeSpan.Zero
            ? practice.rewards.Count == 0
            : practice.ReturnAtTime() > TimeSpan.FromHours(SharedConstants.I.practice.period));

    void Init()
    {
        // Set before the branch, since a visit under way needs the finish button and a new one the
        // dispatch button.
        participationView.ButtonGroup.DispatchButtonAction = Dispatch;
        participationView.ButtonGroup.FinishButtonAction = Finish;
        if (Player.Participation.Data?.practice is { } practice)
        {
            participationView.Show(practice);
            return;
        }
        friendSelectView.CloseEvent = ChooseSchool;
        friendSelectView.OverrideBackButtonEvent = GoBack;
        characterSelectView.CloseEvent = ChooseCharacter;
        // On the first pass, going back calls Show, which returns to the normal tab.
        // ReselectCharacter later swaps in ShowAgain.
        characterSelectView.OverrideBackButtonEvent = () => LeaveCharacters(friendSelectView.Show);
        friendSelectView.Show();
    }

    public override void SceneBackKeyDelegate()
    {
        // The key does what the button in the header does, so both stay in step.
        if (BackOverride is { } back) back();
        else GoBack();
    }

    /// Leads to the drills, or home before the drills are unlocked.
    static void GoBack() => SceneManager.I.GoBack(GoToDrills);

    static void GoToDrills()
    {
        // Clears the way back first, as the drills or home become the new start of the way.
        SceneManager.I.ForgetWay();
        if (Places.FindOpen(DrillPlace) is { } drills) drills.Go(new(DrillPlace, isCurrentTitle: false));
        else MyPageScene.ChangeScene();
    }

    void ChooseSchool(Friendship school)
    {
        // If the school has too many requests, the player is asked first. Refusing leaves the list
        // of schools open and the draft unchanged.
        if (!school.IsNonFriendOverRequested()) ShowCharacters();
        else Own(OkCancelDialog.ShowSimpleDialog(Localize.I.Get("ParticipationFullRequestedTitle"), Localize.I.Get("ParticipationFullRequestedDescription"))
            .Where(agreed => agreed).Subscribe(_ => ShowCharacters()));

        void ShowCharacters()
        {
            newParticipation.school = school;
            friendSelectView.Object.Active = false;
            characterSelectView.Show(school);
        }
    }

    void ChooseCharacter(ICharacter character)
    {
        newParticipation.userCharacterId = character.Id;
        participationView.Show(newParticipation);
        // From the confirmation, back leads to the girls and not out of the scene.
        BackOverride = ReselectCharacter;
    }

    // From here on, the list of schools keeps its state.
    void ReselectCharacter()
    {
        participationView.Object.Active = false;
        characterSelectView.OverrideBackButtonEvent = () => LeaveCharacters(friendSelectView.ShowAgain);
        // The school was set in ChooseSchool, which comes before any choice of a girl, so it can't
        // be null here.
        characterSelectView.Show(newParticipation.school!);
    }

    void LeaveCharacters(Action showSchools)
    {
        // Drops the girl but not the school, so Dispatch does nothing until a girl is chosen
        // again.
        newParticipation.userCharacterId = 0;
        characterSelectView.Object.Active = false;
        showSchools();
    }

    void Dispatch()
    {
        // Does nothing while the draft is incomplete, and takes the school and the id from it in
        // the same step.
        if (newParticipation is not { school: { } school, userCharacterId: > 0 and var characterId }) return;
        // Checked before any request is sent. A budget equal to the cost is enough.
        if (Player.User.User!.clubBudget < (ulong)SharedConstants.I.practice.cost) Tell(TitleKey, Localize.I.Get("ParticipationCostShortage"));
        else Send(characterId, school.id);
    }

    void Send(ulong characterId, ulong schoolId)
    {
        List<ApiTask> tasks = [new PracticeTask(characterId, schoolId), new UserTask()];
        // The request to become a sister school travels with the visit but is a task of its own,
        // so it can fail although the girl has left.
        if (participationView.RequestFriend) tasks.Add(new FriendshipsTask(schoolId, FriendshipsTask.Mode.Request));
        NetworkManager.I.Connect(new(tasks)
        {
            OnSuccess = () => Tell("ParticipationDispatchConfirmTitle", Farewell(), GoBack),
            OnError = error =>
            {
                // The girl has left, even if the school has refused to become a sister school.
                string? refused = (SisterSchoolRequestConfirmDialog.ErrorCode?)error.error?.code switch
                {
                    SisterSchoolRequestConfirmDialog.ErrorCode.FullOfRequest => "SisterSchoolFullOfRequestAsParticipation",
                    SisterSchoolRequestConfirmDialog.ErrorCode.FullOfFriend => "SisterSchoolFullOfFriendRequest",
                    SisterSchoolRequestConfirmDialog.ErrorCode.AlreadyFriend => "SisterSchoolAlreadyFriendBody",
                    _ => null,
                };
                // An error that isn't about the sister school goes to the general dialog, with the
                // refusals expected here. Otherwise the farewell is shown together with the
                // reason, and the player goes home.
                if (refused == null) NetworkManager.ShowApiErrorDialog(error, HandlingErrorCodes);
                else Tell("Error", $"{Farewell()}\n{Localize.I.Get(refused)}", () => MyPageScene.ChangeScene());
            },
        });
    }

    static string Farewell() => Localize.I.Format("ParticipationDispatchConfirmDescription",
        Player.Participation.ParticipationCharacter?.ProfileMaster?.FullName, Player.Participation.ParticipationSchool?.SchoolNameWithSuffix);

    static void Finish()
    {
        if (!Player.Participation.Greetable) return;
        // Read before the request, because its tasks load this data anew and finish the visit.
        var (character, school, skill) = (Player.Participation.ParticipationCharacter, Player.Participation.ParticipationSchool,
            Player.Participation.SkillToLearn);
        string? name = character?.ProfileMaster?.FullName;
        // Also measured before the new skill arrives: with 4 slots, 4 skills lead to the question
        // about replacing, 3 to a plain greeting.
        bool full = character != null && character.AvailableSkills.Count >= character.SkillSlots;
        NetworkManager.I.Connect(new(new PracticeFinishTask(), new CharactersTask(), new CharacterMaterialsTask(), new UserTask())
        {
            OnSuccess = () =>
            {
                // Without a skill or a known girl there is no effect to play, so the greeting
                // follows directly.
                if (skill == null || character == null) Greet("ParticipationFinishDescription");
                else PlayGetSkillEffects(skill, character.CharacterProfileId, () =>
                {
                    if (full) AskToReplace(character.id, WithHerWords("ParticipationSkillReplace"));
                    else Greet("ParticipationSkillFinish");
                });
            },
        });

        void Greet(string key) => Tell("ParticipationFinishTitle", WithHerWords(key), () => ChangeScene());

        // Adds the school's own words below the text if the school is known.
        string WithHerWords(string key)
        {
            string text = Localize.I.Format(key, name);
            return school == null ? text : SisterWords.Below(text, school, SisterWords.Occasion.Practice);
        }
    }

    /// <summary>
    /// Both dialogs go on to onComplete whatever the answer, so the flow can't stop here.
    /// </summary>
    static void PlayGetSkillEffects(Model.Master.Skill skill, int profileId, Action onComplete)
    {
        if (skill.RareSkill) RareSkillSelectionAcceptDialog.Ask(new(profileId, skill, Participation: true), _ => onComplete());
        else SkillSelectionAcceptDialog.Ask(then: _ => onComplete());
    }

    static void AskToReplace(ulong characterId, string question) => OkCancelDialog.Ask(new()
    {
        title = Localize.I.Get("ParticipationFinishTitle"),
        description = question,
        cancelButton = OkCancelDialog.ButtonParameter.Cancel(Localize.I.Get("No")),
        okButton = new() { text = Localize.I.Get("Yes"), color = OkCancelDialog.ButtonColor.Yellow },
    }, agreed =>
    {
        // The girl is looked up again by id to get her data as it is after the request. If the
        // player declines or she isn't found, the scene opens anew without a replacement.
        if (agreed && Player.Character.GetCharacterById(characterId) is { } character) SkillReplaceDialog.Ask(character, _ => ChangeScene());
        else ChangeScene();
    });

    /// <summary>
    /// The follow-up runs however the notice is closed, since the answer is ignored.
    /// </summary>
    static void Tell(string titleKey, string text, Action? then = null) =>
        OkCancelDialog.Ask(SisterSchoolRequestConfirmDialog.Notice(titleKey, text), _ => then?.Invoke());
}
