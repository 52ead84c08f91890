namespace Quorvin.Model;

/// An opposing school.
public class RivalSchool
{
    public string school = "";
    public int schoolSuffix;
    public int captain; // her profile id
    public Uniform? uniform;

    public string SchoolName => PlayerExtension.SchoolNameWith(school, schoolSuffix);
}
