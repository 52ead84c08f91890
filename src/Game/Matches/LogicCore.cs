using Quorvin.Match.Data;
using Quorvin.Match.NeoLogic;
using Quorvin.Match.NeoLogic.LuaData;
using Quorvin.Scene.MatchConfirmation;
using Inning = Quorvin.Match.NeoLogic.LuaData.Inning;
using MatchDetail = Quorvin.Match.NeoLogic.LuaData.MatchDetail;

namespace Quorvin.Match;

/// Plays one match with the scripts. It writes down after each step and each order what is needed to take the match up
/// again, and repeats the steps silently when that happens.
public sealed class LogicCore : IMatchLogicInterface<string>
{
    bool begun, restoring;
    int breakPoint;

    /// None before the match and after <see cref="DiscardingPreparation"/>.
    public Simulator? Simulator { get; private set; }

    /// Otherwise it is over at once, and needs no way back.
    public bool IsWatched { get; set; } = true;

    /// The steps that had been shown before are being repeated.
    public bool RestoreGame => restoring = restoring && Simulator?.processCount < breakPoint;

    /// Orders from before it was broken off still come back.
    public bool IsRecalling { get; private set; }

    /// How many of them are left.
    public int StepsToRepeat => RestoreGame ? breakPoint - Simulator!.processCount : 0;

    /// Orders chosen for the coming at-bat, by their ids. The simulator gets them right before its batter's turn.
    public Dictionary<int, Tactics> CurrentTacticDic { get; } = [];

    // The step that the current at-bat began with.
    int AtBat => Simulator!.processCount - (CurrentInning().batterNext ? 1 : 0);

    public int RemainCost => LuaHelper.GetOperationCost() - CurrentTacticDic.Values.Where(tactic => !tactic.IsGiven).Sum(tactic => tactic.Cost);

    /// The skipper's own, without those that leave the match to her players.
    public List<int> CalledOrders => Simulator?.CalledOrders.FindAll(id => Master.Tactic.Get(id) is { groupId: not TacticGroup.TrustPlayers }) ?? [];

    /// What the next inning brings would be lost, and in the eighth all that is left: the ninth fills it. From then on there may be no next.
    public bool WastesEnergy => Simulator!.InningNumber() is var inning && !MatchCommon.IsDecidingInning(inning)
        && RemainCost >= (inning == MatchCommon.InningMax - 1 ? 1 : LuaHelper.GetRawOperationCost());

    public bool TacticsArtsActive => TacticsArtsActiveCharacters.Length > 0;
    public int[] TacticsArtsActiveCharacters => [.. GetActiveTactics().SelectMany(tactic => tactic.AvailableArtsCharacterIds)];

    /// Once only: a new match needs a new core.
    public void PlayBall(string responseData)
    {
        if (Simulator != null) return;
        Simulator = LuaHelper.InitializeSimulator(responseData);
        Simulator.Playball();
    }

    /// The match that begins is the one that was broken off.
    public void BeginRestore() => (begun, restoring, IsRecalling, breakPoint) = (true, true, true, MatchRestoreManager.LoadBreakPoint());

    public void ProcessInning()
    {
        ForgetOtherMatch();
        if (RestoreGame) LuaHelper.CheckRestoreGame(Simulator!);
        Simulator!.ProcessInning();
        if (!RestoreGame && IsWatched) MatchRestoreManager.RefreshBreakPoint(Simulator.processCount, Simulator.Scene);
    }

    public void FinishInning() => Simulator!.FinishInning();
    public bool IsGameSet() => Simulator!.CheckGameSet();
    public Inning CurrentInning() => Simulator!.currentInning;

    public void OperateTactics(int tacticsId, ulong[]? otherParams = null) => Operate(tacticsId, tidal: false, otherParams);
    public void OperateTidalTactics(int tacticsId) => Operate(tacticsId, tidal: true, null);

    /// Whether a skipper is there to be asked before a tired pitcher leaves.
    /// <param name="isAlone">Nobody watches who could call the next one, whatever the notes leave to the skipper.</param>
    public void AskAboutRelief(bool isAsked, bool isAlone = false) => Tell(match => match.AskAboutRelief(isAsked, isAlone));

    /// The team changes its pitcher by itself.
    public void SendReliever(Tactics relief, ulong coming) => Tell(match => match.SendReliever(relief.Id, coming));

