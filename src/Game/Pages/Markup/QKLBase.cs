/*
 * Builds a page from text mixed with tags in square brackets. InitContent splits the text, Plain
 * turns what lies between the tags into text blocks, and Render copies templates for the tags; the
 * elements are added under parent in the order of the text. Bind gives an element its press
 * action, which plays a sound, follows a link and jumps to an anchor. Pictures from the web arrive
 * later, in a coroutine. InitContent only adds, so Destroy has to run before a page is replaced.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;
using Quorvin.GUI.ExternalLink.WithQuery;

namespace Quorvin.QKL;

/// Converts the markup of notices, help and rules to texts, buttons, pictures and tables, one below the other.
public partial class QKLBase : Component
{
    const float DivTextPadding = 40, HeadingSize = 26, ButtonEnds = 58, WidthOffsetForChromaPack = 1.5f;
    const string Templates = "Prefabs/Common/";

    [Layout] protected readonly ScrollView scrollRect = null!;

    /// The parent of all created objects.
    [Layout] protected SceneObject parent = null!;

    /// The minimum width of a text.
    [Layout] readonly float contentWidth = -1;

    /// <param name="showAfterAuthContent">False leaves out parts that need a logged-in player.</param>
    public virtual void InitContent(string? announcementContent, bool showAfterAuthContent)
    {
        if (string.IsNullOrEmpty(announcementContent)) return;
        // The expression captures the tag, so Split keeps it: Hi[div] gives Hi, [div] and an empty
        // piece. Two tags in a row have an empty piece between them, which keeps tags at the odd
        // indexes.
        string[] pieces = Tag.Split(announcementContent);
        for (int i = 0; i < pieces.Length; i++)
        {
            // Every second piece was in brackets.
            var block = i % 2 == 0 ? Plain(pieces[i]) : Render(new(pieces[i]), showAfterAuthContent);
            if (block == null) continue;
            // A tag at the very end is followed by an empty piece, so the last but one can count
            // as the last too.
            bool last = i == pieces.Length - 1 || i == pieces.Length - 2 && pieces[^1] == "";
            bool first = parent.Children[0] == block.Object;
            block.Padding = new(0, first ? DivTextPadding : 0, 0, last ? DivTextPadding : 0);
        }
        ScrollToTop();
    }

    public void Destroy() => parent.DestroyChildren();
    public bool IsContentExist() => parent.Children.Count > 0;

    protected void ScrollToTop() => scrollRect.NormalizedPosition = Vector2.UnitY;

    /// The help page, its category and its position there; -1 for what the link doesn't contain.
    public static int[] GetHelpIds(string link)
    {
        // The link help/28 gives 28, -1, -1 and help/-1/11/5 gives -1, 11, 5. A part that isn't a
        // number becomes 0, and parts after the third are ignored.
        int[] ids = [-1, -1, -1];
        if (!link.Contains("help/", StringComparison.Ordinal)) return ids;
        string[] parts = link.Replace("help/", "").Split('/');
        for (int i = 0; i < Math.Min(ids.Length, parts.Length); i++) ids[i] = int.TryParse(parts[i], CultureInfo.InvariantCulture, out int id) ? id : 0;
        return ids;
    }

    public static Model.Master.Help? GetHelpData(string link)
    {
        // Category and position go before the page id: help/28/11/5 looks for order 5 in category
        // 11 and falls back to page 28. The result is null if neither exists.
        int[] ids = GetHelpIds(link);
        var rows = Master.Help.ObjectList;
        return (ids[2] >= 0 ? rows.FirstOrDefault(row => row.categoryId == ids[1] && row.order == ids[2]) : null)
            ?? (ids[0] >= 0 ? rows.FirstOrDefault(row => row.id == ids[0]) : null);
    }

    Column? Plain(string piece) => piece is "" or "\n" or "\r\n" ? null : Block(piece);

    // Returns the element if it is a block of text.
    Column? Render(QKLTag tag, bool loggedIn)
    {
        if (!loggedIn && tag["login"] == "true") return null;
        // One tag can create several elements, as these checks don't exclude each other. Without a
        // login, a button needs http in its tag and must not be matched by
        // ExternalLinkWithQuery.Contain.
        if (tag.Has("button") && (loggedIn || tag.Contains("http") && !ExternalLinkWithQuery.Contain(tag.Source)))
            Element("QKLButton", tag, loggedIn, acts: true);
        if (tag.Has("headline")) TextOf(Element("QKLHeadline")).Value = Words(tag);
        if (tag.Has("imageweb")) Run(LoadWebPicture(Element("QKLImage", tag, loggedIn), tag));
        if (tag.Has("imagelocal")) ShowLocalPicture(Element("QKLImage", tag, loggedIn), tag);
        if (tag.Has("move")) AddAnchor(tag);
        if (tag.Has("scorebonus") && loggedIn) QKLScoreBonus.Generate(tag, parent);
        if (tag.Has("table")) Element("QKLTable").Get<QKLTable>()!.Show(tag);
        if (tag.Has("h "))
        {
            // Returns before div is looked at and without Bind, so a heading gets no press action.
            var heading = Block(Words(tag));
            TextOf(heading.Object).FontSize = HeadingSize;
            return heading;
        }
        if (!tag.Has("div")) return null;
        var block = Block(loggedIn && tag["rule"] is { } rule ? ScarecrowRegulationPart.Mark(rule, Words(tag)) : Words(tag));
        TextOf(block.Object).Align = AlignOf(tag["align"]);
        Bind(block.Object, tag, loggedIn);
        return block;
    }

    static string Words(QKLTag tag) => UiTextHelper.ReplaceMasterText((tag["text"] ?? "").Replace("<br>", "\n"));

    internal static Across AlignOf(string? word) => word switch { "center" => Across.Center, "right" => Across.Right, _ => Across.Left };

    Column Block(string words)
    {
        var block = Element("QKLDivText");
        TextOf(block).Value = UiTextHelper.ReplaceMasterText(words);
        block.Get<LayoutElement>()!.MinWidth = contentWidth;
        return block.Get<Column>()!;
    }

    SceneObject Element(string template) => Layouts.Get(Templates + template).Copy(parent);

    SceneObject Element(string template, QKLTag tag, bool loggedIn, bool acts = false)
    {
        var element = Element(template);
        if (acts)
        {
            // The text is set before it is measured: a label 120 wide gives a button of 178.
            var label = TextOf(element);
            label.Value = Words(tag);
            element.InChildren<LayoutElement>()!.PreferredWidth = label.Measure(Axis.X).Preferred + ButtonEnds;
        }
        Bind(element, tag, loggedIn, acts);
        return element;
    }

    static Text TextOf(SceneObject element) => element.InChildren<Text>(inactive: true)!;

    void Bind(SceneObject element, QKLTag tag, bool loggedIn, bool always = false)
    {
        // Buttons pass always, so even without voice, link or move they make the sound of a press.
        if (!always && tag["voice"] == null && tag["link"] == null && tag["move"] == null) return;
        (element.InChildren<Button>() ?? element.Add<Button>()).OnOneClick(() =>
        {
            Speak(tag["voice"]);
            Follow(tag["link"], loggedIn);
            if (tag["move"] is { } anchor) MoveTo(anchor);
        });
    }

    static void Speak(string? voice)
    {
        // The voice 12/hello plays hello of profile 12. Without a name or a number from 0 up, the
        // ordinary press sound is played.
        if (voice?.Split('/') is [var id, var name, ..] && int.TryParse(id, CultureInfo.InvariantCulture, out int profile) && profile >= 0)
        {
            AudioManager.I.StopVoice();
            AudioManager.I.PlayVoiceProfile(profile, name, withDucking: true);
        }
        else AudioManager.I.PlaySe(Sound.Press);
    }

    static void Follow(string? link, bool loggedIn)
    {
        if (string.IsNullOrEmpty(link)) return;
        // Web links come before the login check, so they also work for a logged-out player; links
        // to help and other screens don't.
        if (link.StartsWith("http", StringComparison.Ordinal)) ExternalLinkWithQuery.Follow(link);
        else if (!loggedIn) return;
        else if (link.StartsWith("help", StringComparison.Ordinal))
            OtherScene.ChangeScene(new() { link = link, isBackNonHelpScene = true }, SceneOption.Additive);
        else SceneUtility.ChangeSceneByPath(link);
    }

    void AddAnchor(QKLTag tag)
    {
        // Anchors are children without size, named by their id for MoveTo to find. A tag with move
        // but no id adds none.
        foreach (var (name, value) in tag.Attributes)
            if (name == "id") parent.AddChild(value).Rect.Size = Vector2.Zero;
    }

    void MoveTo(string anchor)
    {
        if (parent.Children.FirstOrDefault(child => child.Name == anchor) is not { } found) return;
        // The position runs from 1 at the top to 0 at the bottom, over the height that doesn't
        // fit. With a content of 2000, a viewport of 800 and an anchor 300 below the top, it is 1
        // - 300 / 1200 = 0.75. An anchor 1500 down would give -0.25 and is clamped to 0; a content
        // that fits stays at 1.
        float hidden = parent.Rect.Height - (scrollRect.Viewport?.Height ?? scrollRect.Rect.Height);
        float top = parent.Rect.ScreenPosition.Y + parent.Rect.Height * (1 - parent.Rect.Pivot.Y), way = top - found.Rect.ScreenPosition.Y;
        scrollRect.NormalizedPosition = new(0, hidden > 0 ? Math.Clamp(1 - way / hidden, 0, 1) : 1);
    }

    void ShowLocalPicture(SceneObject element, QKLTag tag)
    {
        var size = Vector2.One;
        // Attributes take effect in the order in which they are written. A picture of 300 by 200
        // is laid out as 200 by 200, and a scale of 2 after it makes that 600 by 400; a scale
        // before it is overwritten.
        foreach (var (name, value) in tag.Attributes)
            if (name == "scale") Resize(element, size * Number(value));
            else if (name == "imagelocal")
            {
                var picture = ResourceManager.I.LoadObject<Picture>(value);
                if (picture == null) continue;
                element.Get<Image>()!.Picture = picture;
                size = picture.Size;
                Resize(element, size with { X = size.X / WidthOffsetForChromaPack });
            }
    }

    IEnumerator LoadWebPicture(SceneObject element, QKLTag tag)
    {
        string path = tag["imageweb"] ?? "";
        using var request = new WebImageRequestWithCache(GameDefine.StaticServerUrl + path, path);
        // The picture itself is requested only if this check succeeds and there is no cached copy.
        // After a failure, a cached copy is still used below if there is one.
        yield return request.SendCheckRequest();
        if (!request.IsCheckRequestSuccess) Log.Error($"[QKLBase] HEAD error = {GameDefine.StaticServerUrl}{path} : {request.CheckRequestError}");
        else if (!request.HasCache())
        {
            yield return request.SendContentRequest();
            if (request.IsContentRequestSuccess) request.SaveCache();
            else Log.Error($"[QKLBase] GET error = {GameDefine.StaticServerUrl}{path} : {request.ContentRequestError}");
        }
        // The element may have been destroyed during the requests.
        if (!element.Alive() || (request.GetContent() ?? (request.HasCache() ? request.GetLocalCacheContent() : null)) is not { } picture) yield break;
        element.Get<Image>()!.Picture = picture;
        Resize(element, picture.Size * (string.IsNullOrEmpty(tag["scale"]) ? 1 : Number(tag["scale"])));
        if (tag["text"] == null) yield break;
        var caption = TextOf(element);
        caption.Object.Active = true;
        caption.Value = Words(tag);
        var place = caption.Rect.Position;
        // Each coordinate falls back to the template's by itself. The value of posy counts
        // downwards, so 30 becomes -30.
        caption.Rect.Position = new(tag["posx"] is { } x ? Number(x) : place.X, tag["posy"] is { } y ? -Number(y) : place.Y);
    }

    static void Resize(SceneObject element, Vector2 size)
    {
        var wish = element.Get<LayoutElement>()!;
        (wish.PreferredWidth, wish.PreferredHeight) = (size.X, size.Y);
    }

    /// <summary>
    /// The invariant culture reads 0.5 alike whatever the device's language; null, 0,5 and other
    /// unreadable text give 0.
    /// </summary>
    internal static float Number(string? text) => float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float number) ? number : 0;

    /// <summary>
    /// The lazy match ends a tag at the first closing bracket. The dot doesn't match a line feed,
    /// so brackets that span lines stay plain text.
    /// </summary>
    [GeneratedRegex(@"(\[.*?\])")]
    private static partial Regex Tag { get; }
}
