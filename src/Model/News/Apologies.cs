/*
 * Wraps a list of apologies, which starts empty rather than null.
 */
namespace Quorvin.Model;

public class Apologies
{

    public List<Apology> apologies = [];
}
