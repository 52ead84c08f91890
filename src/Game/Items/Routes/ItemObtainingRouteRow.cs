using Quorvin.Scene.Stair;

namespace Quorvin.Dialog;

/// A place where the player can get an item.
public sealed class ItemObtainingRouteRow : Component
{
    public sealed record Content
    {
        public required Picture? Picture { get; init; }
        public required string Title { get; init; }
        public string Caption { get; init; } = "";

        /// In Unix seconds; 0 when it has no end.
        public long EndAt { get; init; }

        /// Why the place is listed but still locked.
        public string Closed { get; init; } = "";
        public bool Locked => Closed != "";
        public required Action Go { get; init; }
    }

    Action? go;

    [Layout] readonly Image picture = null!;
    [Layout] readonly Text title = null!, caption = null!;
    [Layout] readonly SceneObject @lock = null!;
    [Layout] readonly RemainingTimeComponent remainingTime = null!;

    protected override void OnCreated() => Get<Button>().OnOneClick(() => go?.Invoke());

    public void Set(Content route)
    {
        go = route.Go;
        picture.Picture = route.Picture;
        title.Value = route.Title;
        caption.Value = $"{route.Caption}  {route.Closed}".Trim();
        caption.Object.Active = caption.Value != "";
        @lock.Active = route.Locked;
        remainingTime.ShowUntil(route.EndAt);
        Get<Button>()!.Interactable = !route.Locked;
    }
}
