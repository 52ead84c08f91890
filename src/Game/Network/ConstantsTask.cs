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

    // This version plays ahead of the others, with an account of its own.
    static void GoToPrerelease()
    {
        EnvironmentSetting.SetPreset(EnvironmentSetting.PresetType.PreRelease);
        AssetCacheUtil.CurrentAssetVersion = "";
        ApplicationBootProcess.InitDeviceInfo();
    }
}
