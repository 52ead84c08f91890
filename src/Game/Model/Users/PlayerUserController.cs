/*
 * Counts the data as valid only once it contains a user.
 */
namespace Quorvin.Model;

public partial class PlayerUserController : PlayerModelController<PlayerUser>
{
    public override bool IsValid() => Data?.user != null;
}
