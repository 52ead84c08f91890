/*
 * Holds skill offers, which expire once the client's clock passes expireAt.
 */
namespace Quorvin.Model;

public class CharacterSkillAcquisitionList
{
    public List<CharacterSkillAcquisition> skillExchanges = [];
    public long expireAt; // Unix seconds

    public bool IsExpired => expireAt < TimeManager.ClientTimeStamp;
}
