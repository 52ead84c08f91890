namespace Quorvin.Model.Master;

public class OrivelleStairsGameStageTeamGradeScoreRecommendation : MasterRecord
{
    public int gameStageId;
    public int teamGradeScoreId;
}

public class OrivelleStairsGameStageTeamGradeScoreRecommendationContainer : ArrayContainer<OrivelleStairsGameStageTeamGradeScoreRecommendation>;
