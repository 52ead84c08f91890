/*
 * Pairs a user with a card; either can be null.
 */
namespace Quorvin.Model;

public class CharacterSkillAcquisitionResult
{
    public User? user;
    public Character? character;
}
