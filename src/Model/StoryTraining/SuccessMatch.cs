namespace Quorvin.Model;

/// The match at the end of a section.
public partial class SuccessMatch : PlayerExtension.IWithSchoolName
{
    public int sectionId;
    public int successMatchId;
    public string schoolName = "";
    public int schoolSuffix;
    public int characterId;

    string PlayerExtension.IWithSchoolName.SchoolName => schoolName;
    int PlayerExtension.IWithSchoolName.SchoolSuffix => schoolSuffix;
}
