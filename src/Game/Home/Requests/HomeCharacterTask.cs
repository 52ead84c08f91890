/*
 * Sends the chosen id and then writes it into the held home data in place; without held data
 * nothing is changed here.
 */
namespace Quorvin.Network;

/// Chooses who greets the player at home.
public class HomeCharacterTask(ulong id) : ApiTask(Put, "/user/home_character")
{
    protected override void PrepareRequest() => AddRequestBody("playerHomeCharacterId", id);

    protected override bool Parse() => true;

    protected override void UpdateModel()
    {
        if (Player.Mypage.Data is not { mypage: { } mypage } held) return;
        mypage.playerHomeCharacterId = id;
        Player.Mypage.Set(held, forceNotify: true);
    }
}
