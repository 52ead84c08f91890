/*
 * Holds the player's policy note, null until one is set.
 */
namespace Quorvin.Model;

public class PlayerPolicyNote
{
    public PolicyNote? policyNote;
}
