namespace Quorvin.Model;

/// A product that is currently available.
public class ShopProduct
{
    public int productId;
    public int categoryId;
    public int endAt; // Unix seconds
}
