namespace Quorvin;

public static class PlayerExtension
{
    public interface IWithSchoolName
    {
        string SchoolName { get; }

        /// An index into the list of suffixes in the constants.
        int SchoolSuffix { get; }
    }

    /// The name as people say it. Without a suffix of that number it stays as it is.
    public static string SchoolNameCompletion(this IWithSchoolName user) =>
        user.SchoolName + SharedConstants.I.schoolSuffixes.ElementAtOrDefault(user.SchoolSuffix);
}
