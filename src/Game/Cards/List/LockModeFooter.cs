/*
 * Lets the player turn favorites on and off by tapping cards, and sends the result in one request.
 * The wanted state of each card in Source is kept in favs by id: Synchronise fills it from the
 * player's data, a tap changes it, and OnCharacterListChangeEnded copies it to the elements.
 * Entering and leaving the mode both refill it, which drops whatever was not submitted.
 */
namespace Quorvin.Scene;

/// Marks favorites, which can't be removed by mistake. Nothing is saved until the player confirms.
public sealed class LockModeFooter : CharacterListViewFooter
{
    readonly Dictionary<ulong, bool> favs = [];

    [Layout] readonly GridViewControllerForCharaList listController = null!;
    [Layout] readonly Button submitButton = null!;

    /// The list shows the reserve.
    [Layout] readonly bool wareHousesMode;

    List<Character> Source => wareHousesMode ? Player.Warehouses.Characters : Player.Character.Characters;

    protected override void OnCreated() => submitButton.OnOneClick(Submit);

    public override void OnModeEnter()
    {
        Synchronise();
        base.OnModeEnter();
    }

    public override void OnModeExit()
    {
        base.OnModeExit();
        Synchronise();
    }

    /// Unsaved changes are kept when the list is sorted or filtered.
    public override void OnCharacterListChangeEnded()
    {
        foreach (var element in listController.GetCharacterElements())
            if (element.Chara is { } character && favs.TryGetValue(character.id, out bool locked)) element.ModifiedLock = locked;
    }

    public override void OnItemSelected(CharacterListItemRectangular charaItem)
    {
        if (charaItem.CharacterListStatus is not { Chara: { } character } element || !favs.TryGetValue(character.id, out bool locked)) return;
        // Only unlocking can be refused. Explain then has already told the player why, and the tap
        // changes nothing.
        if (locked && NeededFavorite.Explain(character)) return;
        favs[character.id] = element.ModifiedLock = !locked;
        decoration?.SetCharacterInfo(charaItem);
        listController.SyncNodeAnimations();
    }

    /// Called when the card was locked or unlocked in its details.
    public void UpdateFavoriteState(ulong id, bool isLock)
    {
        // Ids outside Source are ignored, because Submit sends every key in favs.
        if (!favs.ContainsKey(id)) return;
        favs[id] = isLock;
        OnCharacterListChangeEnded();
    }

    void Submit()
    {
        // Splits all cards, not just the changed ones. A lookup gives an empty sequence for a
        // missing key, so this also works when no card is locked.
        var ids = favs.ToLookup(card => card.Value, card => card.Key);
        NetworkManager.I.Connect(new(new CharactersFavoriteTask([.. ids[true]], [.. ids[false]], wareHousesMode))
        {
            OnSuccess = () =>
            {
                CharacterLockResultDialog.Open();
                Synchronise();
            },
        });
    }

    void Synchronise()
    {
        // Without this, cards that have left Source would still be sent.
        favs.Clear();
        foreach (var character in Source) favs[character.id] = character.favorite;
        OnCharacterListChangeEnded();
        decoration?.Refresh();
    }
}
