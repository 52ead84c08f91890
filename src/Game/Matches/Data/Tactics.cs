using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Data.Constants;
using Quorvin.Match.NeoLogic;
using Quorvin.Scripting;

namespace Quorvin.Match.Data;

/// An order that the player may give.
public sealed class Tactics(LuaObject table) : LuaView(table)
{
    const int LeftToBench = 1;

    static Strategy Codes => LuaHelper.Constant.Strategy;

    public int Id => Lua.Int("id");

    public int Cost => Tidal ? TidalCost : Lua.Int("cost");
    public int TidalCost => Lua.Int("tidalCost");
    public bool EnoughCost => Cost <= Context.LogicCore.RemainCost;
    public bool EnoughTidalCost => TidalCost <= Context.LogicCore.RemainCost;

    public int Timing => Lua.Int("timing");
    public int Target => Lua.Int("target");
    public bool CanTidal => Lua.Bool("tidalEffectExit");

    /// The momentum it adds, in points of 100.
    public int TidalGain => Lua.Int("tidalGain");

    public int[] AvailableArtsCharacterIds => Lua.Get<int[]>("availableArtsCharacterIds") ?? [];

    /// The opponent notes recommend it, whether the rivals have seen it or not.
    public bool IsWeakSpot => Lua.Bool("scouted");

    /// By how much the notes lower its price.
    public int Saved => Lua.Int("saved");

    /// How often the rivals have seen it in this match, if that makes it weaker.
    public int TimesSeen => Lua.Int("timesSeen");

    /// The name of the text that says why it works better than usual against this batter or pitcher. Empty without a clear
    /// reason.
    public string Reason => Lua.Get<string>("reason") ?? "";

    /// A team member adds her art to it.
    public bool HasArt => AvailableArtsCharacterIds.Length > 0;

    public bool Substitution => Lua.Bool("substitution");

    /// With the name that suits this moment.
    public Model.Master.Tactic? MasterTactic => Master.Tactic.Get(Id) is not { } order ? null : IsSqueeze ? SqueezeOf(order) : order;

    /// A bunt with a runner on third.
    public bool IsSqueeze => Master.Tactic.Get(Id)?.groupId == TacticGroup.Bunt && Context.LogicCore.CurrentInning().ground.Third() != null;

    /// The leading runner is on third, so her next base is home.
    public bool IsForHome => MasterTactic?.groupId == TacticGroup.RunHard && Context.LogicCore.CurrentInning().ground.Third() != null;

    static Model.Master.Tactic SqueezeOf(Model.Master.Tactic bunt) => new()
    {
        id = bunt.id, level = bunt.level, groupId = bunt.groupId, description = bunt.description,
        title = Localize.I.Get("MatchTacticsSqueeze"), effectDescription = Localize.I.Get("MatchTacticsSqueezeBrings"),
    };

    /// The effect of the chosen form.
    public string EffectDescription =>
        MasterTactic?.groupId == TacticGroup.SwingForContact && !CanEndInDoublePlay
            ? Localize.I.Get(Tidal ? "MatchTacticsContactBringsWithTide" : "MatchTacticsContactBrings")
        : (Tidal ? MasterTactic?.TidalTactic?.effectDescription : null) ?? MasterTactic?.effectDescription ?? "";

    static bool CanEndInDoublePlay => Context.AtBat.AfterGameSituation is { outCount: < MatchCommon.OutCountMax - 1, baseSituation.IsFirst: true };

    /// The chance that the grid shows for this order.
    public int Grid => MasterTactic is { } master && TacticGridTypeLibrary.I is { } library
        ? library.GetGridType(master.groupId) : LuaHelper.Constant.Grid.probabilityType.Ignore;

    /// The order makes the team attempt a play, such as a steal. All other orders change how the at-bat goes.
    public bool IsAttempt => MasterTactic?.groupId is TacticGroup.Bunt or TacticGroup.Steal or TacticGroup.PickOffThrow;

    /// The team decides by itself. This isn't a real order.
    public bool IsLeftToBench => Id == LeftToBench;

    /// Whether the stronger form is chosen. Always false for an order that has none.
    public bool Tidal
    {
        get;
        set => field = value && CanTidal;
    }

    /// The same order in this form, whichever is chosen.
    public Tactics In(bool tidal) => new(Lua) { Tidal = tidal };

    /// The order was passed to the scripts and paid for.
    public bool IsGiven { get; set; }
    public bool IsAfterBaseStealTactics() => Timing == Codes.timing.afterBaseSteal;
    public bool IsInstanceTactics() => Timing == Codes.timing.instance;

    public bool ToHitter() => Target == Codes.type.hitter;
    public bool ToPitcher() => Target == Codes.type.pitcher;
    public bool ToFirstRunner() => Target == Codes.type.firstRunner;
    public bool ToSecondRunner() => Target == Codes.type.secondRunner;
    public bool ToThirdRunner() => Target == Codes.type.thirdRunner;
    public bool ToAllRunner() => Target == Codes.type.allRunner;
    public bool ToDefence() => Target == Codes.type.defence;
    public bool ToInfielder() => Target == Codes.type.infielder;
    public bool ToOutfielder() => Target == Codes.type.outfielder;
    public bool ToCatcher() => Target == Codes.type.catcher;
    public bool ToAll() => Target == Codes.type.all;

    public bool SacrificeBuntSuccessGrid() => Grid == LuaHelper.Constant.Grid.probabilityType.SacrificeBuntSuccess;

    /// The player chooses whom it is for.
    public bool CanSelectOther() => !(ToFirstRunner() || ToSecondRunner() || ToThirdRunner() || ToHitter() || ToPitcher());

    public TacticsTarget TargetIndex =>
        ToHitter() ? TacticsTarget.Hitter
        : ToFirstRunner() || ToSecondRunner() || ToThirdRunner() || ToAllRunner() ? TacticsTarget.Runner
        : ToInfielder() || ToOutfielder() || ToDefence() || ToCatcher() ? TacticsTarget.Fielder
        : ToPitcher() ? TacticsTarget.Pitcher
        : ToAll() ? TacticsTarget.All
        : TacticsTarget.None;
}
