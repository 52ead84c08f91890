/*
 * Groups the rewards of one day, as NormalLoginBonus uses it for today and tomorrow.
 */
namespace Quorvin.Model;

public class LoginBonusContents
{
    public List<LoginBonusContent> contents = [];
}
