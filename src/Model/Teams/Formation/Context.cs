using Quorvin.Model;
using Quorvin.Scene.Order;
using Quorvin.Scene.OrderFormation.Data.BuddyAchievement;
using Quorvin.Scene.OrderFormation.Data.Emblem;
using Quorvin.Scene.OrderFormation.Logic;
using R3;

namespace Quorvin.Scene.OrderFormation.Data;

/// The line-up that the player is editing, beside the stored one. Both are empty while nobody edits.
public static class Context
{
    public const int OrderMemberMaxCapacity = MyOrder.StartingMemberOrderMax + MyOrder.BenchMemberOrderMax;

    sealed class State
    {
        public readonly Subject<List<TeamCharacter>> OriginOrderSubject = new(), EditingOrderSubject = new();
        public readonly Subject<ulong> EditingCaptainIdSubject = new();
        public List<TeamCharacter> OriginOrder = [], EditingOrder = [];
        public ulong OriginCaptainId, EditingCaptainId;
        public ulong? CachedCaptainId;
        public TeamCharacter? ReplaceBefore, ReplaceAfter;
        public int ReplaceBeforePitcherTurn;
        public uint? RankingBonusId;
        public int? CompetitionId;
        public TeamStrength? OriginStrength, EditingStrength;
    }

    static readonly PerWorld<State> Current = new(() => new());

    static State Now => Current.Value;

    /// The cells that the player's team holds: never change them.
    public static List<TeamCharacter> OriginOrder => Now.OriginOrder;
    public static ulong OriginCaptainId => Now.OriginCaptainId;

    /// Always 18 cells, but not always in batting order. Change them by the rules of <see cref="OrderManipulationLogic"/>.
    public static List<TeamCharacter> EditingOrder => Now.EditingOrder;

    public static ulong EditingCaptainId { get => Now.EditingCaptainId; set => Now.EditingCaptainId = value; }

    /// The captain as she was when the view opened in which another one is being chosen.
    public static ulong? CachedCaptainId { get => Now.CachedCaptainId; set => Now.CachedCaptainId = value; }

    /// The cell for which she is looking for somebody.
    public static TeamCharacter? ReplaceBefore
    {
        get => Now.ReplaceBefore;
        set => (Now.ReplaceBefore, Now.ReplaceBeforePitcherTurn) = (value, 0);
    }

    /// The pitcher's job that goes with that cell. Set it after the cell.
    public static int ReplaceBeforePitcherTurn { get => Now.ReplaceBeforePitcherTurn; set => Now.ReplaceBeforePitcherTurn = value; }

    /// Where whoever comes in would play.
    public static Position.Index ReplacePosition => ReplaceBeforePitcherTurn > 0
        ? Position.GetIndexByPitcherTurn((Position.PitcherTurn)ReplaceBeforePitcherTurn) : ReplaceBefore?.TargetPositionAllowEmpty ?? Position.Index.None;

    /// Whom she has chosen for it.
    public static TeamCharacter? ReplaceAfter { get => Now.ReplaceAfter; set => Now.ReplaceAfter = value; }

    /// The ranking for which the line-up is made, when its girls may bring a bonus.
    public static uint? RankingBonusId { get => Now.RankingBonusId; set => Now.RankingBonusId = value; }

    /// The tournament for which it is made, when they may bring or cost points.
    public static int? CompetitionId { get => Now.CompetitionId; set => Now.CompetitionId = value; }

    /// Reckoned at the first look after <see cref="ForgetStrengths"/>, for all views together.
    public static TeamStrength OriginStrength => Now.OriginStrength ??= TeamStrength.Of(OriginOrder, GetOriginOrderCaptainSkills());
    public static TeamStrength EditingStrength => Now.EditingStrength ??= StrengthOf(EditingOrder, GetEditingOrderCaptainSkills());

    /// As it would be with whom she has chosen.
    public static TeamStrength GetReplacedStrength()
    {
        var cells = EditingOrder.GetTemporaryListForReplace();
        return cells == EditingOrder ? EditingStrength : StrengthOf(cells, GetCaptainSkills(cells, LineUpRules.CaptainOf(cells, EditingCaptainId)));
    }

    static TeamStrength StrengthOf(List<TeamCharacter> cells, List<Skill> captainSkills) =>
        TeamStrength.Of(cells, captainSkills, BuddyAchievementContext.EditingBuddyAchievementOrder, EmblemContext.EditingEmblemOrder);

    public static bool CaptainValueEqual => OriginCaptainId == EditingCaptainId;

    /// There is nothing to save.
    public static bool EqualOrders => OriginOrder.Count > 0 && CaptainValueEqual && OriginOrder.ValueEquals(EditingOrder);

    /// Begins with the stored team.
    public static void Init()
    {
        Clear();
        ReplaceNewOrder(Player.Team.GetTeamCharacters(), Player.Team.Data?.order?.CaptainId ?? 0);
    }

    public static void Clear()
    {
        (Now.OriginOrder, Now.EditingOrder, Now.OriginCaptainId, EditingCaptainId) = ([], [], 0, 0);
        (RankingBonusId, CompetitionId, CachedCaptainId, ReplaceBefore, ReplaceAfter) = (null, null, null, null, null);
    }

    /// Another team has been stored.
    public static void ReplaceNewOrder(List<TeamCharacter> newOrder, ulong captainId)
    {
        Now.OriginOrder = newOrder.Completed();
        Now.EditingOrder = OriginOrder.Copies();
        Now.OriginCaptainId = EditingCaptainId = captainId;
    }

    /// Proposes other cells, which belong to the context from now on.
    public static void SetEditingOrder(List<TeamCharacter> editingOrder, ulong captainId) => (Now.EditingOrder, EditingCaptainId) = ([.. editingOrder], captainId);

    /// Something has changed that they depend on.
    public static void ForgetStrengths() => (Now.OriginStrength, Now.EditingStrength) = (null, null);

    public static Observable<List<TeamCharacter>> OriginOrderAsObservable() => Now.OriginOrderSubject;
    public static Observable<List<TeamCharacter>> EditingOrderAsObservable() => Now.EditingOrderSubject;
    public static Observable<ulong> EditingCaptainIdAsObservable() => Now.EditingCaptainIdSubject;

    public static void NotifyOriginOrderChanged() => Now.OriginOrderSubject.OnNext(OriginOrder);
    public static void NotifyEditingOrderChanged() => Now.EditingOrderSubject.OnNext(EditingOrder);
    public static void NotifyEditingCaptainIdChanged() => Now.EditingCaptainIdSubject.OnNext(EditingCaptainId);

    public static List<Skill> GetOriginOrderCaptainSkills() => GetCaptainSkills(OriginOrder, OriginCaptainId);
    public static List<Skill> GetEditingOrderCaptainSkills() => GetCaptainSkills(EditingOrder, EditingCaptainId);

    static List<Skill> GetCaptainSkills(List<TeamCharacter> cells, ulong captainId) =>
        cells.Find(cell => cell.id == captainId)?.Character is { } captain && Player.CharacterProfiles.GetByProfileId(captain.CharacterProfileId) is { } profile
            ? [.. profile.CaptainSkills] : [];
}
