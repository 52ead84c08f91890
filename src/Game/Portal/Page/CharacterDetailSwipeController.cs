using CharacterProfile = Quorvin.Model.Master.CharacterProfile;

namespace Quorvin.Scene.CharacterPortalDetail;

/// Three girls side by side, only the middle one visible. After a swipe the next girl counts as
/// selected at once, even if she is still moving, so that the player can swipe on.
public sealed class CharacterDetailSwipeController : Component, IPointerDrag
{
    /// Longer lists are endless, shorter ones have ends.
    const int LongestWithEnds = 12;

    [Layout] readonly Rect content = null!;
    [Layout] readonly List<PortalCharacterView> characterViews = [];      // from left to right
    [Layout] readonly Button orderRegistrationButtonLeft = null!, orderRegistrationButtonRight = null!;
    [Layout] readonly float pageTransitionTime = 0.3f, pageSetThresholdRatio = 0.2f, cellWidth = 1200;

    List<int> annulusProfileList = [0, 0, 0];
    bool swipeEnabled, dragging;
    float dragStartPosition;

    /// Raised when another girl is in the middle.
    public Action<int>? OnChangePageAction { get; set; }

    /// Raised when the player taps the girl, with her line.
    public Action<string>? OnTapped { get; set; }

    public PortalCharacterView CenterCharacterView => characterViews[1];

    protected override void OnCreated()
    {
        orderRegistrationButtonLeft.OnClick(() => SetPage(-1));
        orderRegistrationButtonRight.OnClick(() => SetPage(1));
        characterViews.ForEach(view => view.Tapped = voice => OnTapped?.Invoke(voice));
        Place();
    }

    public void SetCharacterViews(int profileId, List<CharacterProfile> characterProfiles)
    {
        annulusProfileList = CreateAnnulusProfileList(profileId, characterProfiles);
        foreach (var (view, girl) in characterViews.Zip(annulusProfileList)) view.Set(girl);
        UpdateArrowButton();
    }

    /// The girl with her neighbors on the left and right; 0 where there is none.
    public static List<int> CreateAnnulusProfileList(int profileId, List<CharacterProfile> profiles)
    {
        int place = profiles.FindIndex(profile => profile.id == profileId);
        return [place < 0 ? 0 : At(place - 1), profileId, place < 0 ? 0 : At(place + 1)];

        int At(int index) => profiles.Count > LongestWithEnds
            ? profiles[(index + profiles.Count) % profiles.Count].id
            : profiles.ElementAtOrDefault(index)?.id ?? 0;
    }

    public void SetSwipeEnable(bool enable)
    {
        swipeEnabled = enable;
        CenterCharacterView.SetButtonEnable(enable);
        UpdateArrowButton();
    }

    void UpdateArrowButton()
    {
        orderRegistrationButtonLeft.Object.Active = swipeEnabled && CanMove(-1);
        orderRegistrationButtonRight.Object.Active = swipeEnabled && CanMove(1);
    }

    bool CanMove(int page) => annulusProfileList[1 + page] != 0;

    /// Moves to the left or right neighbor, or back to the middle.
    public void SetPage(int page)
    {
        if (!swipeEnabled) return;
        if (page != 0 && CanMove(page))
        {
            AudioManager.I.PlaySe(Sound.ScrollStep);
            SwapItem(page);
            OnChangePageAction?.Invoke(annulusProfileList[1 + page]);
        }
        content.Object.KillTweens();
        content.MoveTo(content.Position with { X = 0 }, pageTransitionTime).Ease(Ease.OutCubic);
    }

    // The view that is furthest away is reused on the other side. The visible girls don't move.
    void SwapItem(int page)
    {
        var round = characterViews[1 - page];
        characterViews.Remove(round);
        characterViews.Insert(page > 0 ? 2 : 0, round);
        Place();
        content.Position += new System.Numerics.Vector2(page * cellWidth, 0);
    }

    void Place()
    {
        foreach (var (i, view) in characterViews.Index()) view.Rect.Position = view.Rect.Position with { X = (i - 1) * cellWidth };
    }

    public void OnDragStarted(PointerEvent e)
    {
        dragging = swipeEnabled;
        if (!dragging) return;
        content.Object.KillTweens();
        dragStartPosition = content.Position.X;
    }

    public void OnDragged(PointerEvent e)
    {
        if (dragging) content.Position = content.Position with { X = dragStartPosition + Moved(e) };
    }

    public void OnDragEnded(PointerEvent e)
    {
        if (!dragging) return;
        dragging = false;
        float moved = Moved(e) / cellWidth;
        SetPage(MathF.Abs(moved) <= pageSetThresholdRatio ? 0 : -MathF.Sign(moved));
    }

    static float Moved(PointerEvent e) => e.Position.X - e.PressPosition.X;

    protected override void OnDisabled() => dragging = false;
}
