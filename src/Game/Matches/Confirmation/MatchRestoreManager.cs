using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Utility;
using R3;

namespace Quorvin.Scene.MatchConfirmation;

/// Keeps what a match needs to go on after the game was closed: how it began, what was ordered since, and how much
/// of it has been shown. Matches of the tutorial begin anew.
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

    /// Deletes everything that is too old.
    public static MatchRestoreInformation? LoadRestoreInformation()
    {
        if (CryptedStoryStore.LoadBackup<MatchRestoreInformation>(ConfirmationCacheKey) is not { } information) return null;
        if (information.ExpiredAt >= TimeManager.Now) return information;
        DeletedAllBackup();
        return null;
    }

    public static void StoreConfirmationArgument(MatchConfirmationScene.Argument argument, string requestVersion) =>
        StoreMatch(new() { Argument = argument }, requestVersion);

    /// Comes before the match is asked for, with the number of the request: the server may take the price, and its answer be lost.
    /// <param name="end">Then nobody can play it any more.</param>
    public static void StoreMatch(MatchRestoreInformation match, string requestVersion, DateTime? end = null)
    {
        var expiry = TimeManager.Now.AddMinutes(CacheLifeMinutes);
        (match.RequestVersion, match.ExpiredAtUnix) = (requestVersion, TimeUtil.ToUnixTime(end < expiry ? end.Value : expiry));
        DeletedAllBackup();
        Store(ConfirmationCacheKey, match);
    }

    /// More is known of the match by now.
    public static void UpdateConfirmationArgument(MatchConfirmationScene.Argument argument)
    {
        if (LoadRestoreInformation() is not { } match) return;
        match.Argument = argument;
        Store(ConfirmationCacheKey, match);
    }

    /// The player may read another language by now than when the match began.
    /// <param name="schoolName">As the other school is called today; null when nobody knows.</param>
    public static void CallOpponent(string? schoolName)
    {
        if (schoolName == null || LoadRestoreInformation() is not { } match) return;
        match.Mode.CallOpponent(match, schoolName);
        Store(ConfirmationCacheKey, match);
    }

    /// Nobody can take the stored match up again. The player hears of it and goes home.
    public static void GiveUp(string reason)
    {
        Log.Error($"The stored match ({LoadRestoreInformation()?.Mode.Type}) can't go on: {reason}");
        DeletedAllBackup();
        OkCancelDialog.ShowSimpleDialog(Localize.I.Get("MatchRestoreConfirmTitle"), Localize.I.Get("MatchRestoreConfirmExpiredDescription"), oneButton: true)
            .Subscribe(_ => MyPageScene.ChangeScene());
    }

    /// A match begins: nothing of it has been shown yet.
    public static void StorePlayBallResponseData(string responseData)
    {
        DeleteProgress();
        PrefUtil.DeleteKey(DramaPlayedTimingsKey);
        Store(PlayballCacheKey, responseData);
    }

    public static string? LoadPlayBallResponseData() => CryptedStoryStore.LoadBackup<string>(PlayballCacheKey);

    public static void StoreOperationHistory(string history) => Store(OperationHistoryCacheKey, history);
    public static string? LoadOperationHistory() => CryptedStoryStore.LoadBackup<string>(OperationHistoryCacheKey);

    /// Orders of an at-bat that the scripts get with its pitch, by their ids, and whether they are in their stronger form.
    /// <param name="atBat">The step that it began with.</param>
    public static void StoreWaitingOrders(int atBat, Dictionary<int, bool> orders) =>
        Store(WaitingOrdersKey, new WaitingOrders { atBat = atBat, orders = orders });

    public static Dictionary<int, bool> LoadWaitingOrders(int atBat) =>
        CryptedStoryStore.LoadBackup<WaitingOrders>(WaitingOrdersKey) is { } waiting && waiting.atBat == atBat ? waiting.orders : [];

    /// What the cards of all orders so far have promised, in their sequence. Null for a change of players.
    public static void StorePromises(List<AimChance?> promises) => Store(PromisesKey, promises);
    public static List<AimChance?> LoadPromises() => CryptedStoryStore.LoadBackup<List<AimChance?>>(PromisesKey) ?? [];

    /// A part of it was written down but can't be read. It would become another match, so it is given up.
    /// Ask this first: whoever looks at a damaged part deletes it.
    public static bool GiveUpWhenDamaged()
    {
        if (!IsLost<MatchRestoreInformation>(ConfirmationCacheKey) && !IsLost<string>(PlayballCacheKey)
            && !IsLost<string>(OperationHistoryCacheKey) && !IsLost<WaitingOrders>(WaitingOrdersKey)) return false;
        DeletedAllBackup();
        return true;
    }

    /// The player could have gone on, but for too long hasn't.
    public static bool GiveUpWhenExpired()
    {
        if (CryptedStoryStore.LoadBackup<MatchRestoreInformation>(ConfirmationCacheKey) is not { } match
            || match.ExpiredAt >= TimeManager.Now || !HasBegun(match)) return false;
        DeletedAllBackup();
        return true;
    }

    static bool IsLost<T>(string key) where T : class => CryptedStoryStore.HasBackup(key) && CryptedStoryStore.LoadBackup<T>(key) == null;

    /// <param name="processCount">Steps of the simulator that have been shown.</param>
    /// <param name="scene">What the player has seen last.</param>
    public static void RefreshBreakPoint(int processCount, string scene)
    {
        if (InTutorial) return;
        Preferences.SetString(BreakSceneKey, $"{processCount}:{scene}"); // saved together with the next one
        PrefUtil.SetInt(BreakPointKey, processCount);
    }

    public static int LoadBreakPoint() => PrefUtil.GetInt(BreakPointKey, 0);

    /// Empty when it belongs to another point.
    public static string LoadBreakScene() =>
        Preferences.GetString(BreakSceneKey).Split(':') is [var steps, var scene] && steps == $"{LoadBreakPoint()}" ? scene : "";

    public static void RefreshPlayedDramaInnings(IEnumerable<Inning> innings)
    {
        if (!InTutorial) PrefUtil.SetString(DramaPlayedTimingsKey, GameJson.Write(new PlayedDramaInningsInformation { innings = [.. innings] }));
    }

    public static List<Inning> LoadPlayedDramaInnings() =>
        GameJson.ReadStored<PlayedDramaInningsInformation>(DramaPlayedTimingsKey, PrefUtil.GetString(DramaPlayedTimingsKey)).innings;

    /// Forgets how far a match has come, not how it began.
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
