using Quorvin.Storage;

namespace Quorvin.GUI.ExternalLink.WithQuery.Target;

/// The website of a campaign. It identifies the player by a token instead of her id.
public sealed class Vessik : TargetInterface
{
    public sealed class ApiResponseModel
    {
        public int vessikCampaignId;
    }

    // Empty while there is no campaign. An empty string would match every address.
    static string SiteUrl => SharedConstants.I.vessik.siteUrl;

    public bool Contain(string text) => SiteUrl != "" && text.Contains(SiteUrl, StringComparison.Ordinal);
    public bool Match(string url) => SiteUrl != "" && url == SiteUrl;

    public void Open(string url)
    {
        var token = new VessikTokenTask();
        NetworkManager.I.Connect(new(token) { OnSuccess = () => Open(url, token.Answer?.vessikCampaignId ?? 0) });
    }

    static void Open(string url, int vessikCampaignId) => ExternalLink.OpenURL($"{url}?associate_token={Token(vessikCampaignId)}");

    public static string Token(int vessikCampaignId) => Sha256.GetHash($"{BuildSettings.Get("CampaignSalt")}{vessikCampaignId}{AuthUtil.GetUserId()}");
}
