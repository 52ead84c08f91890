/*
 * Groups the starting state of a school, from its user and characters to its tactics and epithets.
 * Each field has an initial value, so parts never set are empty, not null.
 */
namespace Quorvin.LocalServer;

/// What a school has after the tutorial.
public sealed class NewPlayer
{
    public User user = new();
    public List<Character> characters = [];
    public Team order = new();
    public List<CharacterMaterial> materials = [];
    public List<Item> items = [];
    public List<PlayerCharacterProfile> characterProfiles = [];
    public Mypage mypage = new();
    public PolicyNote policyNote = new();
    public PlayerTutorialProgress tutorial = new();
    public int[] tactics = [];
    public int[] epithets = [];
}
