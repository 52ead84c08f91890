using Quorvin.Match;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;
using static Quorvin.Scene.MatchSetting.FullStopTiming;

namespace Quorvin.Scene.MatchSetting;

/// When a match stops for the player to give orders: one of some presets, or a rule of her own.
public sealed class MatchStopSetting
{
    const string BitsKey = "MATCH_STOP_SETTING_BITFLAGS", PresetKey = "MATCH_STOP_PRESET_SETTING",
        CharactersKey = "MATCH_STOP_CHARACTER_SETTING", OldBitsKey = "MATCH_STOP_SETTING";
    const int Conditions = 14, WithinReach = 4;
    const FullStopTiming AndBits = (FullStopTiming)0x7E, OrBits = (FullStopTiming)0x1F80;

    static readonly PerWorld<StopInformationHelper.CauseType?> OwnReason = new(() => null);

    readonly PitcherWatch pitchers = new();
    readonly List<ulong> characters = IdList<ulong>.Load(CharactersKey);

    public MatchStopSetting()
    {
        // Before the cards are there nobody knows which are gone.
        if (Player.Character.IsValid()) characters.RemoveAll(id => Player.Character.GetCharacterById(id) == null);
        FullStopTiming = LoadBits();
        SimpleStopTiming = StoredChoice.Load(PresetKey, SimpleStopTiming.AtPinchOrChance, damaged: SimpleStopTiming.NoStop);
    }

    public FullStopTiming FullStopTiming { get; set; }
    public SimpleStopTiming SimpleStopTiming { get; set; }
    public bool EntrustToPlayer => HasFullStopTiming(FullStopTiming.EntrustToPlayer);

    /// What the last look found, when score and runners don't tell it.
    public static StopInformationHelper.CauseType? Reason { get => OwnReason.Value; set => OwnReason.Value = value; }

    /// The match stops for the skipper to think of another pitcher.
    public static bool IsAboutRelief =>
        Reason is StopInformationHelper.CauseType.Tired or StopInformationHelper.CauseType.HitHard or StopInformationHelper.CauseType.NextPitcher;

    /// Without a condition of hers, her own rule would never stop a match.
    public bool HasOwnRule => (FullStopTiming & (AndBits | OrBits)) != 0;

    public bool HasFullStopTiming(FullStopTiming timing) => FullStopTiming.HasFlag(timing);

    /// Whether the match stops when that card comes to bat.
    public bool GetCharacterSetting(ulong id) => characters.Contains(id);

    public void SetCharacterSetting(ulong id, bool value)
    {
        characters.RemoveAll(known => known == id);
        if (value) characters.Add(id);
    }

    public void SaveCustomPrefs()
    {
        PrefUtil.SetInt(BitsKey, (int)FullStopTiming);
        IdList<ulong>.Store(CharactersKey, characters);
        PrefUtil.Save();
    }

    public void SavePrefs()
    {
        PrefUtil.SetInt(PresetKey, (int)SimpleStopTiming);
        SaveCustomPrefs();
    }

    /// The match stops before a tired pitcher leaves. Elsewhere the bench does as the notes say.
    public bool AsksAboutRelief(GameSituation situation, int inningCount) =>
        SimpleStopTiming is not (SimpleStopTiming.NoStop or SimpleStopTiming.Customize) && IsOpen(situation, inningCount);

    /// Only those of the moments count that <see cref="StopPace"/> finds worth it.
    public bool IsPaced => Reason == null && SimpleStopTiming is (SimpleStopTiming.AtPinch or SimpleStopTiming.AtPinchOrChance);

    // Each inning that is left lets her catch up one run more. In the last one a lead of so many is safe.
    static bool IsOpen(GameSituation situation, int inningCount) =>
        situation.IsPointDifferenceWithIn(WithinReach + (situation.IsPlayerLosing ? MatchCommon.InningMax - inningCount : inningCount < MatchCommon.InningMax ? 0 : -1));

    /// <param name="inningCount">From 1.</param>
    public bool CheckStop(GameSituation? situation, int inningCount, bool isPlayerOffense, ulong batterId)
    {
        Reason = null;
        var core = Context.GameData?.LogicCore;
        if (core?.RestoreGame == true) return false;
        if (HasFullStopTiming(TacticArtCanBeActivated) && core?.TacticsArtsActive == true)
        {
            Reason = StopInformationHelper.CauseType.TacticArt;
            return true;
        }
        if (situation == null || SimpleStopTiming == SimpleStopTiming.NoStop) return false;
        if (SimpleStopTiming == SimpleStopTiming.Customize)
            return FollowsOwnRule(situation, inningCount, isPlayerOffense && GetCharacterSetting(batterId));
        return IsMoment(situation, inningCount, isPlayerOffense) && core != null && (IsAboutRelief || LogicCore.CanOrder);
    }

