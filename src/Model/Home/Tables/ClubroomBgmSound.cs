/*
 * Describes a piece of clubroom music and its delivery period, whose dates are stored as text and
 * parsed at each access.
 */
using System.Globalization;

namespace Quorvin.Model.Master;

[MasterTable("clubroom_bgm_sounds")]
public class ClubroomBgmSound : MasterRecord
{
    public int bgmId;
    public string title = "";
    public string description = "";
    public int priority;
    public string deliveryStartAt = "";
    public string deliveryEndAt = "";

    /// <summary>
    /// With an unreadable text, a comparison with the current time finds the start already reached,
    /// and likewise the end already passed.
    /// </summary>
    public DateTime DeliveryStartAt => Date(deliveryStartAt);
    public DateTime DeliveryEndAt => Date(deliveryEndAt);

    // An unreadable date counts as the distant past.
    static DateTime Date(string text) => DateTime.TryParse(text, CultureInfo.InvariantCulture, out var date) ? date : DateTime.MinValue;
}
