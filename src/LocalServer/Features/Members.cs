/*
 * Answers requests for cards, materials, profiles and items straight from the save, and changes
 * nothing; the warehouse count is a fresh, unfilled object.
 */
using Quorvin.Model;

namespace Quorvin.LocalServer;

/// The girls of the school.
sealed class Members : Feature
{
    public Members()
    {
        Get("/characters", c => c.Save.Cards.ToJson());
        Get("/character/materials", c => c.Save.Materials);
        Get("/character_profiles", c => c.Save.Profiles);
        Get("/characters/warehouses/count", _ => new WarehousesCount());
        Get("/items", c => c.Save.Items);
    }
}
