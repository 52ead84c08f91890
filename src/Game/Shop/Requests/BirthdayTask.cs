/*
 * Posts the given birthday to the shop, with no typed answer to store.
 */
namespace Quorvin.Network;

/// <param name="birthday">Unix seconds.</param>
public class BirthdayTask(long birthday) : ApiTask(Post, "/shop/birthday")
{
    protected override void PrepareRequest() => AddRequestBody("birthday", birthday);
}
