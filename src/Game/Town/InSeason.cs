namespace Quorvin.TownMap;

/// A picture of a place, under snow in winter, even if it is of summer: also what is seen through the windows of a room.
public sealed class InSeason : Component
{
    protected override void OnCreated()
    {
        var image = Get<Image>()!;
        if (!TownPictures.IsWinter || image.Picture is not { } place) return;
        string file = Path.GetFileNameWithoutExtension(place.Name).Replace("-summer", "", StringComparison.Ordinal);
        int sky = file.IndexOf('.');        // school-ground.evening
        if (Picture.Find($"ui/backgrounds/{file.Insert(sky < 0 ? file.Length : sky, "-winter")}") is { } winter) image.Picture = winter;
    }
}
