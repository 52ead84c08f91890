namespace Quorvin.Model;

public partial class UserSuccessLog
{
    public int number;
    public int pointPower;
    public int pointTechnique;
    public int pointSpeed;
    public int bondsEvidencePower;
    public int bondsEvidenceTechnique;
    public int bondsEvidenceSpeed;
}
