/*
 * Sends the chosen card and profile, writes both into the home data if it is held, and reports the
 * profile to the marketing service in either case.
 */
namespace Quorvin.Network;

/// Chooses the player's favourite.
/// <param name="playerTrustedCharacterId">Null when she is chosen as a person and not by a card.</param>
public class MypageUpdateTask(ulong? playerTrustedCharacterId, int playerTrustedCharacterProfileId) : ApiTask(Put, "/mypage")
{
    protected override void PrepareRequest() => AddRequestBody("mypage", new Dictionary<string, object?>
    {
        ["playerTrustedCharacterId"] = playerTrustedCharacterId,
        ["playerTrustedCharacterProfileId"] = playerTrustedCharacterProfileId,
    });

    protected override void UpdateModel()
    {
        // A missing card is held as 0: null with profile 12 becomes 0 and 12.
        if (Player.Mypage.Data is { mypage: { } mypage } held)
        {
            (mypage.playerTrustedCharacterId, mypage.playerTrustedCharacterProfileId) = (playerTrustedCharacterId ?? 0, playerTrustedCharacterProfileId);
            Player.Mypage.Set(held, forceNotify: true);
        }
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.MypageCharacter, playerTrustedCharacterProfileId);
    }
}
