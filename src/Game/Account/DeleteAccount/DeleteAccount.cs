using System.Collections;

namespace Quorvin;

public static class DeleteAccount
{
    /// Resets this installation to the state of a new one.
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
