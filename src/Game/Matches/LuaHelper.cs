using System.Globalization;
using Quorvin.Lua;
using Quorvin.Match.Data;
using Quorvin.Match.NeoLogic.LuaData;
using Quorvin.Scene.MatchConfirmation;
using Quorvin.Scripting;
using MatchDetail = Quorvin.Match.NeoLogic.LuaData.MatchDetail;

namespace Quorvin.Match;

/// The one environment in which the match scripts run, and every function of theirs that the game calls.
public static class LuaHelper
{
    const string ScriptFolder = "Scripts/MatchScripts/";

    // Runs for every match anew, since the module is loaded only once.
    const string InitializeScript = """
        function LoadGame(startData)
            require('game')
            return Simulator.new(CreatInitialDataByJson(startData))
        end
        """;

    static readonly PerWorld<Task<ScriptHost>?> Host = new(() => null);
    static readonly PerWorld<Constant?> Constants = new(() => null);
    static readonly PerWorld<bool> HasNewScripts = new(() => false);

    static LuaHelper() => AssetBundleManager.OnAssetBundleUpdated += ForgetScripts;

    public static ScriptHost Script => (Host.Value ??= Task.FromResult(Boot())).GetAwaiter().GetResult();

    /// Outlives the environment; only new scripts bring new ones.
    public static Constant Constant => Constants.Value ??= new(LuaObject.Of(Globals.CallPlain("GetConstant"))
        ?? throw new InvalidOperationException("The match scripts have no constants"));

    static LuaObject Globals => Script.Globals;

    public static Simulator InitializeSimulator(string responseData)
    {
        Script.Run(InitializeScript);
        return new(LuaObject.Of(Globals.CallPlain("LoadGame", responseData)) ?? throw new InvalidOperationException("The match scripts gave no simulator"));
    }

    /// Has a worker load the scripts, which takes as long as many frames.
    public static void Wake() => Host.Value ??= Task.Run(Boot);

    public static string GetVersion() => Get<string>("GetVersion") ?? "";

    public static void CheckRestoreGame(Simulator simulator) => CallIfThere("CheckRestoreGame", simulator.Table);
    public static MatchInningScore GetInningScore(Simulator simulator) => Get<MatchInningScore>("GetInningScore", simulator.Table) ?? new();
    public static MatchAtBat? GetLastInningLogTable(Simulator simulator) => Get<MatchAtBat>("GetLastInningLog", simulator.Table);
    public static List<Tactics> GetActiveTactics(Simulator simulator) => GetList("GetActiveTactics", table => new Tactics(table), simulator.Table);
    public static string GetOperationHistory(Simulator simulator) => Get<string>("GetOperationHistory", simulator.Table) ?? "";
    public static double GetPitcherStamina(Simulator simulator) => Get<double>("GetPitcherStamina", simulator.Table); // 0 to 100
    public static MatchDetail? GetMatchDetail(Simulator simulator) => simulator.PlayerTeam().ToMatchDetailData();

    /// It is time for the player's pitcher to leave, and somebody could follow her.
    public static bool IsReliefDue(Simulator simulator) => Get<bool>("IsReliefDue", simulator.Table);

    /// Whom the bench would send to the player's mound, by her member id; 0 when nobody is left.
    public static ulong GetReliever(Simulator simulator) => Get<ulong>("GetReliever", simulator.Table);

    /// She would do better than who stands there now.
    public static bool IsRelieverBetter(Simulator simulator) => Get<bool>("IsRelieverBetter", simulator.Table);

    public static int GetOperationCost() => Get<int>("GetOperationCost");
    public static int GetRawOperationCost() => Get<int>("GetRawOperationCost");
    public static List<Tide> GetCurrentTide() => GetList("GetCurrentTide", table => new Tide(table));

    public static bool PlayerActiveBenchSkill() => Get<bool>("PlayerActiveBenchSkill");
    public static bool OpponentActiveBenchSkill() => Get<bool>("OpponentActiveBenchSkill");
    public static int PlayerActiveBenchCount() => Get<int>("PlayerActiveBenchCount");
    public static int OpponentActiveBenchCount() => Get<int>("OpponentActiveBenchCount");

