using System.Globalization;

namespace Quorvin.Scene;

/// Lists the comics of the loading screens.
[SceneManifest("OneFrameCartoonList")]
public sealed class OneFrameCartoonListScene : SceneBase<OneFrameCartoonListScene>
{
    const int Digits = 3;

    [Layout] readonly SceneObject tipsComicTemplate = null!, tipsComicRoot = null!, emptyNotice = null!;
    [Layout] readonly OneFrameCartoonView view = null!;

    List<Picture> comicSprites = [];

    protected override void SceneStart()
    {
        comicSprites = [.. InOrder(AssetBundleManager.GetTipsComicFiles() ?? []).Select(name => ResourceManager.I.LoadObject<Picture>(name)).OfType<Picture>()];
        emptyNotice.Active = comicSprites.Count == 0;
        for (int i = 0; i < comicSprites.Count; i++) tipsComicTemplate.Copy<TipsComicComponent>(tipsComicRoot).Set(i, comicSprites, view);
    }

    /// Sorted by the number at the end of their names. Of two with the same number, only the first is kept.
    public static IEnumerable<string> InOrder(IEnumerable<string> names) => names.DistinctBy(NumberOf).OrderBy(NumberOf);

    static int NumberOf(string name) =>
        int.TryParse(name.AsSpan(Math.Max(0, name.Length - Digits)), NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? number : 0;

    public override void SceneBackKeyDelegate()
    {
        if (view.Object.Active) view.Close();
        else base.SceneBackKeyDelegate();
    }
}
