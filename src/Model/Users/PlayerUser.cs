/*
 * Wraps the account that PlayerUserController reads from its loaded data.
 */
namespace Quorvin.Model;

public class PlayerUser
{
    public User? user;
}
