/*
 * Copies the rewards of claimed missions into the player's data: gifts first, then the user,
 * characters, materials and items, and last the missions themselves.
 */
namespace Quorvin.Model;

/// The rewards of a mission.
public class MissionRewardResponse
{
    public User? user;
    public List<Character> characters = [];
    public List<CharacterMaterial> materials = [];
    public List<Item> items = [];
    public List<GiftResponse> receivedGifts = [];
    public List<Mission> missions = [];

    public void Receive()
    {
        receivedGifts.ForEach(PlayerGiftReceiveNotifyResponse.ReceiveHandledGift);
        // Without a user in the answer, the held one stays.
        if (user != null) Player.User.Set(new() { user = user });
        PlayerGiftReceiveNotifyResponse.ReceiveCharacters(characters);
        PlayerGiftReceiveNotifyResponse.ReceiveMaterials(materials);
        PlayerGiftReceiveNotifyResponse.ReceiveItems(items);
        // Player.Mission skips a mission that isn't in a held sheet.
        missions.ForEach(Player.Mission.ReceiveMissionReward);
    }
}
