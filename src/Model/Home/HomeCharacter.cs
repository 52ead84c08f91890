namespace Quorvin.Model;

public class HomeCharacter
{
    public ulong playerHomeCharacterId; // 0 keeps the current one
}
