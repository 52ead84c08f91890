/*
 * Lists the ids of the characters handed out in the tutorial.
 */
namespace Quorvin.Model.Constants;

public class Tutorial
{
    public List<int> distributionCharacterIds = [];
}
