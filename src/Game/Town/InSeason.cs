using Quorvin.Tutorial;

namespace Quorvin.TownMap;

/// A picture of a place, under snow in winter, even if it is of summer: also what is seen through the windows of a room.
public sealed class InSeason : Component
{
    protected override void OnCreated()
    {
        var image = Get<Image>()!;
        image.Picture = Of(image.Picture);
    }

    public static Picture? Of(Picture? place)
    {
        // The first evening is one in April, whenever it is played.
        if (!TownPictures.IsWinter || place == null || !TutorialData.GetTutorialFinished()) return place;
        string file = Path.GetFileNameWithoutExtension(place.Name).Replace("-summer", "", StringComparison.Ordinal);
        int sky = file.IndexOf('.');        // school-ground.evening
        return Picture.Find($"ui/backgrounds/{file.Insert(sky < 0 ? file.Length : sky, "-winter")}") ?? place;
    }
}
