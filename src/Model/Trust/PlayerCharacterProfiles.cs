namespace Quorvin.Model;

public class PlayerCharacterProfiles
{
    public List<PlayerCharacterProfile>? characterProfiles;
}
