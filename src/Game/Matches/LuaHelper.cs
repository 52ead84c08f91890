using System.Globalization;
using Quorvin.Lua;
using Quorvin.Match.Data;
using Quorvin.Match.NeoLogic.LuaData;
using Quorvin.Scene.MatchConfirmation;
using Quorvin.Scripting;
using MatchDetail = Quorvin.Match.NeoLogic.LuaData.MatchDetail;

namespace Quorvin.Match;

/// The Lua environment of the match scripts, and all functions of theirs that the game calls.
public static class LuaHelper
{
    const string ScriptFolder = "Scripts/MatchScripts/";

    // The module is loaded only once, so this runs before every match.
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

    /// Stays valid when the environment is released; only new scripts change it.
    public static Constant Constant => Constants.Value ??= new(LuaObject.Of(Globals.CallPlain("GetConstant"))
        ?? throw new InvalidOperationException("The match scripts have no constants"));

    static LuaObject Globals => Script.Globals;

    public static Simulator InitializeSimulator(string responseData)
    {
        Script.Run(InitializeScript);
        return new(LuaObject.Of(Globals.CallPlain("LoadGame", responseData)) ?? throw new InvalidOperationException("The match scripts gave no simulator"));
    }

    /// Loads the scripts on a worker thread, since that takes as long as many frames.
    public static void Wake() => Host.Value ??= Task.Run(Boot);

    public static string GetVersion() => Get<string>("GetVersion") ?? "";

    public static void CheckRestoreGame(Simulator simulator) => CallIfThere("CheckRestoreGame", simulator.Table);
    public static MatchInningScore GetInningScore(Simulator simulator) => Get<MatchInningScore>("GetInningScore", simulator.Table) ?? new();
    public static MatchAtBat? GetLastInningLogTable(Simulator simulator) => Get<MatchAtBat>("GetLastInningLog", simulator.Table);
    public static List<Tactics> GetActiveTactics(Simulator simulator) => GetList("GetActiveTactics", table => new Tactics(table), simulator.Table);
    public static string GetOperationHistory(Simulator simulator) => Get<string>("GetOperationHistory", simulator.Table) ?? "";
    public static double GetPitcherStamina(Simulator simulator) => Get<double>("GetPitcherStamina", simulator.Table); // from 0 to 100
    public static MatchDetail? GetMatchDetail(Simulator simulator) => simulator.PlayerTeam().ToMatchDetailData();

    /// The player's pitcher should leave, and somebody could replace her.
    public static bool IsReliefDue(Simulator simulator) => Get<bool>("IsReliefDue", simulator.Table);

    /// The member id of the reliever whom the bench would send in for the player; 0 when nobody is left.
    public static ulong GetReliever(Simulator simulator) => Get<ulong>("GetReliever", simulator.Table);

    /// The reliever would do better than the current pitcher.
    public static bool IsRelieverBetter(Simulator simulator) => Get<bool>("IsRelieverBetter", simulator.Table);

    public static int GetOperationCost() => Get<int>("GetOperationCost");
    public static int GetRawOperationCost() => Get<int>("GetRawOperationCost");
    public static List<Tide> GetCurrentTide() => GetList("GetCurrentTide", table => new Tide(table));

    public static bool PlayerActiveBenchSkill() => Get<bool>("PlayerActiveBenchSkill");
    public static bool OpponentActiveBenchSkill() => Get<bool>("OpponentActiveBenchSkill");
    public static int PlayerActiveBenchCount() => Get<int>("PlayerActiveBenchCount");
    public static int OpponentActiveBenchCount() => Get<int>("OpponentActiveBenchCount");

    public static List<TideBreak> GetTideBreakLog() => Get<List<TideBreak>>("GetTideBreakLog") ?? [];

    /// Character ids.
    public static int[] GetAutoTacticsArtLog() => Get<int[]>("GetAutoTacticsArtLog") ?? [];

    /// Ids of the orders that the team has chosen by itself.
    public static int[] GetAutoTacticsLog() => Get<int[]>("GetAutoTacticsLog") ?? [];
    public static void ClearTideBreakLog() => CallIfThere("ClearTideBreakLog");
    public static void ClearAutoTacticsLog() => CallIfThere("ClearAutoTacticsLog");

    public static Scarecrow? GetCurrentScarecrow() => LuaObject.Of(Globals.CallPlain("GetScarecrow")) is { } found ? new(found) : null;
    public static int GetScarecrowScore() => Has("GetScarecrowScore") ? Get<int>("GetScarecrowScore") : 0;
    public static List<ScarecrowScoreLog> GetScarecrowScoreLogs() => Get<List<ScarecrowScoreLog>>("GetScarecrowScoreLogs") ?? [];

    /// Call this after play ball if the match was broken off.
    public static void SetRestoreGame()
    {
        RepeatOrders();
        Context.LogicCore.BeginRestore();
    }

    /// Whether repeating the steps would still lead to the same match. New rules would play another one.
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