    public static List<TideBreak> GetTideBreakLog() => Get<List<TideBreak>>("GetTideBreakLog") ?? [];

    /// Ids of characters.
    public static int[] GetAutoTacticsArtLog() => Get<int[]>("GetAutoTacticsArtLog") ?? [];

    /// Ids of the orders that the players have given themselves.
    public static int[] GetAutoTacticsLog() => Get<int[]>("GetAutoTacticsLog") ?? [];
    public static void ClearTideBreakLog() => CallIfThere("ClearTideBreakLog");
    public static void ClearAutoTacticsLog() => CallIfThere("ClearAutoTacticsLog");

    public static Scarecrow? GetCurrentScarecrow() => LuaObject.Of(Globals.CallPlain("GetScarecrow")) is { } found ? new(found) : null;
    public static int GetScarecrowScore() => Has("GetScarecrowScore") ? Get<int>("GetScarecrowScore") : 0;
    public static List<ScarecrowScoreLog> GetScarecrowScoreLogs() => Get<List<ScarecrowScoreLog>>("GetScarecrowScoreLogs") ?? [];

    /// After play ball, when the match is one that was broken off.
    public static void SetRestoreGame()
    {
        RepeatOrders();
        Context.LogicCore.BeginRestore();
    }

    /// Whether a match that was broken off still comes to where it was. By other rules it would be another one by now.
    public static bool CanRestore(string responseData)
    {
        int steps = MatchRestoreManager.LoadBreakPoint();
        if (steps == 0) return true;
        var match = InitializeSimulator(responseData);
        match.Playball();
        RepeatOrders();
        while (match.processCount < steps && !match.CheckGameSet())
        {
            if (match.currentInning.change) match.FinishInning();
            else match.ProcessInning();
        }
        return match.Scene == MatchRestoreManager.LoadBreakScene();     // older records have none, and were played by older rules
    }

    static void RepeatOrders()
    {
        if (MatchRestoreManager.LoadOperationHistory() is { Length: > 0 } history) CallIfThere("SetRestoreGame", history);
    }

    public static int GetRandSeed() => Globals.Child("Rand").Int("currentSeed");
    public static string GetRandSeedString() => GetRandSeed().ToString(CultureInfo.InvariantCulture);

    /// <param name="others">What other orders do already.</param>
    /// <param name="isNew">As if the rivals had never seen it.</param>
    public static ProbabilityEffect? GetInstantTacticEffect(int tacticsId, bool tidal, AtBatInfo atBatInfo, ProbabilityEffect? others = null, bool isNew = false) =>
        Has("GetInstantTacticEffect")
            && LuaObject.Of(Globals.CallPlain("GetInstantTacticEffect", tacticsId, tidal, atBatInfo.Table, others?.Table ?? LuaValue.Nil, isNew)) is { } effect
            ? new(effect) : null;

    /// The at-bat as it would be with somebody from the bench at bat or on the mound: for <see cref="CreateProbabilitiesForGrid"/>, and for
    /// what she would be worth.
    /// <param name="leaving">In the field. Without her it is whoever would be missed least.</param>
    public static AtBatInfo GetAtBatWith(int tacticsId, ulong member, ulong? leaving = null) =>
        new(LuaObject.Of(Globals.CallPlain("GetAtBatWith", tacticsId, member, leaving ?? LuaValue.Nil))
            ?? throw new InvalidOperationException("The match scripts have no at-bat"));

    /// Who would stand elsewhere in the next half than in the last one, had somebody from the bench come in for a teammate at bat or on
    /// base. The pitcher aside.
    public static List<NextFielder> GetNextFielders(ulong member, ulong leaving) =>
        GetList("GetNextFielders", table => new NextFielder(table), member, leaving);

    /// How often the next batters get on base against this one's pitcher, from 0 to 1.
    /// <param name="places">How far after this one they begin.</param>
    public static List<double> GetReach(AtBatInfo atBat, int places = 1) => Get<List<double>>("GetReach", atBat.Table, places) ?? [];

    /// The same of the whole order, in this inning and each one to the last, as the pitcher of that at-bat tires.
    public static List<double> GetReachAhead(AtBatInfo atBat) => Get<List<double>>("GetReachAhead", atBat.Table) ?? [];

