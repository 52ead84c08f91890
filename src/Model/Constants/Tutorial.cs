namespace Quorvin.Model.Constants;

public class Tutorial
{
    public List<int> distributionCharacterIds = [];
    public bool fullRoad; // with the matches and everything between them
}
