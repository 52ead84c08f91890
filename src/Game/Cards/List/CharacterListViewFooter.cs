namespace Quorvin.Scene;

/// A mode of the list of members: decides what its cards show, and what a tap on one does.
public abstract class CharacterListViewFooter : Component
{
    [Layout] readonly bool orderSelectedVisible, ableToAwakingVisible, lockVisible, lockSetVisible, favoritesVisible, levelupBonusVisible, includeInOrderLock;
    [Layout] readonly bool characterCondition, favoriteLock, insufficientAbility, memorialLink, drill, inTrustNode, hallOfFame;
    [Layout] protected readonly ListItemRectangularDecorationController? decoration;

    /// The card that the next list scrolls to and selects; 0 for none.
    public ulong TargetCharacterId { get; set; }

    public virtual void OnModeEnter()
    {
        Object.Active = true;
        if (decoration == null) return;
        (decoration.OrderSelected, decoration.AbleToAwaking) = (orderSelectedVisible, ableToAwakingVisible);
        (decoration.Lock, decoration.LockModified) = (lockVisible, lockSetVisible);
        (decoration.Favorites, decoration.LevelupBonus, decoration.IncludeInOrderLock) = (favoritesVisible, levelupBonusVisible, includeInOrderLock);
        (decoration.CharacterCondition, decoration.FavoriteLock) = (characterCondition, favoriteLock);
        (decoration.InsufficientAbility, decoration.LinkCharacter) = (insufficientAbility, memorialLink);
        (decoration.DrillCharacter, decoration.InTrustNodeCharacter) = (drill, inTrustNode);
        decoration.HallOfFameCharacter = hallOfFame;
        decoration.SetCharactersInSuccessOrderSelectable(false);
    }

    public virtual void OnModeExit() => Object.Active = false;
    public virtual void OnItemSelected(CharacterListItemRectangular charaItem) { }
    public virtual void OnCharacterListChangeStarted() { }
    public virtual void OnCharacterListChangeEnded() { }
    public virtual void OnBack() { }

    /// Called when a card was locked or unlocked in its details.
    public virtual void OnUpdateLockFlag(ICharacter changed) => decoration?.Refresh();
}
