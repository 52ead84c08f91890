namespace Quorvin.Network;

/// Starts a scarecrow match. The match engine reads <see cref="ApiTask.ResponseText"/>.
public class ScarecrowPlayballTask(uint scarecrowId, bool isRegulationValid, int teamGradeScore) : ApiTask(Post, $"/scarecrows/{scarecrowId}/matches/playball")
{
    protected override void PrepareRequest()
    {
        AddRequestBody("isRegulationValid", isRegulationValid);
        AddRequestBody("teamGradeScore", teamGradeScore);
    }
}
