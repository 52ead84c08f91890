/*
 * Requests that count, load and move the cards of the reserve, and bring the Player state into
 * line in UpdateModel. The two moving tasks send distinct ids, then repeat the move locally
 * between Player.Character.Characters and Player.Warehouses.Characters. The loading tasks pass
 * their answer to Player.Warehouses.Set and are unavailable while the local reserve is up to date.
 */
using Quorvin.PlayProfileVoice;

namespace Quorvin.Network;

public class WarehousesCountTask() : ApiTask<WarehousesCount>(Get, "/characters/warehouses/count")
{
    protected override void UpdateModel() => Player.Warehouses.Count = Answer?.count ?? 0;
}

/// Moves cards to the reserve. The server also removes them from the line-up and everything else that refers to them.
public class WarehousesPutInTask(IEnumerable<ulong> characterIds) : ApiTask(Put, "/characters/warehouses/put_in")
{
    /// <summary>
    /// Distinct matters because Count grows by the length of this list: ids 5, 5 and 7 must add 2,
    /// not 3. The copy also fixes the ids now, since callers pass a lazy query over the selection.
    /// </summary>
    readonly List<ulong> ids = [.. characterIds.Distinct()];

    protected override void PrepareRequest() => AddRequestBody("character_ids", ids);

    protected override void UpdateModel()
    {
        foreach (ulong id in ids)
            if (Player.Character.GetCharacterById(id) is { } character) PutIn(character);
        Player.Warehouses.Count += ids.Count;
    }

    static void PutIn(Model.Character character)
    {
        foreach (var link in character.MemorialLinks) link.LinkUserCharacterId = 0;
        Player.MemorialLink.Data?.memorialLinks?.RemoveAll(link => link.characterMemorialLinkId == 0 && link.userCharacterId == character.id);
        // Both run after the links are cleared, so that they work on the card without them.
        character.RefreshStatus();
        character.Evaluation.ReCalculate();
        Player.SuccessOrder.Vacate(character.id);
        // The captain takes over if this card was the support or home character. Without a loaded
        // order the id becomes 0.
        ulong captain = Player.Team.Data?.order?.CaptainId ?? 0;
        if (Player.User.User is { } user && user.supportCharacterId == character.id) user.supportCharacterId = captain;
        if (Player.Mypage.Data?.mypage is { } mypage && mypage.playerHomeCharacterId == character.id)
        {
            mypage.playerHomeCharacterId = captain;
            HomeCharacterVoiceSettings.Update();
        }
        Player.Character.Characters.Remove(character);
        Player.Warehouses.Characters.Add(character);
        // A condition above normal falls to normal; a lower one stays as it is.
        character.condition = Math.Min(character.condition, SharedConstants.I.condition.normal);
    }
}

/// Brings cards back from the reserve.
public class WarehousesPutOutTask(IEnumerable<ulong> characterIds) : ApiTask(Put, "/characters/warehouses/put_out")
{
    readonly List<ulong> ids = [.. characterIds.Distinct()];

    protected override void PrepareRequest() => AddRequestBody("character_ids", ids);

    protected override void UpdateModel()
    {
        foreach (ulong id in ids)
        {
            // A card that isn't held in the local reserve can't be moved here, but its id still
            // lowers the count.
            if (Player.Warehouses.GetCharacterById(id) is not { } character) continue;
            Player.Character.Characters.Add(character);
            Player.Warehouses.Characters.Remove(character);
        }
        Player.Warehouses.Count -= ids.Count;
    }
}

/// Loads some cards of the reserve.
public class WarehousesSpecifyTask(IEnumerable<ulong> characterIds) : WarehousesTask
{
    readonly List<ulong> parameters = [.. characterIds];

    /// <summary>
    /// One id that isn't held locally is enough to request the whole list.
    /// </summary>
    public override bool Available => base.Available && parameters.Exists(id => Player.Warehouses.GetCharacterById(id) == null);

    protected override void PrepareRequest() => AddRequestBody("characterIds", parameters);
}

/// Loads the cards in the reserve.
public class WarehousesTask() : ApiTask<PlayerCharacter>(Get, "/characters/warehouses")
{
    public override bool Available => !Player.Warehouses.IsUpToDate();

    protected override void UpdateModel() => Player.Warehouses.Set(Answer);
}
