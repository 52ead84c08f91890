using System.Text.Json;
using Quorvin.Characters;

namespace Quorvin.Card;

/// Provides the pictures of the story training: its cards, the seasons of its calendar, the photo among its
/// landmarks. Each is returned at once and filled in later; recently used ones are kept.
public static class TrainingPictures
{
    const int MostKept = 100;
    const long MostPixels = 16 << 20;       // bytes; all of them in the size of a card take 5 MB

    static readonly RecentlyUsed<string, Picture> Pictures = new(MostKept, picture => picture.Bytes, MostPixels);

    static readonly Lazy<TrainingScene[]> Scenes =
        new(() => JsonSerializer.Deserialize<TrainingScene[]>(ContentFiles.Read("art/ui/training/pictures.json"), JsonSerializerOptions.Web)!);

    public static IEnumerable<string> Names => Scenes.Value.Select(scene => scene.Name);

    /// Takes names such as "training_card_sd_0010". An unknown number shows the first picture of its family.
    public static Picture Of(string name) => Pictures.Get(name, static name =>
        new(name, TrainingPainter.Size, (width, height) => TrainingPainter.Draw(SceneOf(name), width, height), late: true));

    public static TrainingScene SceneOf(string name)
    {
        if (Array.Find(Scenes.Value, scene => scene.Name == name) is { } known) return known;
        string family = name.TrimEnd([.. "0123456789"]);
        Log.WarningOnce($"there is no picture {name}");
        return Scenes.Value.First(scene => scene.Name.StartsWith(family, StringComparison.Ordinal));
    }
}
