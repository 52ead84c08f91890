namespace Quorvin;

public static class CrashServiceStatus
{
    static volatile bool initialized;

    /// The crash and analytics service is ready. Until then nothing is sent to it. Can be set on a worker thread.
    public static bool Initialized
    {
        get => initialized;
        set => initialized = value;
    }
}
