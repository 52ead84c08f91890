namespace Quorvin.Model.OrivelleStairs;

/// What reading a story stage has opened and earned.
public partial class StairStoryStage
{
    public List<NextStage>? nextStages = [];
    public List<Reward>? rewards = [];
}
