using System.Collections;

namespace Quorvin.Manager.Network;

/// Shows a picture from the web. Until it has come there is none, and also when it can't be had.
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

    // It may have been switched off on the way, or told what to show before it was switched on.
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
