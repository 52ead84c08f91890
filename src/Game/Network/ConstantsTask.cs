using Quorvin.Model.Constants;

namespace Quorvin.Network;

public class ConstantsTask() : ApiTask<Constants>(Get, "/constants")
{
    protected override bool RequireAuthDefault => false;

    protected override void UpdateModel()
    {
        if (Answer is not { } constants) return;
        SharedConstants.I = constants;
        if (GameDefine.IsPrerelease && EnvironmentSetting.Environment.preset != EnvironmentSetting.PresetType.PreRelease)
            GoToPrerelease();
    }

    // This version is newer than the public one, and uses another server with separate accounts.
    static void GoToPrerelease()
    {
        EnvironmentSetting.SetPreset(EnvironmentSetting.PresetType.PreRelease);
        AssetCacheUtil.CurrentAssetVersion = "";
        ApplicationBootProcess.InitDeviceInfo();
    }
}
