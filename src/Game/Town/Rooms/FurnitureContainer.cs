using Quorvin.TownMap.Data;

namespace Quorvin.WanderingSpace;

/// A keepsake in the club room. It appears once the club owns it, and a tap shows it enlarged.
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
