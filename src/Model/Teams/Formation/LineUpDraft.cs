using Quorvin.Model;
using Quorvin.Scene.Order;
using Quorvin.Scene.OrderFormation.Data.BuddyAchievement;
using Quorvin.Scene.OrderFormation.Data.Emblem;
using Quorvin.Scene.OrderFormation.Logic;
using R3;

namespace Quorvin.Scene.OrderFormation.Data;

/// A line-up that the player is editing, beside the stored one. Both are empty until they are filled: the school's own team
/// by <see cref="Init"/>, any other by <see cref="ReplaceNewOrder"/>.
public sealed class LineUpDraft
{
    public const int OrderMemberMaxCapacity = MyOrder.StartingMemberOrderMax + MyOrder.BenchMemberOrderMax;

    readonly Subject<List<TeamCharacter>> originOrderSubject = new(), editingOrderSubject = new();
    readonly Subject<ulong> editingCaptainIdSubject = new();
    TeamStrength? originStrength, editingStrength, savedStrength;
    bool isSchoolTeam;

    /// As it is stored: never change its cells.
    public List<TeamCharacter> OriginOrder { get; private set; } = [];
    public ulong OriginCaptainId { get; private set; }

    /// A cell for every place, but not always in batting order. Change them by the rules of <see cref="OrderManipulationLogic"/>.
    public List<TeamCharacter> EditingOrder { get; private set; } = [];

    public ulong EditingCaptainId { get; set; }

    /// So many places of the bench can be filled. Say it before the cells come; the school's team knows by itself.
    public int OpenBench
    {
        get => isSchoolTeam ? LineUpRules.OpenBench(Player.Team.Data?.order?.AvailableBench ?? 0) : field;
        set;
    } = MyOrder.BenchMemberOrderMax;

    /// The circles and crests that the player is choosing for her school's team. Other line-ups have none.
    public BuddyAchievementOrderController BuddyAchievementOrder { get; } = new();
    public EmblemOrderController EmblemOrder { get; } = new([]);

    /// The captain as she was when the view opened in which another one is being chosen.
    public ulong? CachedCaptainId { get; set; }

    /// The cell for which she is looking for somebody.
    public TeamCharacter? ReplaceBefore
    {
        get;
        set
        {
            (field, ReplaceBeforePitcherTurn) = (value, 0);
            ReplaceAfter?.Wanted = WantedPosition;
        }
    }

    /// The pitcher's job that goes with that cell. Set it after the cell.
    public int ReplaceBeforePitcherTurn { get; set; }

    /// Where whoever comes in would play.
    public Position.Index ReplacePosition => ReplaceBeforePitcherTurn > 0
        ? Position.GetIndexByPitcherTurn((Position.PitcherTurn)ReplaceBeforePitcherTurn) : WantedPosition ?? Position.Index.None;

    /// The position for which the player is looking for somebody.
    public Position.Index? WantedPosition => ReplaceBefore?.TargetPositionAllowEmpty;

    /// Whom she has chosen for it.
    public TeamCharacter? ReplaceAfter
    {
        get;
        set
        {
            field = value;
            value?.Wanted = WantedPosition;
        }
    }

    /// The ranking for which the line-up is made, when its girls may bring a bonus.
    public uint? RankingBonusId { get; set; }

    /// The tournament for which it is made, when they may bring or cost points.
    public int? CompetitionId { get; set; }

    /// Reckoned at the first look after <see cref="ForgetStrengths"/>, for all views together.
    public TeamStrength OriginStrength => originStrength ??= isSchoolTeam
        ? TeamStrength.Of(OriginOrder, GetOriginOrderCaptainSkills()) : TeamStrength.WithoutBonuses(OriginOrder, GetOriginOrderCaptainSkills());

    /// What she has last seen without changes: crests that are stored meanwhile don't turn the arrow of a line-up that isn't.
    public TeamStrength SavedStrength => savedStrength = EqualOrders ? OriginStrength : savedStrength ?? OriginStrength;

    public TeamStrength EditingStrength => editingStrength ??= StrengthOf(EditingOrder, GetEditingOrderCaptainSkills());

    /// As it would be with whom she has chosen.
    public TeamStrength GetReplacedStrength() => StrengthWith(ReplaceAfter, ReplaceBefore);

    /// How much stronger it would be with this girl instead of whoever has the place that is to be filled. Null when nobody has.
    public int? GainBy(TeamCharacter newcomer) => GainBy(newcomer, ReplaceBefore);

    /// Also null where she can't go.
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

    /// It is made for the matches of today, in which form counts as well.
    public bool IsForToday { get; set; }

    public bool CaptainValueEqual => OriginCaptainId == EditingCaptainId;

    /// There is nothing to save.
    public bool EqualOrders => OriginOrder.Count > 0 && CaptainValueEqual && OriginOrder.ValueEquals(EditingOrder);

    /// Begins with the school's stored team, which also earns bonuses together.
    public void Init()
    {
        Clear();
        isSchoolTeam = true;
        BuddyAchievementOrder.Init();
        EmblemOrder.Init();
        ReplaceNewOrder(Player.Team.GetTeamCharacters(), Player.Team.Data?.order?.CaptainId ?? 0);
    }

    public void Clear()
    {
        (OriginOrder, EditingOrder, OriginCaptainId, EditingCaptainId) = ([], [], 0, 0);
        (RankingBonusId, CompetitionId, CachedCaptainId, ReplaceBefore, ReplaceAfter) = (null, null, null, null, null);
        (savedStrength, IsForToday) = (null, false);
    }

    /// Another line-up has been stored.
    public void ReplaceNewOrder(List<TeamCharacter> newOrder, ulong captainId)
    {
        OriginOrder = newOrder.Completed(Math.Max(OrderMemberMaxCapacity, MyOrder.StartingMemberOrderMax + OpenBench));
        EditingOrder = OriginOrder.Copies();
        OriginCaptainId = EditingCaptainId = captainId;
    }

    /// Proposes other cells, which belong to the draft from now on.
    public void SetEditingOrder(List<TeamCharacter> editingOrder, ulong captainId) => (EditingOrder, EditingCaptainId) = ([.. editingOrder], captainId);

    /// <returns>Brings back what stands there now.</returns>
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

    /// After a change of the members somebody has to lead those who are there now: the same girl as long as one of her cards is.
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

    /// The player has chosen who leads.
    public void ConfirmCaptain()
    {
        CachedCaptainId = null;
        if (isSchoolTeam) Captaincy.Forget();
    }

    /// Something has changed that they depend on.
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
