/*
 * Carries the rankings of a scarecrow event; the list starts empty, not null.
 */
namespace Quorvin.Model;

public class ScarecrowResult
{
    public List<ScarecrowRanking> rankings = [];
}
