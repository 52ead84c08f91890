namespace Quorvin.Tutorial;

/// Leads new players through the tutorial. The server saves their progress.
public sealed partial class TutorialManager : PersistentSingleton<TutorialManager>
{
    /// The order in which they join. The girl whom nobody knows yet is last.
    public static readonly ulong[] OrderedScoutCharacterIds = [4, 2, 5, 7, 9, 8, 6, 1, 3, 12];

    /// Reports a completed step to the server, and continues after its confirmation. After the tutorial, nothing happens.
    public void PassageCheckPoint(TutorialProgress checkPoint, Action? continuation = null, int characterId = 0)
    {
        if (TutorialData.GetTutorialFinished()) return;
        var task = new UpdateTutorialTask(new((int)checkPoint, checkPoint == TutorialProgress.ProgressCompleted, characterId));
        NetworkManager.I.Connect(new(task)
        {
            OnSuccess = () =>
            {
                Log.Info($"The tutorial has come to {checkPoint}");
                AttributionTracker.SendEvent(checkPoint);
                continuation?.Invoke();
            },
            OnError = error => TellAndRetry(error, () => PassageCheckPoint(checkPoint, continuation, characterId)),
        });
    }

    /// A new player can't continue without the server's confirmation, so the request is repeated until it succeeds.
    public static void TellAndRetry(ErrorResponse error, Action again)
    {
        Log.Error($"The tutorial asks again: {error.Code} {error.errorMessage}");
        if (error.Shown) return;
        DialogUtil.ShowRefusal(Localize.I.Get("Error"), error.errorMessage, again, Localize.I.Get("Confirm"));
    }

    /// Resumes an interrupted tutorial.
    public void RecoveryProgress()
    {
        var progress = Player.TutorialProgress.GetRecoveryProgressEnum();
        if (progress == TutorialProgress.MatchPartAStart) TutorialData.DeleteUserInformationInput();
        SeedUser();
        switch (progress)
        {
            case TutorialProgress.DownloadCompleted:
            case TutorialProgress.CharacterGiftDone:
                TutorialScene.ChangeScene(new(progress));
                break;
            case TutorialProgress.MatchPartAStart:
                StartBackgroundDownload(DownloadPart.PartB);
                TutorialScene.PartAGameScene();
                break;
            case TutorialProgress.MatchPartACompleted:
            case TutorialProgress.OpeningAnimation_2:
                StartBackgroundDownload(DownloadPart.PartB);
                TutorialScene.ChangeScene(new(progress));
                break;
            case TutorialProgress.TeamJoined:
                ReturnToChoice();
                break;
        }
    }

    // The server may have received the choice even if its answer was lost.
    void ReturnToChoice()
    {
        var task = new GetTutorialProgressTask();
        NetworkManager.I.Connect(new(task)
        {
            OnSuccess = () =>
            {
                if (task.GetResult()?.progress >= (int)TutorialProgress.CharacterGiftDone) TutorialScene.ChangeScene(new(TutorialProgress.CharacterGiftDone));
                else ChooseLast();
            },
        });
    }

    /// The player's data for the tutorial: the names that she has entered, no items, and no trust.
    public void SeedUser()
    {
        if (TutorialDedicatedData.Get<PlayerUser>(TutorialDedicatedData.Type.PlayerUser) is not { user: { } user } seed)
        {
            Log.Error("There is no player");
            return;
        }
        if (TutorialData.GetSchoolName() is { Length: > 0 } school) user.schoolName = school;
        if (TutorialData.GetUserName() is { Length: > 0 } name) user.fullName = name;
        user.schoolSuffix = TutorialData.GetSchoolSuffixIndex();
        user.characterCapacity = SharedConstants.I.user.characterCapacity.initial;
        Player.User.Set(seed);
        Player.Item.Set(new() { items = [] });
        Player.MaterialCharacter.Set(new() { materials = [] });
        Player.CharacterProfiles.Set(new() { characterProfiles = [] });
    }

    /// The girls in the player's first scouting.
    public static List<Character> GetScoutCharacters()
    {
        var girls = Find<PlayerCharacter>(TutorialDedicatedData.Type.PlayerCharactersB)?.characters ?? [];
        var newcomers = OrderedScoutCharacterIds.Select(id => girls.Find(girl => girl.id == id)).OfType<Character>().ToList();
        foreach (var girl in newcomers) girl.isNew = true;
        return newcomers;
    }

    /// The first ten girls join. Without them, the last one is next.
    public void MeetTeam()
    {
        if (LendTeam(TutorialDedicatedData.Type.PlayerCharactersB, null)) ScoutTopScene.ChangeScene();
        else ChooseLast();
    }

    /// The last girl, whom the player recruits herself.
    public void ChooseLast()
    {
        LendTeam(TutorialDedicatedData.Type.PlayerCharactersB, TutorialDedicatedData.Type.PlayerOrderA);       // she replaces another girl
        PassageCheckPoint(TutorialProgress.TeamJoined, () => TutorialCharacterGiftScene.ChangeScene());
    }

    /// Lends the tutorial's girls and line-up to the player. Missing data is left unchanged.
    public bool LendTeam(TutorialDedicatedData.Type? girls, TutorialDedicatedData.Type? order)
    {
        var characters = girls is { } cards ? Find<PlayerCharacter>(cards) : null;
        var team = order is { } lineUp ? Find<PlayerTeam>(lineUp) : null;
        if (characters != null) Player.Character.Set(characters);
        if (team != null) Player.Team.Set(team);
        return (girls == null || characters != null) && (order == null || team != null);
    }

    static T? Find<T>(TutorialDedicatedData.Type type) where T : class
    {
        var record = TutorialDedicatedData.Get<T>(type);
        if (record == null) Log.Error($"The tutorial has no record of {type}");
        return record;
    }
}
