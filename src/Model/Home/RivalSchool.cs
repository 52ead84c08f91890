namespace Quorvin.Model;

/// A school that waits for the player's.
public class RivalSchool
{
    public string school = "";
    public int schoolSuffix;
    public int captain; // her profile
    public Uniform? uniform;

    public string SchoolName => PlayerExtension.SchoolNameWith(school, schoolSuffix);
}