    /// The skipper has been asked before this at-bat: nobody steals in it unless she says so.
    public void HoldRunners() => Tell(match => match.HoldRunners());

    /// In the form that was chosen.
    public void Operate(Tactics tactic)
    {
        if (tactic.Tidal) OperateTidalTactics(tactic.Id);
        else OperateTactics(tactic.Id);
    }

    /// Chooses an order for the coming at-bat. Whoever breaks the match off before its pitch finds it again.
    public void Choose(Tactics tactic)
    {
        ForgetOtherMatch();
        CurrentTacticDic.Add(tactic.Id, tactic);
        if (IsWatched) MatchRestoreManager.StoreWaitingOrders(AtBat, CurrentTacticDic.Values.ToDictionary(order => order.Id, order => order.Tidal));
    }

    /// Once, when the match has come back to where it was broken off.
    /// <param name="note">Hears of each before it counts.</param>
    public void RecallOrders(Action<Tactics> note)
    {
        if (!IsRecalling) return;
        IsRecalling = false;
        var orders = MatchRestoreManager.LoadWaitingOrders(AtBat);
        foreach (var tactic in GetValidTactics().Where(tactic => orders.ContainsKey(tactic.Id)))
        {
            tactic.Tidal = orders[tactic.Id];
            if (!tactic.EnoughCost) continue;
            note(tactic);
            CurrentTacticDic.Add(tactic.Id, tactic);
        }
    }

    public List<MatchInning>? GetMatchAtBatInfoes() => Simulator == null ? null : [.. Simulator.live.ToSimpleTable()];
    public MatchInningScore? GetInningScore() => Simulator == null ? null : LuaHelper.GetInningScore(Simulator);
    public MatchDetail? GetMatchDetail() => Simulator == null ? null : LuaHelper.GetMatchDetail(Simulator);

    /// What the last step has brought; null when it ended no at-bat.
    public MatchAtBat? GetLastAtBat() => LuaHelper.GetLastInningLogTable(Simulator!);

    public List<Tactics> GetActiveTactics() => LuaHelper.GetActiveTactics(Simulator!);
    public string GetOperationHistory() => LuaHelper.GetOperationHistory(Simulator!);

    /// From 0 to 1.
    public float GetPitcherStaminaRate() => (float)LuaHelper.GetPitcherStamina(Simulator!) / 100;

    public void DiscardingPreparation() => Simulator = null;

    /// What may be chosen now: one order for each target in an at-bat, and after a steal only what comes later.
    public static List<Tactics> GetValidTactics()
    {
        var core = Context.LogicCore;
        var taken = core.CurrentTacticDic.Values.Select(tactic => tactic.TargetIndex).ToHashSet();
        bool stolen = core.CurrentInning().doBaseStealThisAtBat;
        return core.GetActiveTactics().FindAll(tactic =>
            !taken.Contains(tactic.TargetIndex) && (!stolen || tactic.IsAfterBaseStealTactics() || tactic.IsInstanceTactics()));
    }

    /// There is an order that turns the at-bat, so that it makes sense to ask the player.
    public static bool CanOrder => GetValidTactics().Exists(tactic => tactic is { IsLeftToBench: false, Substitution: false });

    public static List<Tide> GetCurrentTide() => LuaHelper.GetCurrentTide();

    /// How many on the bench lend their skills.
    public static int PlayerActiveBenchCount(bool ally) => ally
        ? LuaHelper.PlayerActiveBenchSkill() ? LuaHelper.PlayerActiveBenchCount() : 0
        : LuaHelper.OpponentActiveBenchSkill() ? LuaHelper.OpponentActiveBenchCount() : 0;

    void Operate(int tacticsId, bool tidal, ulong[]? members) => Tell(match => match.OperateTactics(tacticsId, tidal, members ?? []));

    // While steps are repeated the scripts give the old orders again, and nobody else may give any.
    void Tell(Action<Simulator> order)
    {
        ForgetOtherMatch();
        if (RestoreGame) return;
        order(Simulator!);
        if (IsWatched) MatchRestoreManager.StoreOperationHistory(GetOperationHistory());
    }

    // What an earlier match has left must not turn this one into its repetition.
    void ForgetOtherMatch()
    {
        if (!begun) MatchRestoreManager.DeleteProgress();
        begun = true;
    }
}
