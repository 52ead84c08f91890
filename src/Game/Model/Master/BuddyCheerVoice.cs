/*
 * Names the call and response voices for a pair of character profiles, with atBat telling two sets
 * of lines apart.
 */
namespace Quorvin.Model.Master;

public class BuddyCheerVoice : MasterRecord
{
    public int primaryProfileId;
    public int secondaryProfileId;
    public bool atBat;
    public string primaryCallVoiceId = "";
    public string primaryResponseVoiceId = "";
    public string secondaryCallVoiceId = "";
    public string secondaryResponseVoiceId = "";
}

public class BuddyCheerVoiceContainer : ArrayContainer<BuddyCheerVoice>;
