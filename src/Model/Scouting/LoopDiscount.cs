namespace Quorvin.Model;

/// A free draw after so many paid ones.
public class LoopDiscount
{
    public int restDrawCount;
    public int discountAmount;
}
