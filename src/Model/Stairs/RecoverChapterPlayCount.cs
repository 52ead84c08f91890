/*
 * Pairs a user with count limits; either of them can be null.
 */
namespace Quorvin.Model;

public class RecoverChapterPlayCount
{
    public User? user;
    public ChangeCountLimits? recoverCountLimits;
}
