namespace Quorvin.Model;

/// The match at the end of a section.
public partial class SuccessMatch
{
    public int sectionId;
    public int successMatchId;
    public string schoolName = "";
    public int schoolSuffix;
    public int characterId;
}
