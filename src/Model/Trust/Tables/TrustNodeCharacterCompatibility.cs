namespace Quorvin.Model.Master;

[MasterTable("trust_node_character_compatibilities")]
public class TrustNodeCharacterCompatibility : MasterRecord
{
    public int characterProfileId;
    public int positionNumber;
    public int compatibility;
}
