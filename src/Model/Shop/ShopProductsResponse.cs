namespace Quorvin.Model;

/// The player's items after a purchase.
public class ShopProductsResponse
{
    public User? user;
    public List<Character> characters = [];
    public List<CharacterMaterial> materials = [];
    public List<Item> items = [];
    public List<MemorialPhoto> memorialPhotos = [];
}
