using System.Collections;

namespace Quorvin.QKL;

/// Shows a longer text from the web server.
public class StaticPageView : QKLBase
{
    public const string PrivacyPolicyFile = "privacy_policy.txt", LicenseFile = "license.txt";

    const int Found = 200;

    /// <param name="fill">Changes the text before it is shown.</param>
    public IEnumerator Load(string filename, Func<string, string>? fill = null, Action? failed = null)
    {
        Destroy();
        var place = parent.AddChild(filename);      // removed if another page is opened in the meantime
        var request = new WebRequestHelper.Data { Url = $"{GameDefine.StaticHTMLServerUrl}/{filename}", Method = "GET" };
        yield return WebRequestHelper.SendRequest(request);
        if (!place.Alive()) yield break;
        place.DestroyNow();
        if (request.Response is { Code: Found } response) InitContent((fill == null ? response.Text : fill(response.Text)).TrimEnd('\n'), true);
        else
        {
            Log.Error($"The page {filename} didn't come: {request.Response?.Code}");
            failed?.Invoke();
        }
    }
}
