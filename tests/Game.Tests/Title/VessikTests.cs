/*
 * Checks which texts count as links to the campaign site: it may stand anywhere in a text to be
 * contained, but only the exact address is matched and opened.
 */
using Quorvin.GUI.ExternalLink.WithQuery;
using Quorvin.GUI.ExternalLink.WithQuery.Target;

namespace Quorvin.Title;

public sealed class VessikTests : IDisposable
{
    const string Site = "https://campaign.example/";

    readonly TestHost host = new();
    /// <summary>
    /// The constants are shared by all tests, so the address is kept here and put back by Dispose.
    /// </summary>
    readonly string before = SharedConstants.I.vessik.siteUrl;

    public void Dispose() => SharedConstants.I.vessik.siteUrl = before;

    /// Without a campaign the address is empty, and no text contains it.
    [Theory]
    [InlineData(Site, "see https://campaign.example/ today", true, false)]
    [InlineData(Site, Site, true, true)]
    [InlineData(Site, Site + "?a=1", true, false)]
    [InlineData("", "see https://campaign.example/ today", false, false)]
    [InlineData("", "", false, false)]
    public void Only_the_site_itself_hears_who_comes(string site, string text, bool contained, bool matched)
    {
        SharedConstants.I.vessik.siteUrl = site;
        Assert.Equal((contained, matched), (ExternalLinkWithQuery.Contain(text), ExternalLinkWithQuery.OpenWhenMatched(text)));
        // The token has 64 lower-case hex digits in each case, even without a site.
        Assert.Matches("^[0-9a-f]{64}$", Vessik.Token(7));
    }
}
