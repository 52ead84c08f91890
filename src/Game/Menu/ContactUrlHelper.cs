/*
 * Builds the support page's address from the user id and the device details, and opens it at once
 * or after the confirmation step.
 */
using System.Globalization;
using Quorvin.GUI.ExternalLink;

namespace Quorvin.Scene;

/// Creates the address of the support page, with the data that support needs.
public static class ContactUrlHelper
{
    /// <summary>
    /// Passes no callback, so a caller that must know when the page closes has to use
    /// OpenContactUrl.
    /// </summary>
    public static void OpenContactUrlWithConfirmation() => ExternalLink.OpenURLConfirmation(yes => { if (yes) OpenContactUrl(); });

    public static void OpenContactUrl(Action? closed = null) => ExternalLink.OpenURL(GetContactUrl(GetUserId()), closed);

    public static string GetContactUrl(ulong userId)
    {
        var device = DeviceInfo.Instance;
        return GameDefine.GetContactUrl(device.Platform(), userId, device.DeviceName(), device.OSVersion(), device.AppVersionCode());
    }

    /// 0 without an account.
    public static ulong GetUserId() =>
        Player.User.Data?.user?.id ?? (ulong.TryParse(AuthUtil.GetUserId(), CultureInfo.InvariantCulture, out ulong id) ? id : 0);
}
