/*
 * Registers this device, then stores the identifier that the server returns and reports the
 * sign-up to the crash and marketing services. Without an answer nothing is stored or reported.
 */
using Quorvin.Model.Auth;

namespace Quorvin.Network;

/// Makes a new account for this device.
public class RegisterTask() : ApiTask<RegisterResponse>(Post, "/auth/registers")
{
    protected override bool RequireAuthDefault => false;

    protected override void PrepareRequest()
    {
        var device = DeviceInfo.Instance;
        AddRequestBody("unique_id", AuthUtil.RandomUDID());
        AddRequestBody("platform", device.Platform());
        AddRequestBody("device", device.Device());
        AddRequestBody("device_model", device.DeviceName());
        AddRequestBody("os_version", device.OSVersion());
        // A null TempOldUserId leaves the key out of the body altogether.
        if (AuthUtil.TempOldUserId is { } oldUser) AddRequestBody("old_user_id", oldUser);
    }

    /// <summary>
    /// For the control group, Random.Next(5) gives 0 to 4 and only 4 yields 1, hence one player in
    /// five.
    /// </summary>
    protected override void UpdateModel()
    {
        if (Answer is not { } account) return;
        AuthUtil.SetIdentifier(account.identifier);
        CrashService.LogEvent("sign_up");
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.RegistrationDate, TimeManager.Now);
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.Platform, DeviceInfo.Instance.Platform());
        // A fifth of the players sees none of the campaigns.
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.ControllGroup, World.Current.Random.Next(5) == 4 ? 1 : 0);
    }
}
