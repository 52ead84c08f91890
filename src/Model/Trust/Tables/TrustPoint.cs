/*
 * Holds one entry of trust points with its title, image and profile.
 */
namespace Quorvin.Model.Master;

[MasterTable("trust_points")]
public class TrustPoint : MasterRecord
{
    public string title = "";
    public int characterProfileId;
    public int imageId;
    public int point;
}
