/*
 * Describes one regulation as a type name with its integer parameters.
 */
namespace Quorvin.Model.Constants;

public class ScarecrowRegulation
{
    public string type = "";
    public int[] parameters = [];
}
