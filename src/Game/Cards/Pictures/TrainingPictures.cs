using System.Text.Json;
using Quorvin.Characters;

namespace Quorvin.Card;

/// Hands out the pictures of the story training: its cards, the seasons of its calendar, the photo among its landmarks.
/// Each is there at once and fills itself; those asked for lately are kept.
public static class TrainingPictures
{
    const int MostKept = 100;
    const long MostPixels = 16 << 20;       // bytes; all of them, as large as on a card, take 5 MB

    static readonly RecentlyUsed<string, Picture> pictures = new(MostKept, picture => picture.Bytes, MostPixels);

    static readonly Lazy<TrainingScene[]> scenes =
        new(() => JsonSerializer.Deserialize<TrainingScene[]>(ContentFiles.Read("art/ui/training/pictures.json"), JsonSerializerOptions.Web)!);

    public static IEnumerable<string> Names => scenes.Value.Select(scene => scene.Name);

    /// By a name such as "training_card_sd_0010". An unknown number shows the first picture of its family.
    public static Picture Of(string name) => pictures.Get(name, static name =>
        new(name, TrainingPainter.Size, (width, height) => TrainingPainter.Draw(SceneOf(name), width, height), late: true));

    public static TrainingScene SceneOf(string name)
    {
        if (Array.Find(scenes.Value, scene => scene.Name == name) is { } known) return known;
        string family = name.TrimEnd([.. "0123456789"]);
        Log.WarningOnce($"there is no picture {name}");
        return scenes.Value.First(scene => scene.Name.StartsWith(family, StringComparison.Ordinal));
    }
}
