namespace Quorvin.Tutorial;

/// Leads new players along the road of the tutorial. The server remembers how far they are.
public sealed partial class TutorialManager : PersistentSingleton<TutorialManager>
{
    const int BackgroundCharacter = 1010020;

    /// In this order they hand in their forms. She whom nobody knows yet is the last.
    public static readonly ulong[] OrderedScoutCharacterIds = [4, 2, 5, 7, 9, 8, 6, 1, 3, 12];

    /// Tells the server that a step is reached. The continuation comes with its yes; after the tutorial nothing happens.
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

    /// Without the server's yes a new player can't go on: the same wish again, as often as it takes.
    public static void TellAndRetry(ErrorResponse error, Action again)
    {
        Log.Error($"The tutorial asks again: {error.Code} {error.errorMessage}");
        if (error.Shown) return;
        AudioManager.I.PlaySe(Sound.Refusal);
        DialogUtil.ShowOkDialog(Localize.I.Get("Error"), error.errorMessage, again, Localize.I.Get("Confirm"));
    }

    /// Goes on with a tutorial that was broken off.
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
            case TutorialProgress.MatchPartBStart_1:
                TakeUp(TutorialScene.PartBGameScene);
                break;
            case TutorialProgress.MatchPartBCompleted:
                TakeUp(() => World.Sequences.Run(ShowSecondResult()));
                break;
            case TutorialProgress.Awakening:
                OnAwakeningProgress();
                break;
        }
    }

    void TakeUp(Action step) => StartAssetDownload(DownloadPart.PartB, () =>
    {
        StartBackgroundDownload(DownloadPart.Remained);
        RecoveryCharacters(step);
    });

    // The gift may have been chosen while this device did not hear the answer.
    static void OnAwakeningProgress()
    {
        var task = new GetTutorialProgressTask();
        NetworkManager.I.Connect(new(task)
        {
            OnSuccess = () => TutorialScene.ChangeScene(new(task.GetResult()?.progress is (int)TutorialProgress.ProgressCompleted
                or (int)TutorialProgress.CharacterGiftDone
                ? TutorialProgress.CharacterGiftDone : TutorialProgress.Awakening)),
        });
    }

    /// The player as the tutorial shows her: with the names she has typed, and nothing in the store. Nobody trusts her yet.
    public void SeedUser()
    {
        if (TutorialDedicatedData.Get<PlayerUser>(TutorialDedicatedData.Type.PlayerUser) is not { user: { } user } seed)
        {
            Log.Error("There is no player");
            return;
        }
        if (!TutorialData.GetTutorialFinished()) TakeNames(user);
        Player.User.Set(seed);
        Player.Item.Set(new() { items = [] });
        Player.MaterialCharacter.Set(new() { materials = [] });
        Player.CharacterProfiles.Set(new() { characterProfiles = [] });
    }

    /// Who greets a player that has no girls yet.
    public static Character? GetBackgroundCharacter() => Master.Character.Get(BackgroundCharacter)?.CreateCharacter(1);

    /// Who comes when the player scouts for the first time.
    public static List<Character> GetScoutCharacters()
    {
        var girls = Find<PlayerCharacter>(TutorialDedicatedData.Type.PlayerCharactersB)?.characters ?? [];
        var newcomers = OrderedScoutCharacterIds.Select(id => girls.Find(girl => girl.id == id)).OfType<Character>().ToList();
        foreach (var girl in newcomers) girl.isNew = true;
        return newcomers;
    }

    /// Without her girls nobody could be taught anything more, and the gift comes next.
    public void RecoveryCharacters(Action continuation)
    {
        if (LoadCharacters()) continuation();
        else PassageCheckPoint(TutorialProgress.Awakening, () => TutorialScene.ChangeScene(new(TutorialProgress.Awakening)));
    }

    public bool LoadCharacters() => LendTeam(TutorialDedicatedData.Type.PlayerCharactersB, null);

    /// Girls and line-up of the tutorial. What is missing stays as it was.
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
