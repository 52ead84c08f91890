using R3;

namespace Quorvin.Scene;

/// The player's photos in rows, filtered and sorted by <see cref="MemorialPhotoFilterSettings"/>.
public sealed class PhotoList : Component
{
    List<MemorialPhoto> photos = [];
    MemorialPhoto?[][] rows = [];
    ulong detachPhotoId;

    [Layout] readonly ScrollListPool scrollListPool = null!;
    [Layout] readonly int iconCountPerRow = 6;
    [Layout] readonly SceneObject emptyTextObject = null!, shopDoor = null!;
    [Layout] readonly Text emptyText = null!;
    [Layout] readonly FilteringButton filteringButton = null!;
    [Layout] readonly Button sortButton = null!;
    [Layout] readonly FilterSettings filterSettings = null!;

    public Action<MemorialPhotoListItem>? OnSelectionChanged { get; set; }

    /// The player wants to remove the photo that is in use.
    public Action? OnDetachButtonClicked { get; set; }

    public PhotoListStatus Status { get; } = new();

    /// The first photo in the current order.
    public MemorialPhoto? First => rows.FirstOrDefault()?[0];

    /// The list is for choosing photos to mix.
    public bool Mixing { get; private set; }

    protected override void OnCreated()
    {
        scrollListPool.OnShow += (index, row) =>
            row.Get<PhotoListRow>()!.Show(rows[index], Status, detachPhotoId, item => OnSelectionChanged?.Invoke(item), () => OnDetachButtonClicked?.Invoke());
        filteringButton.Button.OnOneClick(() => filterSettings.Open(photos, Mixing));
        sortButton.OnOneClick(() => MemorialPhotoFilterSettings.OrderByDesc ^= true);
        Own(MemorialPhotoFilterSettings.SettingsAsObservable().Subscribe(_ => Reload()));
    }

    // When the list closes, its photos no longer count as new.
    protected override void OnDestroyed() => Player.MemorialPhoto.ResetNewFlag();

    /// <param name="detachPhotoId">The photo that is in use while the player chooses another one: it comes first, after a cell that removes it.</param>
    public void Init(List<MemorialPhoto> memorialPhotos, ulong detachPhotoId = 0)
    {
        this.detachPhotoId = detachPhotoId;
        Status.SelectedMaskPhotoIds.Clear();
        Reload(memorialPhotos);
    }

    public void SetMixing(bool mixing)
    {
        Mixing = mixing;
        filterSettings.Close();
        Reload();
    }

    /// Closes the filters, if they are open.
    public bool Back()
    {
        bool open = filterSettings.Object.Active;
        filterSettings.Close();
        return open;
    }

    public void Reload(List<MemorialPhoto>? updatedMemorialPhotos = null)
    {
        photos = updatedMemorialPhotos ?? photos;
        var settings = MemorialPhotoFilterSettings.Settings;
        IEnumerable<MemorialPhoto?> cells = photos.Where(photo => photo.Passes(settings, Mixing, detachPhotoId)).Sort(settings.order, detachPhotoId);
        rows = [.. (detachPhotoId == 0 ? cells : cells.Prepend(null)).Chunk(iconCountPerRow)];
        scrollListPool.SetItemCount(rows.Length);
        (emptyTextObject.Active, shopDoor.Active) = (rows.Length == 0, photos.Count == 0);
        filteringButton.Object.Active = sortButton.Object.Active = photos.Count > 0;
        emptyText.Value = Localize.I.Get(photos.Count == 0 ? "MemorialPhotoNone"
            : photos.Exists(photo => photo.Passes(settings, mixing: false, detachPhotoId)) ? "MemorialPhotoNoneMixable" : "MemorialPhotoNoMatch");
        sortButton.Get<ToggleActiveObjects>()!.SetActiveState(settings.order);
        filteringButton.ShowCount(new[] { settings.filterPositions, settings.filterCharacterProfileIds }.Count(hidden => hidden.Count > 0));
    }

    public void RefreshOnStatusUpdated() => scrollListPool.Refresh(false);

    /// Scrolls to the top when there is no such photo.
    public void RefreshAndScrollToFirstSelection(ulong selectedId)
    {
        scrollListPool.Refresh(true);
        scrollListPool.BringIntoSight(Array.FindIndex(rows, row => row.Any(photo => photo?.id == selectedId)));
    }
}
