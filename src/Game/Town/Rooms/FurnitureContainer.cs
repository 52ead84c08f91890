using Quorvin.TownMap.Data;

namespace Quorvin.WanderingSpace;

/// A keepsake of the club. It stands there once the club owns it, and a tap shows it from near by.
public sealed class FurnitureContainer : Component
{
    [Layout] readonly int containerIdentification;
    [Layout] readonly Image objectSprite = null!;

    protected override void OnCreated()
    {
        var thing = FurnitureContainerCatalog.GetByIdentification(containerIdentification);
        Object.Active = thing != null;
        if (thing == null) return;
        objectSprite.Picture = Picture.Find($"Map/Furniture/object_{thing.defaultItemId}");
        Get<Button>().OnOneClick(() => FurnitureDialog.Open(thing.defaultItemId));
    }
}
