/*
 * Carries the outcome of a settled run as plain fields, with points and bonds split into three
 * kinds each. SuccessPoints.Of flattens an ExchangeResource into this form, and a skipped run adds
 * a number of returned tickets.
 */
using Quorvin.Success;

namespace Quorvin.Model;

/// The result of settling a training run.
public class StoryFinishResponse
{
    public SuccessPoints? successPoints;
    public int successPointGrade;
    public int convertedRewardQuantity; // for the remaining points
    public SuccessPoints? convertedRewardDetails;

    public class SuccessPoints
    {
        public int pointPower;
        public int pointSpeed;
        public int pointTechnique;
        public int bondsEvidencePower;
        public int bondsEvidenceSpeed;
        public int bondsEvidenceTechnique;

        /// <summary>
        /// The values are matched by name, since all six are plain integers and a swapped pair
        /// would still compile.
        /// </summary>
        public static SuccessPoints Of(ExchangeResource resource)
        {
            var (points, evidence) = resource;
            return new()
            {
                pointPower = points.Power, pointSpeed = points.Speed, pointTechnique = points.Technique,
                bondsEvidencePower = evidence.Power, bondsEvidenceSpeed = evidence.Speed, bondsEvidenceTechnique = evidence.Technique,
            };
        }
    }
}

public sealed class StorySkipResponse : StoryFinishResponse
{
    public int ticketReturnedNum;
}
