namespace Quorvin.Model.Master;

public class TrustNodeCharacterCompatibility : MasterRecord
{
    public int characterProfileId;
    public int positionNumber;
    public int compatibility;
}

public class TrustNodeCharacterCompatibilityContainer : ArrayContainer<TrustNodeCharacterCompatibility>;
