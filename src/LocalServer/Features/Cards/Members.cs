/*
 * Lists the roster, materials and items, and sets or clears the favorite mark of girls, wherever
 * PlaceOf finds them.
 */
namespace Quorvin.LocalServer;

/// The members of the school.
sealed class Members : Feature
{
    public Members()
    {
        Get("/characters", c => c.Save.Cards.ToJson());
        Get("/character/materials", c => c.Save.Materials);
        Put("/characters/favorite", c =>
        {
            foreach (ulong id in c.Ids("favorites")) Mark(c.Save, id, favorite: true);
            foreach (ulong id in c.Ids("unfavorites")) Mark(c.Save, id, favorite: false);
        });
        Get("/items", c => c.Save.Items);
    }

    // The game sends the complete list for every change.
    static void Mark(Save save, ulong id, bool favorite)
    {
        var (place, life) = (save.PlaceOf(id), new ClubLife(save));
        var girl = place.Look(id)!;
        // Unchanged marks must end here: otherwise a girl in a drill who is already unmarked would
        // make the whole list fail.
        if (girl.favorite == favorite) return;
        Refusal.Unless(favorite || !life.IsInDrill(girl) && !life.IsBound(girl), Reason.StaysLocked);
        place[id].favorite = favorite;
    }
}
