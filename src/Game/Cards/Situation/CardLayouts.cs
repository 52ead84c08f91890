/*
 * Serves card layouts from memory. Serve registers a single source before the first scene, Of asks
 * for a layout by a path built from the image id, and Open answers such a path with XML that uses
 * the shared card layout.
 */
using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Quorvin.Card;

/// All cards are placed alike, so no card needs a layout file.
sealed partial class CardLayouts : IContentSource
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Serve()
    {
        if (!ContentFiles.Sources.Any(source => source is CardLayouts)) ContentFiles.Sources = ContentFiles.Sources.Add(new CardLayouts());
    }

    /// Null when there is no such card.
    public static SceneObject? Of(int imageId) =>
        ResourceManager.I.LoadObject<SceneObject>(string.Create(CultureInfo.InvariantCulture, $"CardLayout/card_{imageId:D7}_layout"));

    /// <summary>
    /// Id 42 arrives as card_0000042_layout and yields imageId 42. The seven digits must agree with
    /// the format in Of.
    /// </summary>
    public Stream? Open(string path) =>
        Card().Match(path) is { Success: true } card && int.Parse(card.Groups[1].ValueSpan, CultureInfo.InvariantCulture) is var id
            && Master.Character.Get(id) != null
            ? new MemoryStream(Encoding.UTF8.GetBytes($"""<Object use="CardLayout/Card" imageId="{id}" />"""))
            : null;

    public IEnumerable<string> List(string folder) => [];

    [GeneratedRegex(@"^layouts/CardLayout/card_(\d{7})_layout\.xml$")]
    private static partial Regex Card();
}
