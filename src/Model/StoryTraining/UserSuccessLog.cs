/*
 * Keeps the points and bonds evidence of a saved run and hands out the same six numbers in two
 * shapes: a serializable score, and the ExchangeResource in which prices are expressed, too.
 */
using Quorvin.Success;

namespace Quorvin.Model;

/// The results of a saved run that can be repeated.
public partial class UserSuccessLog
{
    public int number;
    public int pointPower;
    public int pointTechnique;
    public int pointSpeed;
    public int bondsEvidencePower;
    public int bondsEvidenceTechnique;
    public int bondsEvidenceSpeed;

    public SerializableSuccessScore ToSuccessScore() => new()
    {
        scorePower = pointPower, scoreSpeed = pointSpeed, scoreTechnique = pointTechnique,
        bondsPower = bondsEvidencePower, bondsSpeed = bondsEvidenceSpeed, bondsTechnique = bondsEvidenceTechnique,
    };

    /// <summary>
    /// The arguments go by position, speed before technique, unlike the fields above;
    /// ToSuccessScore assigns by name and doesn't depend on the order.
    /// </summary>
    public ExchangeResource ToExchangeResource() =>
        new(new(pointPower, pointSpeed, pointTechnique), new(bondsEvidencePower, bondsEvidenceSpeed, bondsEvidenceTechnique));
}
