/*
 * Pairs a first and a highest value for each fielding status; Character points here by
 * fielderStatusId, not the reverse.
 */
namespace Quorvin.Model.Master;

public class CharacterFielderStatus : MasterRecord
{
    public int meetInit;
    public int meetMax;
    public int powerInit;
    public int powerMax;
    public int agilityInit;
    public int agilityMax;
    public int defenceInit;
    public int defenceMax;
}

public class CharacterFielderStatusContainer : ArrayContainer<CharacterFielderStatus>;
