using System.Collections;

namespace Quorvin.Manager.Network;

/// Shows a picture from the web. Until it has come there is none, and also when it can't be had.
public sealed class WebPicture : Component
{
    string address = "";
    Sequence? loading;

    public void Show(string address)
    {
        if (this.address == address) return;
        this.address = address;
        loading?.Stop();
        Get<Image>()!.Picture = null;
        loading = Run(Load());
    }

    // Whoever is switched off on the way asks again.
    protected override void OnDisabled()
    {
        if (loading is { Done: false }) address = "";
    }

    IEnumerator Load()
    {
        using var request = new WebImageRequestWithCache(address, address);
        yield return request.SendContentRequest();
        if (request.GetContent() is { } picture) Get<Image>()!.Picture = picture;
    }
}