    /// <param name="others">The effect of the other orders given.</param>
    /// <param name="isNew">Counts the order as if the rivals had never seen it.</param>
    public static ProbabilityEffect? GetInstantTacticEffect(
        int tacticsId, bool tidal, AtBatInfo atBatInfo, ProbabilityEffect? others = null, bool isNew = false) =>
        Has("GetInstantTacticEffect")
            && LuaObject.Of(Globals.CallPlain("GetInstantTacticEffect", tacticsId, tidal, atBatInfo.Table, others?.Table ?? LuaValue.Nil, isNew)) is { } effect
            ? new(effect) : null;

    /// The at-bat as it would be with a player from the bench at bat or on the mound. Used for <see
    /// cref="CreateProbabilitiesForGrid"/>, and to tell what she would be worth.
    /// <param name="leaving">The fielder whom she replaces. By default the one who would be missed least.</param>
    public static AtBatInfo GetAtBatWith(int tacticsId, ulong member, ulong? leaving = null) =>
        new(LuaObject.Of(Globals.CallPlain("GetAtBatWith", tacticsId, member, leaving ?? LuaValue.Nil))
            ?? throw new InvalidOperationException("The match scripts have no at-bat"));

    /// The fielders, except the pitcher, who would change position in the next half if a player from the bench replaced a batter
    /// or runner.
    public static List<NextFielder> GetNextFielders(ulong member, ulong leaving) =>
        GetList("GetNextFielders", table => new NextFielder(table), member, leaving);

    /// How often each of the next batters gets on base against the current pitcher, from 0 to 1.
    /// <param name="places">How many places after the current batter the list begins.</param>
    public static List<double> GetReach(AtBatInfo atBat, int places = 1) => Get<List<double>>("GetReach", atBat.Table, places) ?? [];

    /// The same for the whole batting order, for this inning and each one to the last, as the pitcher tires.
    public static List<double> GetReachAhead(AtBatInfo atBat) => Get<List<double>>("GetReachAhead", atBat.Table) ?? [];

    /// A player from the bench, as strong as she would be on the mound in the next half in the field.
    public static NeoLogic.LuaData.Character GetPitcherInField(ulong member) =>
        new(LuaObject.Of(Globals.CallPlain("GetPitcherInField", member)) ?? throw new InvalidOperationException("The match scripts have no pitcher"));

    /// The same against the player's own pitcher in the next half in the field.
    /// <param name="member">A player from the bench who would pitch instead.</param>
    public static List<double> GetReachInField(ulong? member = null) => Get<List<double>>("GetReachInField", member ?? LuaValue.Nil) ?? [];

    /// The order that the rival's bench has given for this batter, or 0.
    public static int GetRivalOrder() => Get<int>("GetRivalOrder");

    /// Each from 0 to 1; null when the scripts don't tell.
    public static List<float>? CreateProbabilitiesForGrid(int probabilityType, AtBatInfo atBatInfo, ProbabilityEffect? overrideProbabilityEffect,
        List<AffectedSkillInformation>? hitterAffectedSkillInformations, List<AffectedSkillInformation>? pitcherAffectedSkillInformations) =>
        Has("CreateProbabilitiesForGrid")
            ? Get<List<float>>("CreateProbabilitiesForGrid", probabilityType, atBatInfo.Table,
                overrideProbabilityEffect?.Table is { } effect ? effect : LuaValue.Nil,
                ToTable(hitterAffectedSkillInformations), ToTable(pitcherAffectedSkillInformations))
            : null;

    /// The chances of the whole at-bat once the runner on first has reached second, or is out.
    public static List<float> GetChancesOnceRunnerHasGone(AtBatInfo atBat, ProbabilityEffect? orders, bool isSafe) =>
        Get<List<float>>("GetChancesOnceRunnerHasGone", atBat.Table, orders?.Table is { } effect ? effect : LuaValue.Nil, isSafe) ?? [];

    /// The chances of the next batter's whole at-bat if this one is walked.
    public static List<float> GetChancesAfterWalk(AtBatInfo atBat) => Get<List<float>>("GetChancesAfterWalk", atBat.Table) ?? [];

    public static float GetStatusWithAffectedSkillInformations(NeoLogic.LuaData.Character character, string statusName,
        List<AffectedSkillInformation>? affectedSkillInformations) => Has("GetStatusWithAffectedSkillInformations")
            ? Get<float>("GetStatusWithAffectedSkillInformations", character.Table, statusName, ToTable(affectedSkillInformations))
            : 0;

    public static bool LuaEquals(LuaView? self, LuaView? other) => ReferenceEquals(self?.Table, other?.Table);

    /// Call this when the match is over. Everything that still holds an object of the scripts must release it.
    public static void ResetScriptCache()
    {
        Host.Value = null;
        if (HasNewScripts.Value) Constants.Value = null;
        HasNewScripts.Value = false;
        AtBatFromSimulator.ClearCache(keepBefore: false);
    }

    /// Call this when the scripts change. A running match ends with the scripts it began with.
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
