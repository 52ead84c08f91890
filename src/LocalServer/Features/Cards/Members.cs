namespace Quorvin.LocalServer;

/// The girls of the school.
sealed class Members : Feature
{
    public Members()
    {
        Get("/characters", c => c.Save.Cards.ToJson());
        Get("/character/materials", c => c.Save.Materials);
        Put("/characters/favorite", c =>
        {
            foreach (ulong id in c.Ids("favorites")) Mark(c.Save, id, true);
            foreach (ulong id in c.Ids("unfavorites")) Mark(c.Save, id, false);
        });
        Get("/items", c => c.Save.Items);
    }

    // The game sends its whole list for every change.
    static void Mark(Save save, ulong id, bool favourite)
    {
        var place = save.PlaceOf(id);
        if (place.Look(id)!.favorite == favourite) return;
        Refusal.Unless(favourite || !new ClubLife(save).IsInDrill(place.Look(id)!), Reason.StaysLocked);
        place[id].favorite = favourite;
    }
}
