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

    /// A defeat ends the run.
    public bool ForceGameOver => Manager.Master.SuccessMatch.GetBySectionId(sectionId)?.forceGameorver ?? false;

    public string FullSchoolName => schoolName == PlayerSchoolNameKey ? Player.User.User?.FullSchoolName ?? ""
        : PlayerExtension.SchoolNameWith(schoolName, schoolSuffix);
}
