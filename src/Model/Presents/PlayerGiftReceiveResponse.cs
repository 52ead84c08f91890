/*
 * Carries presents as GiftResponse entries in a list that starts empty rather than null.
 */
namespace Quorvin.Model;

public class PlayerGiftReceiveResponse
{
    public List<GiftResponse> gifts = [];
}
