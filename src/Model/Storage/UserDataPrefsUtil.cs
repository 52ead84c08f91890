namespace Quorvin;

/// Marks that this installation keeps about its player.
public static class UserDataPrefsUtil
{
    const string CaptainKey = "HasCaptainChanged", ReviewKey = "ApplicationMinorVersionForReview";

    public static bool HasCaptainChanged() => PrefUtil.HasKey(CaptainKey);
    public static void SetCaptainChanged() => PrefUtil.SetInt(CaptainKey, 1);

    public static bool HaveReviewedVersionKey => PrefUtil.HasKey(ReviewKey);
    public static void SetReviewedVersion() => PrefUtil.SetString(ReviewKey, GameDefine.ApplicationVersion);

    /// Players are asked for a review once in every minor version.
    public static bool CanReview() =>
        !Version.TryParse(PrefUtil.GetString(ReviewKey), out var reviewed)
            || reviewed.Major != GameDefine.MajorVersion || reviewed.Minor != GameDefine.MinorVersion;
}
