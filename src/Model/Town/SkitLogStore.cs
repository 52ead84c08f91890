namespace Quorvin.Skit;

/// The small scenes that the player can read again while an errand lasts.
public static partial class SkitLogStore
{
    const string PrefsPrimaryKey = "SKIT_LOG";

    public static void Clear() => PrefUtil.DeleteKey(PrefsPrimaryKey);
}
