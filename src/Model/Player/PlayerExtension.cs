namespace Quorvin;

public static class PlayerExtension
{
    public interface IWithSchoolName
    {
        string SchoolName { get; }

        /// An index into the list of school types in the constants.
        int SchoolSuffix { get; }
    }

    public static string SchoolNameCompletion(this IWithSchoolName user) => SchoolNameWith(user.SchoolName, user.SchoolSuffix);

    /// The full name of a school. The type is added in the same script as the name; without a type, the name is returned unchanged.
    public static string SchoolNameWith(string name, int suffix)
    {
        var suffixes = name.Any(StringExtension.IsJapanese) ? SharedConstants.I.schoolSuffixes : SharedConstants.I.englishSchoolSuffixes;
        return name + suffixes.ElementAtOrDefault(suffix);
    }
}
