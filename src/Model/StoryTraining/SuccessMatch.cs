namespace Quorvin.Model;

/// The match at the end of a section.
public partial class SuccessMatch
{
    public const string PlayerSchoolNameKey = "PlayerSchool"; // the club plays against itself

    public int sectionId;
    public int successMatchId;
    public string schoolName = "";
    public int schoolSuffix;
    public int characterId;
    public Uniform? uniform;
    public int[] mates = []; // the profile ids of the captain's teammates

    /// When the club plays against itself, the sides are red and white.
    public (string Own, string Rival) TeamNames => schoolName == PlayerSchoolNameKey
        ? (Localize.I.Get("TeamContestWhiteSide"), Localize.I.Get("TeamContestRedSide"))
        : (Player.User.User?.FullSchoolName ?? "", PlayerExtension.SchoolNameWith(schoolName, schoolSuffix));
}
