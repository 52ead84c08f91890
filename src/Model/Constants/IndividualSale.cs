/*
 * Holds the display term and the interval of individual sales.
 */
namespace Quorvin.Model.Constants;

public class IndividualSale
{
    public int displayTerm;
    public int interval;
}