    /// Each preset has the moments of the one before it, and more.
    bool IsMoment(GameSituation situation, int inningCount, bool isPlayerOffense)
    {
        if (isPlayerOffense ? IsLastTurn(situation, inningCount) : IsPinch(situation, inningCount)) return true;
        if (SimpleStopTiming == SimpleStopTiming.AtPinch) return false;
        if (SimpleStopTiming == SimpleStopTiming.AtRunnerExistsScoringPositionFielding && situation.IsPlayerLosing) return true;
        return isPlayerOffense && IsChance(situation) || situation.IsLateWithinOneSwing(inningCount);
    }

    /// She is behind, and may still catch up.
    static bool IsLastTurn(GameSituation situation, int inningCount) =>
        situation.IsPlayerTurnLosingInNinthInning(inningCount) && IsOpen(situation, inningCount);

    /// The rival may score, or her pitcher has to be thought of.
    bool IsPinch(GameSituation situation, int inningCount)
    {
        if (IsOpen(situation, inningCount)) Reason = pitchers.Look();
        return Reason != null || IsPinchAtDefence(situation);
    }

    public static bool IsPinchAtDefence(GameSituation situation) =>
        situation.IsScoringAreaTwoRunnerAndTwoPointWinning || situation.ScoringAreaRunnerAndOnePointWinning || situation.IsScoringAreaRunnerAndTieScore
        || situation.IsFullBaseWithinGrandSlam;

    /// A hit may turn the match, or bring what a stage still asks for.
    static bool IsChance(GameSituation situation)
    {
        if (situation.IsScoringAreaTwoRunnerAndTwoPointLosing || situation.ScoringAreaRunnerAndOnePointLosing || situation.IsScoringAreaRunnerAndTieScore
            || situation.IsFullBaseWithinGrandSlam) return true;
        if (CompletesStage(situation)) Reason = StopInformationHelper.CauseType.PointGet;
        return Reason != null;
    }

    static bool CompletesStage(GameSituation situation) => Match.VictoryCondition.Common.RunsLeft(Context.GameData?.resultArg, situation.playerScore) switch
    {
        1 => situation.baseSituation.IsScoringArea,
        2 => situation.baseSituation.IsScoringAreaTwoRunner,
        _ => false,
    };

    /// She wants to be asked about this side, and can do something.
    public bool HasOrders(GameSituation now) => (SimpleStopTiming is SimpleStopTiming.AtPinchOrChance or SimpleStopTiming.AtRunnerExistsScoringPositionFielding
            || SimpleStopTiming == SimpleStopTiming.AtPinch && !now.isPlayerTurn)
        && Context.GameData?.LogicCore.RestoreGame == false && (LogicCore.CanOrder || LogicCore.PinchHitter != null);

    bool FollowsOwnRule(GameSituation situation, int inningCount, bool isChosenBatter)
    {
        FullStopTiming held = 0;
        if (situation.baseSituation.IsScoringArea) held |= ScoringAreaAnd | ScoringAreaOr;
        if (situation.IsLeadOfRunnerExisting) held |= LeadOfRunnerAnd | LeadOfRunnerOr;
        if (situation.baseSituation.IsFullBase) held |= FullBasesAnd | FullBasesOr;
        if (inningCount > 7) held |= Inning8And | Inning8Or;
        if (situation.IsPointDifferenceWithIn(3)) held |= LeadTo3And | LeadTo3Or;
        if (isChosenBatter) held |= PlayerStopAnd | PlayerStopOr;
        var all = FullStopTiming & AndBits;
        return (FullStopTiming & held & OrBits) != 0 || all != 0 && held.HasFlag(all);
    }

    static FullStopTiming LoadBits()
    {
        if (PrefUtil.HasKey(BitsKey))
        {
            int stored = PrefUtil.GetInt(BitsKey, (int)FullStopTiming.EntrustToPlayer);
            if (stored >> Conditions == 0) return (FullStopTiming)stored;
            Log.ErrorOnce($"{BitsKey} begins anew, since no conditions are stored as {stored}");
            return FullStopTiming.EntrustToPlayer;
        }
        var old = PrefUtil.HasKey(OldBitsKey) ? PrefUtil.GetBoolArray(OldBitsKey, Conditions, false) : [];
        int bits = old.Take(Conditions).Select((on, bit) => on ? 1 << bit : 0).Sum();
        if (bits == 0) bits = (int)FullStopTiming.EntrustToPlayer;
        PrefUtil.SetInt(BitsKey, bits);
        return (FullStopTiming)bits;
    }
}
