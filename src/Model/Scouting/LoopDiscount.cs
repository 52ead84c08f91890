namespace Quorvin.Model;

/// A free draw after a number of paid ones.
public class LoopDiscount
{
    public int restDrawCount;
    public int discountAmount;
}
