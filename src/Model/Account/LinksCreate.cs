/*
 * Carries a single password, which stays null until it is assigned.
 */
namespace Quorvin.Model.Auth;

public class LinksCreate
{
    public string? password;
}
