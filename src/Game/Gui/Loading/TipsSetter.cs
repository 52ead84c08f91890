using System.Globalization;
using System.Reflection;

namespace Quorvin.GUI;

/// Shows a tip that suits the previous screen: a sentence, a comic or one of the girls. A layout for short waits has only the sentence.
public sealed class TipsSetter : Component
{
    [Layout] readonly SceneObject textRoot = null!;
    [Layout] readonly SceneObject? comicRoot;
    [Layout] readonly Text tipText = null!;
    [Layout] readonly Image? tipComic;
    [Layout] readonly CharacterIntroduction? tipCharaintro;

    // For players who haven't met any of the girls yet.
    const string FirstTips = "first";

    public static string? GetTipsTag(Type sceneType) => sceneType.GetCustomAttribute<TipsTag>()?.Tag;

    protected override void OnEnabled()
    {
        Pick();
        // The tip appears a little later, when the worker threads are busy with the next screen.
        HeadStart.DrawPictures(Object);
    }

    /// Shows another, random tip.
    public void Pick()
    {
        string? tag = !TutorialData.GetTutorialFinished() ? FirstTips
            : SceneManager.I.History.Select(intent => GetTipsTag(intent.SceneType)).FirstOrDefault(found => found != null);
        if (!Set(TipsManager.PickTip(tag, selectFromSentences: comicRoot == null))) Set(TipsManager.PickTip(tag, selectFromSentences: true));
    }

    /// Returns whether there was anything to show.
    public bool Set(string? tip)
    {
        var type = TipsManager.GetType(tip);
        bool shown = type switch
        {
            TipsManager.Type.Comic => (tipComic?.Picture = FindComic(NumberOf(tip!))) != null,
            TipsManager.Type.Charaintro => tipCharaintro?.Show(NumberOf(tip!)) == true,
            _ => !string.IsNullOrEmpty(tipText.Value = tip ?? ""),
        };
        textRoot.Active = shown && type == TipsManager.Type.Sentence;
        comicRoot?.Active = shown && type == TipsManager.Type.Comic;
        tipCharaintro?.Object.Active = shown && type == TipsManager.Type.Charaintro;
        return shown;
    }

    // There are no comics before the first download.
    static Picture? FindComic(int number) =>
        string.Format(CultureInfo.InvariantCulture, TipsManager.ComicPath, number) is var path && AssetBundleManager.GetTipsComicFiles()?.Contains(path) == true
            ? ResourceManager.I.LoadObject<Picture>(path) : null;

    static int NumberOf(string tip)
    {
        foreach (string sign in new[] { " ", TipsManager.ComicTagStart, TipsManager.ComicTagEnd, TipsManager.CharaintroTagStart,
            TipsManager.CharaintroTagEnd }) tip = tip.Replace(sign, "");
        return int.TryParse(tip.Trim(), CultureInfo.InvariantCulture, out int number) ? number : 0;
    }
}
