/*
 * A change of the text or its size, or enabling, calls Reload, which hides the buttons and runs
 * Show one frame later. Show strips its own color tags, searches the plain text for glossary
 * words, writes the tags back and lays a button over each word. A tap opens the dialog with the
 * words of the group, or of this text alone if there is no group.
 */
using System.Collections;
using System.Text;
using System.Text.RegularExpressions;

namespace Quorvin.GUI;

/// Colors the glossary words in the text beside it, and opens the glossary when one is tapped.
public sealed partial class TextGuideElement : Component
{
    const string TemplatePath = "UI/TextGuide/TextGuideButton";
    const string ColorTagSuffix = "</COLOR>";

    /// <summary>
    /// Show inserts exactly this tag and OriginText removes it again, so both must use the same
    /// string. Other color tags stay in the text.
    /// </summary>
    static readonly string ColorTagPrefix = Prefix();

    readonly List<TextGuideButton> textGuideButtons = [];
    List<IndexedTextGuideData> indexedDataList = [];
    Sequence? reloading;
    Text text = null!;

    TextGuideGroup? Group => Object.InParents<TextGuideGroup>();

    /// Every glossary word in the text, without duplicates.
    public IEnumerable<Model.Master.TextGuide> TextGuideDataList => indexedDataList.Select(found => found.data).Distinct();

    /// The text without the glossary colors.
    public string OriginText => Regex.Replace(text.Value, $"{ColorTagPrefix}(.*?){ColorTagSuffix}", "$1", RegexOptions.Singleline);

    static string Prefix()
    {
        var color = TextSetting.I.GetFontColorSetting(TextSetting.FontColor.Orange)!.color;
        return $"<COLOR=#{color.Red:X2}{color.Green:X2}{color.Blue:X2}>";
    }

    protected override void OnCreated()
    {
        text = Get<Text>()!;
        Watch(() => (text.Value, Rect.Size), _ => Reload());
    }

    protected override void OnEnabled() => Reload();

    public void Reload()
    {
        // Drops a pass that is still waiting, so that several changes in one frame lead to a
        // single Show.
        reloading?.Stop();
        Clear();
        reloading = Run(ShowSoon());
    }

    // Waits until the text has its final position.
    IEnumerator ShowSoon()
    {
        yield return null;
        Show();
    }

    public void Clear() => textGuideButtons.ForEach(button => button.Object.Active = false);

    /// Marking the words changes the text and triggers a second pass, which changes nothing.
    public void Show()
    {
        string plain = OriginText;
        indexedDataList = Master.TextGuide.SearchTextGuide(plain);
        var marked = new StringBuilder(plain);
        // From the last word to the first, and the end tag before the start tag, so that an
        // insertion never shifts an index still to be used. This needs the words in ascending
        // order.
        foreach (var found in Enumerable.Reverse(indexedDataList))
            marked.Insert(found.startIndex + found.WordLength, ColorTagSuffix).Insert(found.startIndex, ColorTagPrefix);
        text.Value = marked.ToString();
        // A word that is broken over two lines gets two buttons, which open the same entry.
        foreach (var found in indexedDataList)
            foreach (var place in TextGuideRectCalculator.GetWordRects(text, plain, found.startIndex, found.EndIndex))
                GetNewTextGuideButton().Set(place, () =>
                {
                    AudioManager.I.PlaySe(Sound.Press);
                    OpenTextGuideDialog(found.data);
                });
    }

    TextGuideButton GetNewTextGuideButton()
    {
        // An inactive button counts as free, so Clear has to run before Show or the old buttons
        // stay in place.
        var free = textGuideButtons.Find(button => !button.Object.Active);
        if (free == null) textGuideButtons.Add(free = Layouts.Get(TemplatePath).Copy<TextGuideButton>(Object));
        free.Object.Active = true;
        return free;
    }

    void OpenTextGuideDialog(Model.Master.TextGuide target)
    {
        var words = (Group?.GetTextGuideDataListInGroup() ?? TextGuideDataList).ToList();
        TextGuideDialog.Open(new() { dataList = words, targetIndex = words.IndexOf(target), targetCamera = Group?.DialogTargetCamera });
    }
}
