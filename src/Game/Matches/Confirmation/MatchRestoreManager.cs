using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Utility;
using R3;

namespace Quorvin.Scene.MatchConfirmation;

/// Stores what is needed to resume a match after the game was closed: the start data, all orders, and how many steps have been
/// shown. Tutorial matches start from the beginning instead.
public static class MatchRestoreManager
{
    const string ConfirmationCacheKey = "MatchConfirmation", PlayballCacheKey = "MatchPlayBall",
        OperationHistoryCacheKey = "MatchOperationHistory", WaitingOrdersKey = "MatchWaitingOrders", PromisesKey = "MatchPromises";
    const string BreakPointKey = "MatchBreakPoint", BreakSceneKey = "MatchBreakScene", DramaPlayedTimingsKey = "DramaPlayedTimings";
    const int CacheLifeMinutesDefault = 30;

    sealed class PlayedDramaInningsInformation
    {
        public List<Inning> innings = [];
    }

    public static int CacheLifeMinutes => SharedConstants.Loaded ? SharedConstants.I.match.matchRestoreCacheLife : CacheLifeMinutesDefault;

    sealed class WaitingOrders
    {
        public int atBat;
        public Dictionary<int, bool> orders = [];
    }

    public static bool InTutorial => !TutorialData.GetTutorialFinished();
    public static bool MatchRestorable => LoadRestoreInformation() is { } information && HasBegun(information);

    static bool HasBegun(MatchRestoreInformation information) => information.RequestVersion != "" || LoadPlayBallResponseData() != null;

    /// Also deletes a stored match that is too old.
    public static MatchRestoreInformation? LoadRestoreInformation()
    {
        if (CryptedStoryStore.LoadBackup<MatchRestoreInformation>(ConfirmationCacheKey) is not { } information) return null;
        if (information.ExpiredAt >= TimeManager.Now) return information;
        DeletedAllBackup();
        return null;
    }

    public static void StoreConfirmationArgument(MatchConfirmationScene.Argument argument, string requestVersion) =>
        StoreMatch(new() { Argument = argument }, requestVersion);

    /// Call this before the server is asked for the match, with the number of the request: the price may be taken and the answer
    /// lost.
    /// <param name="end">After this time the match can't be played any more.</param>
    public static void StoreMatch(MatchRestoreInformation match, string requestVersion, DateTime? end = null)
    {
        var expiry = TimeManager.Now.AddMinutes(CacheLifeMinutes);
        (match.RequestVersion, match.ExpiredAtUnix) = (requestVersion, TimeUtil.ToUnixTime(end < expiry ? end.Value : expiry));
        DeletedAllBackup();
        Store(ConfirmationCacheKey, match);
    }

    /// Called when more is known about the match.
    public static void UpdateConfirmationArgument(MatchConfirmationScene.Argument argument)
    {
        if (LoadRestoreInformation() is not { } match) return;
        match.Argument = argument;
        Store(ConfirmationCacheKey, match);
    }

    /// The player may have changed the language since the match began.
    /// <param name="schoolName">The current name of the other school; null when it isn't known.</param>
    public static void CallOpponent(string? schoolName)
    {
        if (schoolName == null || LoadRestoreInformation() is not { } match) return;
        match.Mode.CallOpponent(match, schoolName);
        Store(ConfirmationCacheKey, match);
    }

    /// Deletes a match that can't be resumed, tells the player and leads home.
    public static void GiveUp(string reason)
    {
        Log.Error($"The stored match ({LoadRestoreInformation()?.Mode.Type}) can't go on: {reason}");
        DeletedAllBackup();
        OkCancelDialog.ShowSimpleDialog(Localize.I.Get("MatchRestoreConfirmTitle"), Localize.I.Get("MatchRestoreConfirmExpiredDescription"), oneButton: true)
            .Subscribe(_ => MyPageScene.ChangeScene());
    }

    /// Called when a match begins: none of it has been shown yet.
    public static void StorePlayBallResponseData(string responseData)
    {
        DeleteProgress();
        PrefUtil.DeleteKey(DramaPlayedTimingsKey);
        Store(PlayballCacheKey, responseData);
    }

    public static string? LoadPlayBallResponseData() => CryptedStoryStore.LoadBackup<string>(PlayballCacheKey);

