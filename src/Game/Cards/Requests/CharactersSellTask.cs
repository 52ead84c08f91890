/*
 * Sells the given cards and materials, then takes them out of the local model: cards through
 * Remove, materials through Take.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// Sells cards and materials. They leave every place that refers to them.
public class CharactersSellTask(IEnumerable<ulong> characterIds, IEnumerable<CharacterMaterialParam> materials)
    : ApiTask<HomeCharacter>(Put, "/characters/sell")
{
    /// <summary>
    /// Evaluated once without duplicates, so the request and the local removal work on the same
    /// ids: 7, 7, 9 becomes 7, 9.
    /// </summary>
    readonly List<ulong> stuffs = [.. characterIds.Distinct()];

    protected override void PrepareRequest()
    {
        AddRequestBody("stuffs", stuffs);
        AddRequestBody("materials", materials);
    }

    protected override void UpdateModel()
    {
        foreach (ulong id in stuffs) Remove(id);
        CharacterMaterialParam.Take(materials);
        // A missing answer or an id of 0 leaves the current home card in place.
        if (Answer is { playerHomeCharacterId: > 0 } home && Player.Mypage.Data?.mypage is { } mypage)
            mypage.playerHomeCharacterId = home.playerHomeCharacterId;
    }

    static void Remove(ulong id)
    {
        if (Player.Character.Characters.RemoveAll(character => character.id == id) > 0)
            Player.MemorialLink.Data?.memorialLinks?.RemoveAll(link => link.userCharacterId == id);
        if (Player.Warehouses.Characters.RemoveAll(character => character.id == id) > 0) Player.Warehouses.Count = Player.Warehouses.Characters.Count;
        Player.SuccessOrder.Vacate(id);
    }
}
