/*
 * Describes this device for the requests that take an account over; they call This while preparing
 * the body, and each call builds a new object from DeviceInfo and AuthUtil.
 */
namespace Quorvin.Model.Auth;

/// The device that takes an account over.
public class Device
{
    public string unique_id = "";
    public string platform = "";
    public string device = "";
    public string device_model = "";
    public string os_version = "";

    public static Device This()
    {
        var info = DeviceInfo.Instance;
        return new() { unique_id = AuthUtil.RandomUDID(), platform = info.Platform(), device = info.Device(), device_model = info.DeviceName(), os_version = info.OSVersion() };
    }
}
