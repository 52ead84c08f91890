/*
 * Carries the server's answer to the end of a run.
 */
namespace Quorvin.Network;

public class StoryFinishResponse
{
    /// <summary>
    /// Null if the answer has no such part, as is convertedRewardDetails, so check both before
    /// reading.
    /// </summary>
    public SuccessPoints? successPoints;
    public int successPointGrade;
    public int convertedRewardQuantity; // club budget for the points that were left
    public SuccessPoints? convertedRewardDetails;

    public class SuccessPoints
    {
        public int pointPower;
        public int pointSpeed;
        public int pointTechnique;
        public int bondsEvidencePower;
        public int bondsEvidenceSpeed;
        public int bondsEvidenceTechnique;
    }
}
