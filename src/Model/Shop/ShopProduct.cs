namespace Quorvin.Model;

/// A product that is on offer now.
public class ShopProduct
{
    public int productId;
    public int categoryId;
    public int endAt; // Unix seconds
}
