using System.Collections;

namespace Quorvin;

public static class DeleteAccount
{
    /// Leaves this installation as if it were new.
    public static IEnumerator Process()
    {
        yield return ClearAssetCache.Process();
        PrefUtil.DeleteAll();
        PrefUtil.Save();
        Player.Clear();
        DeviceInfo.Instance.DeleteIdentifier();
        new CloudSaveManager().Forget();
    }
}
