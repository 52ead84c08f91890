using Quorvin.Scene.CharacterList;

namespace Quorvin.GUI;

/// Decides which marks the cells of a list show, depending on what the list is used for.
public sealed class ListItemRectangularDecorationController : Component
{
    public const string SuccessOrderCheckBoxKey = "SuccessOrderCheckBox";

    public CharacterFilterSetting? characterFilterSetting;

    /// When it is set, the cells show the level.
    public CharacterFilterSetting? filter;

    public bool OrderSelected, AbleToAwaking, Lock, LockModified, Favorites, LevelupBonus, IncludeInOrderLock, CharacterCondition, FavoriteLock,
        InsufficientAbility, LinkCharacter, DrillCharacter, InTrustNodeCharacter, HallOfFameCharacter, HidesNew;

    List<CharacterListItemRectangular>? listItems;

    // Computed once per frame, because a list asks for many cards at once.
    HashSet<Character> spares = [];
    double sparesAt = -1;

    /// Who would help the team once she is raised, by the ids of the cards.
    public Dictionary<ulong, RaisingPromise> Promises { get; } = [];

    public bool SelectableCharacterInSuccessOrder { get; private set; }
    public ulong levelUpTargetCharacterId { get; set; }
    public CharacterListItemRectangular.AttentionParameterMode AttentionParameterMode { get; set; }

    public Character? LevelUpTargetCharacter => Player.Character.GetCharacterById(levelUpTargetCharacterId);

    public List<CharacterListItemRectangular> ListItems => listItems ??= Object.AllInChildren<CharacterListItemRectangular>(inactive: true);

    public void Refresh() => ListItems.ForEach(SetCharacterInfo);

    public void SetCharactersInSuccessOrderSelectable(bool selectable)
    {
        SelectableCharacterInSuccessOrder = selectable;
        Refresh();
    }

    /// Whether this is a duplicate card that the player can spare.
    bool IsSpare(ICharacter? card)
    {
        if (sparesAt != World.Time) (spares, sparesAt) = ([.. Player.Character.SparesAmong(Player.Character.Characters)], World.Time);
        return card is Character own && spares.Contains(own);
    }

    // The order matters: later marks depend on earlier ones.
    public void SetCharacterInfo(CharacterListItemRectangular item)
    {
        if (item.CharacterListStatus == null) return;
        var promise = Promises.GetValueOrDefault(item.Model?.Id ?? 0);
        item.SetOrderSelectedBand(OrderSelected, OrderSelected && IsSpare(item.Model), promise);
        if (Promises.Count > 0) item.Get<CardLegend>()?.Use = promise?.Words ?? "";
        if (HidesNew) item.SetNewIcon(false);
        item.SetAwakeningIcon(AbleToAwaking);
        item.SetLockVisible(Lock, LockModified);
        item.SetFavoriteMark(Favorites);
        item.SetInOrderLock(IncludeInOrderLock, SelectableCharacterInSuccessOrder);
        item.SetMaterialLevelupBonusIndication(LevelupBonus, LevelUpTargetCharacter);
        item.SetConditionActive(CharacterCondition || characterFilterSetting?.SortsBy(SortItem.Condition) == true);
        item.SetInsufficientAbilityActive(InsufficientAbility && item.Model is { } model && characterFilterSetting?.IncludeInsufficientAbility(model) == true);
        item.SetInMemorialLinkActive(LinkCharacter);
        item.SetInDrill(DrillCharacter);
        item.SetInTrustNode(InTrustNodeCharacter);
        item.SetInHallOfFame(HallOfFameCharacter);
        item.SetAttentionParameterMode(AttentionParameterMode);
        item.SetFavoriteLock(FavoriteLock);
        if (Player.Participation.InPractice) item.SetInPractice();
        if (filter != null) item.SetSortType();
    }
}