    /// The same against the player's own pitcher once her side is back in the field.
    /// <param name="member">Somebody from the bench instead of her.</param>
    public static List<double> GetReachInField(ulong? member = null) => Get<List<double>>("GetReachInField", member ?? LuaValue.Nil) ?? [];

    /// What the rival's bench has called for this batter, or 0.
    public static int GetRivalOrder() => Get<int>("GetRivalOrder");

    /// From 0 to 1 each; null when the scripts don't tell.
    public static List<float>? CreateProbabilitiesForGrid(int probabilityType, AtBatInfo atBatInfo, ProbabilityEffect? overrideProbabilityEffect,
        List<AffectedSkillInformation>? hitterAffectedSkillInformations, List<AffectedSkillInformation>? pitcherAffectedSkillInformations) =>
        Has("CreateProbabilitiesForGrid")
            ? Get<List<float>>("CreateProbabilitiesForGrid", probabilityType, atBatInfo.Table,
                overrideProbabilityEffect?.Table is { } effect ? effect : LuaValue.Nil,
                ToTable(hitterAffectedSkillInformations), ToTable(pitcherAffectedSkillInformations))
            : null;

    /// The whole at-bat as it would be if the rival's bench had called nothing.
    public static List<float> GetChancesWithoutRivalOrder(AtBatInfo atBat, ProbabilityEffect? orders) =>
        Get<List<float>>("GetChancesWithoutRivalOrder", atBat.Table, orders?.Table is { } effect ? effect : LuaValue.Nil) ?? [];

    /// The whole at-bat once the runner on first is on second, or out.
    public static List<float> GetChancesOnceRunnerHasGone(AtBatInfo atBat, ProbabilityEffect? orders, bool isSafe) =>
        Get<List<float>>("GetChancesOnceRunnerHasGone", atBat.Table, orders?.Table is { } effect ? effect : LuaValue.Nil, isSafe) ?? [];

    /// The next batter's whole at-bat once this one has been walked.
    public static List<float> GetChancesAfterWalk(AtBatInfo atBat) => Get<List<float>>("GetChancesAfterWalk", atBat.Table) ?? [];

    public static float GetStatusWithAffectedSkillInformations(NeoLogic.LuaData.Character character, string statusName,
        List<AffectedSkillInformation>? affectedSkillInformations) => Has("GetStatusWithAffectedSkillInformations")
            ? Get<float>("GetStatusWithAffectedSkillInformations", character.Table, statusName, ToTable(affectedSkillInformations))
            : 0;

    public static bool LuaEquals(LuaView? self, LuaView? other) => ReferenceEquals(self?.Table, other?.Table);

    /// The match is over. Whatever still holds an object of the scripts must let it go.
    public static void ResetScriptCache()
    {
        Host.Value = null;
        if (HasNewScripts.Value) Constants.Value = null;
        HasNewScripts.Value = false;
        AtBatFromSimulator.ClearCache(keepBefore: false);
    }

    /// Other scripts have come or will come. A match that is on ends with those it began with.
    public static void ForgetScripts()
    {
        HasNewScripts.Value = true;
        if (Context.GameData?.LogicCore.Simulator == null) ResetScriptCache();
    }

    static ScriptHost Boot()
    {
        var host = new ScriptHost(name => ResourceManager.I.LoadObject<byte[]>(ScriptFolder + name.Replace('.', '/')));
        host.Run("require('data_helper') SetHostMode()");
        return host;
    }

    static bool Has(string function) => !Globals[function].IsNil;

    static T? Get<T>(string function, params ReadOnlySpan<LuaValue> arguments) => LuaObject.To<T>(Globals.CallPlain(function, arguments));

    static List<T> GetList<T>(string function, Func<LuaObject, T> view, params ReadOnlySpan<LuaValue> arguments) =>
        LuaObject.List(Globals.CallPlain(function, arguments), view);

    static void CallIfThere(string function, params ReadOnlySpan<LuaValue> arguments)
    {
        if (Has(function)) Globals.CallPlain(function, arguments);
    }

    static LuaTable? ToTable(List<AffectedSkillInformation>? skills) => skills == null ? null : new(skills.Select(skill => (LuaValue)skill.Table));
}
