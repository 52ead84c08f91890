/*
 * Steps through the download lines with a position separate from AssetDownloadingVoice's.
 */
namespace Quorvin.PlayProfileVoice;

public static class MaintenanceVoice
{
    static readonly DownloadLines Lines = new();

    public static void Play(int profileId) => Lines.PlayNext(profileId);
    public static void Reset() => Lines.Reset();
}
