namespace Quorvin.Model;

public class HomeCharacter
{
    public ulong playerHomeCharacterId; // 0: the home character stays
}
