namespace Quorvin.TownMap;

/// A picture of a place, under snow in winter: also what is seen through the windows of a room.
public sealed class InSeason : Component
{
    protected override void OnCreated()
    {
        var image = Get<Image>()!;
        if (TownPictures.IsWinter && image.Picture is { } place
            && Picture.Find($"ui/backgrounds/{Path.GetFileNameWithoutExtension(place.Name)}-winter") is { } winter) image.Picture = winter;
    }
}
