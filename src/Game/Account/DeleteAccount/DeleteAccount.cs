using System.Collections;

namespace Quorvin;

public static class DeleteAccount
{
    /// Leaves this installation as if it were new.
    public static IEnumerator Process()
    {
        yield return ClearAssetCache.Process();
        Match.Context.ForgetRecords();
        PrefUtil.DeleteAll();
        PrefUtil.Save();
        SettingManager.Apply();
        Player.Clear();
        DeviceInfo.Instance.DeleteIdentifier();
        new CloudSaveManager().Forget();
    }
}