    public static void StoreOperationHistory(string history) => Store(OperationHistoryCacheKey, history);
    public static string? LoadOperationHistory() => CryptedStoryStore.LoadBackup<string>(OperationHistoryCacheKey);

    /// Stores the orders that the scripts get with the next pitch, by their ids, and whether each is in its stronger form.
    /// <param name="atBat">The step with which the at-bat began.</param>
    public static void StoreWaitingOrders(int atBat, Dictionary<int, bool> orders) =>
        Store(WaitingOrdersKey, new WaitingOrders { atBat = atBat, orders = orders });

    public static Dictionary<int, bool> LoadWaitingOrders(int atBat) =>
        CryptedStoryStore.LoadBackup<WaitingOrders>(WaitingOrdersKey) is { } waiting && waiting.atBat == atBat ? waiting.orders : [];

    /// Stores the chances shown on the cards of all orders so far, in their sequence. Null for a change of players.
    public static void StorePromises(List<AimChance?> promises) => Store(PromisesKey, promises);
    public static List<AimChance?> LoadPromises() => CryptedStoryStore.LoadBackup<List<AimChance?>>(PromisesKey) ?? [];

    /// Gives the match up if a part of it can't be read, because it would go on differently. Call this first: reading a damaged
    /// part deletes it.
    public static bool GiveUpWhenDamaged()
    {
        if (!IsLost<MatchRestoreInformation>(ConfirmationCacheKey) && !IsLost<string>(PlayballCacheKey)
            && !IsLost<string>(OperationHistoryCacheKey) && !IsLost<WaitingOrders>(WaitingOrdersKey)) return false;
        DeletedAllBackup();
        return true;
    }

    /// Gives the match up if the player didn't resume it in time.
    public static bool GiveUpWhenExpired()
    {
        if (CryptedStoryStore.LoadBackup<MatchRestoreInformation>(ConfirmationCacheKey) is not { } match
            || match.ExpiredAt >= TimeManager.Now || !HasBegun(match)) return false;
        DeletedAllBackup();
        return true;
    }

    static bool IsLost<T>(string key) where T : class => CryptedStoryStore.HasBackup(key) && CryptedStoryStore.LoadBackup<T>(key) == null;

    /// <param name="processCount">How many steps of the simulator have been shown.</param>
    /// <param name="scene">The last thing that the player saw.</param>
    public static void RefreshBreakPoint(int processCount, string scene)
    {
        if (InTutorial) return;
        Preferences.SetString(BreakSceneKey, $"{processCount}:{scene}"); // saved together with the next value
        PrefUtil.SetInt(BreakPointKey, processCount);
    }

    public static int LoadBreakPoint() => PrefUtil.GetInt(BreakPointKey, 0);

    /// Empty when the stored scene belongs to another step.
    public static string LoadBreakScene() =>
        Preferences.GetString(BreakSceneKey).Split(':') is [var steps, var scene] && steps == $"{LoadBreakPoint()}" ? scene : "";

    public static void RefreshPlayedDramaInnings(IEnumerable<Inning> innings)
    {
        if (!InTutorial) PrefUtil.SetString(DramaPlayedTimingsKey, GameJson.Write(new PlayedDramaInningsInformation { innings = [.. innings] }));
    }

    public static List<Inning> LoadPlayedDramaInnings() =>
        GameJson.ReadStored<PlayedDramaInningsInformation>(DramaPlayedTimingsKey, PrefUtil.GetString(DramaPlayedTimingsKey)).innings;

    /// Deletes the progress of the match, but not its start data.
    public static void DeleteProgress()
    {
        CryptedStoryStore.DeleteBackup(OperationHistoryCacheKey);
        CryptedStoryStore.DeleteBackup(WaitingOrdersKey);
        CryptedStoryStore.DeleteBackup(PromisesKey);
        PrefUtil.DeleteKey(BreakPointKey);
        Preferences.DeleteKey(BreakSceneKey);
    }

    public static void DeletedAllBackup()
    {
        DeleteProgress();
        CryptedStoryStore.DeleteBackup(ConfirmationCacheKey);
        CryptedStoryStore.DeleteBackup(PlayballCacheKey);
        PrefUtil.DeleteKey(DramaPlayedTimingsKey);
    }

    static void Store<T>(string key, T data)
    {
        if (!InTutorial) CryptedStoryStore.SaveBackup(data, key);
    }
}
