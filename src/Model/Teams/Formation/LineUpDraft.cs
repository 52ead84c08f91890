using Quorvin.Model;
using Quorvin.Scene.Order;
using Quorvin.Scene.OrderFormation.Data.BuddyAchievement;
using Quorvin.Scene.OrderFormation.Data.Emblem;
using Quorvin.Scene.OrderFormation.Logic;
using R3;

namespace Quorvin.Scene.OrderFormation.Data;

/// A line-up that the player is editing, together with the saved one. Both are empty at first: use <see
/// cref="Init"/> for the school's own team, and <see cref="ReplaceNewOrder"/> for any other.
public sealed class LineUpDraft
{
    public const int OrderMemberMaxCapacity = MyOrder.StartingMemberOrderMax + MyOrder.BenchMemberOrderMax;

    readonly Subject<List<TeamCharacter>> originOrderSubject = new(), editingOrderSubject = new();
    readonly Subject<ulong> editingCaptainIdSubject = new();
    TeamStrength? originStrength, editingStrength, savedStrength;
    bool isSchoolTeam;

    /// The saved line-up. Its cells must not be changed.
    public List<TeamCharacter> OriginOrder { get; private set; } = [];
    public ulong OriginCaptainId { get; private set; }

    /// One cell for every place, not always in batting order. Change them only with <see cref="OrderManipulationLogic"/>.
    public List<TeamCharacter> EditingOrder { get; private set; } = [];

    public ulong EditingCaptainId { get; set; }

    /// The number of available seats on the bench. Has to be set before the cells; for the school's team it is set automatically.
    public int OpenBench
    {
        get => isSchoolTeam ? LineUpRules.OpenBench(Player.Team.Data?.order?.AvailableBench ?? 0) : field;
        set;
    } = MyOrder.BenchMemberOrderMax;

    /// The circles and crests that the player is selecting for her school's team. Other line-ups have none.
    public BuddyAchievementOrderController BuddyAchievementOrder { get; } = new();
    public EmblemOrderController EmblemOrder { get; } = new([]);

    /// The captain at the time when the view for choosing one was opened.
    public ulong? CachedCaptainId { get; set; }

    /// The cell for which the player is choosing a girl.
    public TeamCharacter? ReplaceBefore
    {
        get;
        set
        {
            (field, ReplaceBeforePitcherTurn) = (value, 0);
            ReplaceAfter?.Wanted = WantedPosition;
        }
    }

    /// The pitching role of that cell. Has to be set after the cell.
    public int ReplaceBeforePitcherTurn { get; set; }

    /// The position of the new girl.
    public Position.Index ReplacePosition => ReplaceBeforePitcherTurn > 0
        ? Position.GetIndexByPitcherTurn((Position.PitcherTurn)ReplaceBeforePitcherTurn) : WantedPosition ?? Position.Index.None;

    /// The position for which the player is choosing a girl.
    public Position.Index? WantedPosition => ReplaceBefore?.TargetPositionAllowEmpty;

    /// The selected girl.
    public TeamCharacter? ReplaceAfter
    {
        get;
        set
        {
            field = value;
            value?.Wanted = WantedPosition;
        }
    }

    /// The ranking for which the line-up is made, if its girls can have a bonus.
    public uint? RankingBonusId { get; set; }

    /// The tournament for which it is made, if its girls can add or cost points.
    public int? CompetitionId { get; set; }

    /// Calculated on the first access after <see cref="ForgetStrengths"/>, and shared by all views.
    public TeamStrength OriginStrength => originStrength ??= isSchoolTeam
        ? TeamStrength.Of(OriginOrder, GetOriginOrderCaptainSkills()) : TeamStrength.WithoutBonuses(OriginOrder, GetOriginOrderCaptainSkills());

    /// The last strength that the player has seen without changes. Saving crests doesn't affect the arrow of an unsaved line-up.
    public TeamStrength SavedStrength => savedStrength = EqualOrders ? OriginStrength : savedStrength ?? OriginStrength;

    public TeamStrength EditingStrength => editingStrength ??= StrengthOf(EditingOrder, GetEditingOrderCaptainSkills());

    /// The strength with the selected girl.
    public TeamStrength GetReplacedStrength() => StrengthWith(ReplaceAfter, ReplaceBefore);

    /// How much stronger the team would be with this girl in the place to fill. Null without such a place.
    public int? GainBy(TeamCharacter newcomer) => GainBy(newcomer, ReplaceBefore);

    /// Also null if she can't go there.
    public int? GainBy(TeamCharacter newcomer, TeamCharacter? place) => place is not { Character: { } girl } || !place.IsOpenTo(newcomer.Character!)
        || newcomer.battingOrder > 0 && !newcomer.IsOpenTo(girl) ? null : StrengthWith(newcomer, place).Score.TotalScore - EditingStrength.Score.TotalScore;

