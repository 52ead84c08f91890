using Quorvin.Match.Data;
using Quorvin.Match.NeoLogic;
using Quorvin.Match.NeoLogic.LuaData;
using Quorvin.Scene.MatchConfirmation;
using Inning = Quorvin.Match.NeoLogic.LuaData.Inning;
using MatchDetail = Quorvin.Match.NeoLogic.LuaData.MatchDetail;

namespace Quorvin.Match;

/// Plays one match with the scripts. After each step and each order it stores what is needed to resume the match. To resume, it
/// repeats the steps without showing them.
public sealed class LogicCore : IMatchLogicInterface<string>
{
    bool begun, restoring;
    int breakPoint;

    /// Null before the match and after <see cref="DiscardingPreparation"/>.
    public Simulator? Simulator { get; private set; }

    /// A match that nobody watches is over at once, so it needn't be stored.
    public bool IsWatched { get; set; } = true;

    /// True while the steps that were shown before the match broke off are repeated.
    public bool RestoreGame => restoring = restoring && Simulator?.processCount < breakPoint;

    /// True while there are still orders to restore from before the match broke off.
    public bool IsRecalling { get; private set; }

    /// How many steps are still to be repeated.
    public int StepsToRepeat => RestoreGame ? breakPoint - Simulator!.processCount : 0;

    /// Orders chosen for the next at-bat, by their ids. The simulator gets them right before the batter's turn.
    public Dictionary<int, Tactics> CurrentTacticDic { get; } = [];

    // The step that the current at-bat began with.
    int AtBat => Simulator!.processCount - (CurrentInning().batterNext ? 1 : 0);

    public int RemainCost => LuaHelper.GetOperationCost() - CurrentTacticDic.Values.Where(tactic => !tactic.IsGiven).Sum(tactic => tactic.Cost);

    /// The orders that the player gave herself, without those that leave the play to her team.
    public List<int> CalledOrders => Simulator?.CalledOrders.FindAll(id => Master.Tactic.Get(id) is { groupId: not TacticGroup.TrustPlayers }) ?? [];

    /// True if energy would be lost when the next inning fills the meter. In the last half before the ninth that is all that is
    /// left, since the ninth fills it completely. From then on there may be no next inning.
    public bool WastesEnergy => Simulator!.InningNumber() switch
    {
        < MatchCommon.InningMax - 1 => RemainCost >= LuaHelper.GetRawOperationCost(),
        MatchCommon.InningMax - 1 => !Simulator.OnTop() && RemainCost > 0,
        _ => false,
    };

    public bool TacticsArtsActive => TacticsArtsActiveCharacters.Length > 0;
    public int[] TacticsArtsActiveCharacters => [.. GetActiveTactics().SelectMany(tactic => tactic.AvailableArtsCharacterIds)];

    /// Call this once only: each match needs a new core.
    public void PlayBall(string responseData)
    {
        if (Simulator != null) return;
        Simulator = LuaHelper.InitializeSimulator(responseData);
        Simulator.Playball();
    }

    /// Call this before <see cref="PlayBall"/> if the match was broken off.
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

    /// Whether the player is asked before a tired pitcher is replaced.
    /// <param name="isAlone">Nobody watches, so the team replaces her even if the notes leave that to the player.</param>
    public void AskAboutRelief(bool isAsked, bool isAlone = false) => Tell(match => match.AskAboutRelief(isAsked, isAlone));

    /// The team changes its pitcher by itself.
    public void SendReliever(Tactics relief, ulong coming) => Tell(match => match.SendReliever(relief.Id, coming));

    /// The player was asked before this at-bat, so runners only steal if she orders it.
    public void HoldRunners() => Tell(match => match.HoldRunners());

    /// Gives the order in the form that was chosen.
    public void Operate(Tactics tactic)
    {
        if (tactic.Tidal) OperateTidalTactics(tactic.Id);
        else OperateTactics(tactic.Id);
    }

    /// Chooses an order for the next at-bat. It is stored, in case the match breaks off before the pitch.
    public void Choose(Tactics tactic)
    {
        ForgetOtherMatch();
        CurrentTacticDic.Add(tactic.Id, tactic);
        if (IsWatched) MatchRestoreManager.StoreWaitingOrders(AtBat, CurrentTacticDic.Values.ToDictionary(order => order.Id, order => order.Tidal));
    }

    /// Call this once, when a resumed match has reached the point where it broke off.
    /// <param name="note">Called for each order before it takes effect.</param>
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

    /// The at-bat that ended with the last step, or null if none did.
    public MatchAtBat? GetLastAtBat() => LuaHelper.GetLastInningLogTable(Simulator!);

    public List<Tactics> GetActiveTactics() => LuaHelper.GetActiveTactics(Simulator!);
    public string GetOperationHistory() => LuaHelper.GetOperationHistory(Simulator!);

    /// From 0 to 1.
    public float GetPitcherStaminaRate() => (float)LuaHelper.GetPitcherStamina(Simulator!) / 100;

    public bool IsPitcherTired => GetPitcherStaminaRate() * 100 < Pitcher.Tired;

    public void DiscardingPreparation() => Simulator = null;

    /// The orders that can be chosen now: one for each target in an at-bat, and after a steal only those for later targets.
    public static List<Tactics> GetValidTactics()
    {
        var core = Context.LogicCore;
        var taken = core.CurrentTacticDic.Values.Select(tactic => tactic.TargetIndex).ToHashSet();
        bool stolen = core.CurrentInning().doBaseStealThisAtBat;
        return core.GetActiveTactics().FindAll(tactic =>
            !taken.Contains(tactic.TargetIndex) && (!stolen || tactic.IsAfterBaseStealTactics() || tactic.IsInstanceTactics()));
    }

    /// Whether any order can change the at-bat, so that it makes sense to ask the player.
    public static bool CanOrder => GetValidTactics().Exists(tactic => tactic is { IsLeftToBench: false, Substitution: false });

    public static List<Tide> GetCurrentTide() => LuaHelper.GetCurrentTide();

    /// How many players on the bench lend their skills.
    public static int PlayerActiveBenchCount(bool ally) => ally
        ? LuaHelper.PlayerActiveBenchSkill() ? LuaHelper.PlayerActiveBenchCount() : 0
        : LuaHelper.OpponentActiveBenchSkill() ? LuaHelper.OpponentActiveBenchCount() : 0;

    void Operate(int tacticsId, bool tidal, ulong[]? members) => Tell(match => match.OperateTactics(tacticsId, tidal, members ?? []));

    // While steps are repeated, the scripts give the old orders again, and new ones are ignored.
    void Tell(Action<Simulator> order)
    {
        ForgetOtherMatch();
        if (RestoreGame) return;
        order(Simulator!);
        if (IsWatched) MatchRestoreManager.StoreOperationHistory(GetOperationHistory());
    }

    // Otherwise the stored steps of an earlier match would be repeated in this one.
    void ForgetOtherMatch()
    {
        if (!begun) MatchRestoreManager.DeleteProgress();
        begun = true;
    }
}
