using Quorvin.Model.AssortmentOrderGacha;

namespace Quorvin.Network;

/// What all sister schools have wished for.
public class SisterSchoolOrderTask() : ApiTask<AssortmentSisterSchoolOrder>(Get, "/assortment_orders/friendship_order")
{
    public AssortmentSisterSchoolOrder? Result => Answer;
    public bool SisterSchoolExist => Result is { Count: > 0 };
}
