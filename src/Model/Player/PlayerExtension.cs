namespace Quorvin;

public static class PlayerExtension
{
    public interface IWithSchoolName
    {
        string SchoolName { get; }

        /// An index into the list of suffixes in the constants.
        int SchoolSuffix { get; }
    }

    public static string SchoolNameCompletion(this IWithSchoolName user) => SchoolNameWith(user.SchoolName, user.SchoolSuffix);

    /// The name as people say it, in the script in which it was given. Without a suffix of that number it stays as it is.
    public static string SchoolNameWith(string name, int suffix)
    {
        var suffixes = name.Any(StringExtension.IsJapanese) ? SharedConstants.I.schoolSuffixes : SharedConstants.I.englishSchoolSuffixes;
        return name + suffixes.ElementAtOrDefault(suffix);
    }
}
