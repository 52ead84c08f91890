using System.Collections;

namespace Quorvin.Manager.Network;

/// Shows a picture from the web. It stays empty until the picture has loaded, and if it can't be loaded.
public sealed class WebPicture : Component
{
    string address = "";
    bool arrived;
    Sequence? loading;

    public void Show(string address)
    {
        if (this.address == address) return;
        (this.address, arrived) = (address, false);
        Get<Image>()!.Picture = null;
        Ask();
    }

    // The component may have been disabled during the download, or given its picture before it was enabled.
    protected override void OnEnabled()
    {
        if (address != "" && !arrived && loading is not { Done: false }) Ask();
    }

    void Ask()
    {
        loading?.Stop();
        loading = Run(Load());
    }

    IEnumerator Load()
    {
        using var request = new WebImageRequestWithCache(address, address);
        yield return request.SendContentRequest();
        if (request.GetContent() is not { } picture) yield break;
        Get<Image>()!.Picture = picture;
        arrived = true;
    }
}
