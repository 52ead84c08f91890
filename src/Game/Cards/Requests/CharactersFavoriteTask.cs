/*
 * Sends two lists of card ids, then sets or clears the favorite flag on the local cards, either in
 * the warehouses or among the player's own.
 */
namespace Quorvin.Network;

/// Marks cards as favourites, and others no longer.
public class CharactersFavoriteTask(List<ulong> favorites, List<ulong> unFavorites, bool inWarehouses) : ApiTask(Put, "/characters/favorite")
{
    public CharactersFavoriteTask(ulong favorite) : this([favorite], [], false) { }

    protected override void PrepareRequest()
    {
        AddRequestBody("favorites", favorites.Distinct());
        AddRequestBody("unfavorites", unFavorites.Distinct());
    }

    protected override void UpdateModel()
    {
        Mark(favorites, true);
        // Runs last, so an id in both lists ends up unmarked locally.
        Mark(unFavorites, false);
    }

    void Mark(List<ulong> ids, bool favorite)
    {
        foreach (var character in inWarehouses ? Player.Warehouses.Characters : Player.Character.Characters)
            if (ids.Contains(character.id)) character.favorite = favorite;
    }
}
