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
    public int[] mates = []; // of the captain, by their profiles

    /// Among themselves they are red and white.
    public (string Own, string Rival) TeamNames => schoolName == PlayerSchoolNameKey
        ? (Localize.I.Get("TeamContestWhiteSide"), Localize.I.Get("TeamContestRedSide"))
        : (Player.User.User?.FullSchoolName ?? "", PlayerExtension.SchoolNameWith(schoolName, schoolSuffix));
}
