using System.Collections;
using System.Globalization;
using System.Numerics;
using Quorvin.Tutorial;
using R3;
using SkiaSharp;

namespace Quorvin.Dialog;

/// The announcer explains something, page by page. Answers true when the player has read everything.
public sealed class TutorialCommentaryDialog : DialogBase<TutorialCommentaryDialog, List<CommentaryData>, bool>
{
    const string PicturePath = "helps/tips/help_tips_{0:D3}_CP.png";
    const double ShortestPage = 0.3;
    const int BelowMask = 2;      // the order of this dialog, and so of the next one

    const float LargestButton = 36000, SecondsToSee = 0.8f;

    static readonly PerWorld<Canvas?> blocker = new(() => null);

    [Layout] readonly Button nextbutton = null!;
    [Layout] readonly AnnouncerWords announcer = null!;
    [Layout] readonly SceneObject objectListParent = null!;
    [Layout] readonly Spotlight spotlight = null!;
    [Layout] readonly Image commentImage = null!;

    readonly Dictionary<string, Picture> downloadTextures = [];
    List<CommentaryData> displayData = [];
    int commentIndex, viewindex, pageMaxCount;
    bool isRemark; // the screen can be used right after the player has read it
    Vector2 rested; // where the pointer was when she began to speak

    /// Waits a moment before the dialog opens, and blocks all taps in the meantime.
    public static Observable<bool> OpenAsObservableWithDelay(List<CommentaryData> pages, float delaySeconds, bool createDialogOnLoadingScreen = false)
    {
        if (SceneManager.I.CurrentScene?.Canvas is { } canvas) (blocker.Value, canvas.TakesInput) = (canvas, false);
        // The player may have left the screen with Escape in the meantime.
        return Observable.Timer(TimeSpan.FromSeconds(delaySeconds)).Where(_ => blocker.Value is not { Destroyed: true })
            .SelectMany(_ => OpenAsObservable(pages, createDialogOnLoadingScreen));
    }

    protected override void OnCreated() =>
        Own(nextbutton.Clicks.Where(_ => displayData.Count > 0 && announcer.IsSeen).ThrottleFirst(TimeSpan.FromSeconds(ShortestPage)).Subscribe(_ => Next()));

    // The back key does nothing, so that the player reads the whole explanation.
    protected override void OnBackEvent() { }

    public override void Show(List<CommentaryData> pages)
    {
        isRemark = !IsAwaited || blocker.Value != null;
        if (blocker.Value is { } canvas && canvas.Alive()) canvas.TakesInput = true;
        blocker.Value = null;
        downloadTextures.Clear();
        (displayData, commentIndex, viewindex, rested) = ([], 0, 0, World.Pointer.Position);
        commentImage.Object.Active = false;
        announcer.Clear();
        objectListParent.DestroyChildren();
        if (pages is not { Count: > 0 })
        {
            Log.Error("[TutorialCommentaryDialog] There is nothing to explain");
            Own(Observable.NextFrame().Subscribe(_ => Close(true)));
            return;
        }
        Run(Begin(pages));
    }

    IEnumerator Begin(List<CommentaryData> pages)
    {
        yield return Download([.. pages.Where(page => page.Pattern == CommentaryPattern.Image).Select(PathOf).OfType<string>().Distinct()]);
        displayData = pages;
        pageMaxCount = pages.Count(page => page.Pattern == CommentaryPattern.String);
        ShowPages();
    }

    static string? PathOf(CommentaryData page) =>
        int.TryParse(page.NameOrKey, CultureInfo.InvariantCulture, out int number) ? string.Format(CultureInfo.InvariantCulture, PicturePath, number) : null;