    internal TeamStrength StrengthWith(TeamCharacter? newcomer, TeamCharacter? place)
    {
        var cells = this.GetTemporaryListForReplace(newcomer, place);
        return cells == EditingOrder ? EditingStrength : StrengthOf(cells, GetCaptainSkills(cells, CaptainOf(cells)));
    }

    TeamStrength StrengthOf(List<TeamCharacter> cells, List<Skill> captainSkills) => isSchoolTeam
        ? TeamStrength.Of(cells, captainSkills, BuddyAchievementOrder.BuddyAchievements, EmblemOrder.Emblems)
        : TeamStrength.WithoutBonuses(cells, captainSkills);

    /// The line-up is for today's matches, so the girls' form counts, too.
    public bool IsForToday { get; set; }

    public bool CaptainValueEqual => OriginCaptainId == EditingCaptainId;

    /// There are no unsaved changes.
    public bool EqualOrders => OriginOrder.Count > 0 && CaptainValueEqual && OriginOrder.ValueEquals(EditingOrder);

    /// Starts with the school's saved team, which includes bonuses.
    public void Init()
    {
        Clear();
        isSchoolTeam = true;
        BuddyAchievementOrder.Init();
        EmblemOrder.Init();
        ReplaceNewOrder(Player.Team.GetTeamCharacters(), Player.Team.Data?.order?.CaptainId ?? 0);
    }

    void Clear()
    {
        (OriginOrder, EditingOrder, OriginCaptainId, EditingCaptainId) = ([], [], 0, 0);
        (RankingBonusId, CompetitionId, CachedCaptainId, ReplaceBefore, ReplaceAfter) = (null, null, null, null, null);
        (savedStrength, IsForToday) = (null, false);
    }

    /// Called after another line-up was saved.
    public void ReplaceNewOrder(List<TeamCharacter> newOrder, ulong captainId)
    {
        OriginOrder = newOrder.Completed(Math.Max(OrderMemberMaxCapacity, MyOrder.StartingMemberOrderMax + OpenBench));
        EditingOrder = OriginOrder.Copies();
        OriginCaptainId = EditingCaptainId = captainId;
    }

    /// Replaces the cells. They belong to the draft from now on.
    public void SetEditingOrder(List<TeamCharacter> editingOrder, ulong captainId) => (EditingOrder, EditingCaptainId) = ([.. editingOrder], captainId);

    /// <returns>An action that restores the current state.</returns>
    public Action Remember()
    {
        var (cells, captain, isForToday) = (EditingOrder.Copies(), EditingCaptainId, IsForToday);
        return () =>
        {
            SetEditingOrder(cells, captain);
            IsForToday = isForToday;
            NotifyEditingOrderChanged();
        };
    }

    /// Chooses a new captain if she is no longer in the team. Another card of the same girl is enough to keep her.
    public void RenewCaptain()
    {
        if (isSchoolTeam) Captaincy.Note(EditingCaptainId, EditingOrder);
        EditingCaptainId = (isSchoolTeam ? Captaincy.Returned(EditingOrder) : null) ?? CaptainOf(EditingOrder);
    }

    ulong CaptainOf(List<TeamCharacter> cells)
    {
        int? girl = Player.Character.GetCharacterById(EditingCaptainId)?.CharacterProfileId;
        return !cells.Exists(cell => cell.id == EditingCaptainId) && cells.Find(cell => cell.Character?.CharacterProfileId == girl) is { id: not 0 } other
            ? other.id : LineUpRules.CaptainOf(cells, EditingCaptainId);
    }

    /// Called when the player has chosen a captain.
    public void ConfirmCaptain()
    {
        CachedCaptainId = null;
        if (isSchoolTeam) Captaincy.Forget();
    }

    /// Called when something has changed that affects the strengths.
    public void ForgetStrengths() => (originStrength, editingStrength) = (null, null);

    public Observable<List<TeamCharacter>> OriginOrderAsObservable() => originOrderSubject;
    public Observable<List<TeamCharacter>> EditingOrderAsObservable() => editingOrderSubject;
    public Observable<ulong> EditingCaptainIdAsObservable() => editingCaptainIdSubject;

    public void NotifyOriginOrderChanged() => originOrderSubject.OnNext(OriginOrder);
    public void NotifyEditingOrderChanged() => editingOrderSubject.OnNext(EditingOrder);
    public void NotifyEditingCaptainIdChanged() => editingCaptainIdSubject.OnNext(EditingCaptainId);

    public List<Skill> GetOriginOrderCaptainSkills() => GetCaptainSkills(OriginOrder, OriginCaptainId);
    public List<Skill> GetEditingOrderCaptainSkills() => GetCaptainSkills(EditingOrder, EditingCaptainId);

    internal static List<Skill> GetCaptainSkills(List<TeamCharacter> cells, ulong captainId) =>
        cells.Find(cell => cell.id == captainId)?.Character is { } captain && Player.CharacterProfiles.GetByProfileId(captain.CharacterProfileId) is { } profile
            ? [.. profile.CaptainSkills] : [];
}
