using Quorvin.Match;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;
using static Quorvin.Scene.MatchSetting.FullStopTiming;

namespace Quorvin.Scene.MatchSetting;

/// When a match stops for the player's orders: a preset, or a rule of her own.
public sealed class MatchStopSetting
{
    const string BitsKey = "MATCH_STOP_SETTING_BITFLAGS", PresetKey = "MATCH_STOP_PRESET_SETTING",
        CharactersKey = "MATCH_STOP_CHARACTER_SETTING", OldBitsKey = "MATCH_STOP_SETTING";
    const int Conditions = 14;
    const FullStopTiming AndBits = (FullStopTiming)0x7E, OrBits = (FullStopTiming)0x1F80;

    static readonly PerWorld<StopInformationHelper.CauseType?> OwnReason = new(() => null);

    readonly List<ulong> characters = IdList<ulong>.Load(CharactersKey);

    public MatchStopSetting()
    {
        // Removes cards that the player no longer has, as soon as the cards are loaded.
        if (Player.Character.IsValid()) characters.RemoveAll(id => Player.Character.GetCharacterById(id) == null);
        FullStopTiming = LoadBits();
        SimpleStopTiming = StoredChoice.Load(PresetKey, SimpleStopTiming.AtPinchOrChance, damaged: SimpleStopTiming.NoStop);
    }

    public PitcherWatch Pitchers { get; } = new();
    public FullStopTiming FullStopTiming { get; set; }
    public SimpleStopTiming SimpleStopTiming { get; set; }
    public bool EntrustToPlayer => HasFullStopTiming(FullStopTiming.EntrustToPlayer);

    /// The reason for the last stop, if it isn't the score or the runners.
    public static StopInformationHelper.CauseType? Reason { get => OwnReason.Value; set => OwnReason.Value = value; }

    /// The match stops for a possible change of pitchers.
    public static bool IsAboutRelief =>
        Reason is StopInformationHelper.CauseType.Tired or StopInformationHelper.CauseType.HitHard or StopInformationHelper.CauseType.NextPitcher;

    /// Without a condition, the player's own rule would never stop a match.
    public bool HasOwnRule => (FullStopTiming & (AndBits | OrBits)) != 0;

    public bool HasFullStopTiming(FullStopTiming timing) => FullStopTiming.HasFlag(timing);

    /// Whether the match stops when this card comes to bat.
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

    /// The player decides about the pitcher herself. Otherwise the team does.
    public bool HasSayOnMound => SimpleStopTiming is not (SimpleStopTiming.NoStop or SimpleStopTiming.Customize);

    /// The match stops before a tired pitcher is replaced. Otherwise <see cref="TeamRelief"/> replaces her.
    public bool AsksAboutRelief(MatchMoment moment) => HasSayOnMound && moment.IsOpen;

    /// Whether the player wants to be asked before this at-bat. For "if it is worth it", <see cref="StopPace"/> decides.
    /// <param name="half">From 0.</param>
    public StopWish WishFor(GameSituation now, int half, ulong batterId)
    {
        Reason = null;
        var core = Context.LogicCore;
        if (core.RestoreGame) return StopWish.No;
        if (HasFullStopTiming(TacticArtCanBeActivated) && core.TacticsArtsActive) return StopFor(StopInformationHelper.CauseType.TacticArt);
        if (SimpleStopTiming == SimpleStopTiming.NoStop) return StopWish.No;
        if (Speed.IsFinishing) return StopWish.IfWorth;     // any player who wants to be asked was promised a stop if it gets close
        if (SimpleStopTiming == SimpleStopTiming.Customize) return FollowsOwnRule(now, half / 2 + 1, batterId) ? StopWish.Always : StopWish.No;
        var moment = new MatchMoment(now, half);
        if (!now.isPlayerTurn && moment.IsOpen && Pitchers.Look() is { } reason) return StopFor(reason);
        bool isLastTurn = moment.IsInLastHalf && now.IsPlayerLosing;
        if (!LogicCore.CanOrder || SimpleStopTiming == SimpleStopTiming.AtPinch && (now.isPlayerTurn ? !isLastTurn : now.NumOfBaseRunner == 0))
            return StopWish.No;
        if (now.isPlayerTurn && CompletesStage(now)) return StopFor(StopInformationHelper.CauseType.PointGet);
        bool isNearlyOver = now is { isPlayerTurn: false, outCount: MatchCommon.OutCountMax - 1, NumOfBaseRunner: 0 };
        return SimpleStopTiming == SimpleStopTiming.AtRunnerExistsScoringPositionFielding && now.IsPlayerLosing && !isNearlyOver
            ? StopWish.Always : StopWish.IfWorth;
    }

    static StopWish StopFor(StopInformationHelper.CauseType reason)
    {
        Reason = reason;
        return StopWish.Always;
    }

    /// A hit may complete the stage's condition.
    static bool CompletesStage(GameSituation situation) => Match.VictoryCondition.StageGoal.Current?.RunsLeft(situation.playerScore,
        situation.rivalScore) switch
    {
        1 => situation.baseSituation.IsScoringArea,
        2 => situation.baseSituation.IsScoringAreaTwoRunner,
        _ => false,
    };

    bool FollowsOwnRule(GameSituation situation, int inningCount, ulong batterId)
    {
        FullStopTiming held = 0;
        if (situation.baseSituation.IsScoringArea) held |= ScoringAreaAnd | ScoringAreaOr;
        if (situation.IsLeadOfRunnerExisting) held |= LeadOfRunnerAnd | LeadOfRunnerOr;
        if (situation.baseSituation.IsFullBase) held |= FullBasesAnd | FullBasesOr;
        if (inningCount > 7) held |= Inning8And | Inning8Or;
        if (situation.IsPointDifferenceWithIn(3)) held |= LeadTo3And | LeadTo3Or;
        if (situation.isPlayerTurn && GetCharacterSetting(batterId)) held |= PlayerStopAnd | PlayerStopOr;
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
