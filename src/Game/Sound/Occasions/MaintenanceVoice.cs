namespace Quorvin.PlayProfileVoice;

public static class MaintenanceVoice
{
    static readonly DownloadLines lines = new();

    public static void Play(int profileId) => lines.PlayNext(profileId);
    public static void Reset() => lines.Reset();
}