    // Pictures that can't be loaded are left out.
    IEnumerator Download(List<string> paths)
    {
        if (paths.Count == 0) yield break;
        using var loading = ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.Transparent);
        foreach (string path in paths)
        {
            using var request = new WebImageRequestWithCache(GameDefine.StaticServerUrl + path, path);
            yield return request.SendCheckRequest();
            if (!request.IsCheckRequestSuccess)
            {
                Log.Error($"[TutorialCommentaryDialog] head error = {GameDefine.StaticServerUrl}{path} : {request.CheckRequestError}");
                continue;
            }
            bool cached = request.HasCache();
            if (!cached) yield return request.SendContentRequest();
            if (request.IsContentRequestSuccess) request.SaveCache();
            else if (!cached) Log.Error($"[TutorialCommentaryDialog] get error = {GameDefine.StaticServerUrl}{path} : {request.ContentRequestError}");
            if ((cached ? request.GetLocalCacheContent() : request.GetContent()) is { } picture) downloadTextures[path] = picture;
        }
    }

    void Next()
    {
        commentIndex++;
        if (commentIndex < displayData.Count) ShowPages();
        else if (commentIndex == displayData.Count)
        {
            bool isPressed = World.RealTime == World.Pointer.LastClickTime, isOnWords = isPressed && announcer.IsUnder(World.Pointer.Position);
            if (isOnWords) ShieldHidden();
            Close(true);
            if (isRemark && isPressed && !isOnWords) PressBelow(IsMeant);
        }
    }

    /// The text may have covered some buttons. A second press there was still meant for the text, so it is ignored.
    void ShieldHidden()
    {
        var shield = announcer.Panel!.Object.AddChild("shield");
        shield.Rect.Fill();
        shield.Add<Shape>().Fill = SKColors.Transparent;
        var canvas = shield.Add<Canvas>();
        (canvas.Camera, canvas.SortingLayer, canvas.Order, canvas.Overlay) = (Canvas.Camera, Canvas.SortingLayer, Canvas.Order - BelowMask, Canvas.Overlay);
        shield.MoveTo(null, keepOnScreen: true);
        canvas.After(SecondsToSee, shield.Destroy);
    }

    // A press on a panel or in a list was probably meant for the explanation. So was one on a button that costs something, if the
    // pointer was already there.
    bool IsMeant(Button button) =>
        button.Rect.Width * button.Rect.Height < LargestButton && button.Object.InParents<ScrollView>() == null
            && (button.Object.InParents<Spends>() == null || button.Rect.ShareAt(rested) is not { X: >= 0 and <= 1, Y: >= 0 and <= 1 });

    // Includes pages that are shown together with the next one.
    void ShowPages()
    {
        ShowPage(displayData[commentIndex]);
        while (displayData[commentIndex].Simultaneously && commentIndex < displayData.Count - 1) ShowPage(displayData[++commentIndex]);
        var lit = objectListParent.AllInChildren<Spotlight>().Select(part => part.Rect).ToList();
        var page = displayData[commentIndex];
        if (page.Pattern != CommentaryPattern.String) return;
        var place = announcer.Say(page.NameOrKey, pageMaxCount > 1 ? $"{++viewindex}/{pageMaxCount}" : "", page.Position, lit,
            [.. page.Readable.Where(part => part.Alive() && part.ActiveInTree).Select(part => part.Rect)]);
        commentImage.Rect.Position = new(commentImage.Rect.Position.X, MathF.Abs(commentImage.Rect.Position.Y) * (place == CommentaryPosition.Upside ? -1 : 1));
    }

    void ShowPage(CommentaryData page)
    {
        if (!page.SetBefore) objectListParent.DestroyChildren();
        switch (page.Pattern)
        {
            case CommentaryPattern.String:
                commentImage.Object.Active &= page.SetBefore;
                break;
            case CommentaryPattern.Image:
                commentImage.Picture = PathOf(page) is { } path ? downloadTextures.GetValueOrDefault(path) : null;
                commentImage.Object.Active = commentImage.Picture != null;
                break;
            case CommentaryPattern.ScreenObject:
                commentImage.Object.Active = false;
                Spotlight? light = null;
                foreach (var shown in page.ObjectsList.Where(shown => shown.Alive()))
                {
                    if (light?.IsBeside(shown) != true) light = spotlight.Object.Copy<Spotlight>(objectListParent);
                    light.Follow(shown);
                }
                break;
            default:
                Log.Error($"Nothing explains in the way {page.Pattern}");
                return;
        }
    }
}
