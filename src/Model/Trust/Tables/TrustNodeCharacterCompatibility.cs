/*
 * Rates how well a supporter suits a girl and how much of her strength counts. The row is found by
 * the girl's profile and the supporter's primary position, and its tier becomes a factor for the
 * strength. TrustNode and SupporterPool use the resulting value to check what a place requires.
 */
using Quorvin.Scene.Order;

namespace Quorvin.Model.Master;

[MasterTable("trust_node_character_compatibilities")]
public class TrustNodeCharacterCompatibility : MasterRecord
{
    public int characterProfileId;
    public int positionNumber;
    public int compatibility;
}

public class MasterTrustNodeCharacterCompatibilityController : Table<TrustNodeCharacterCompatibility>
{
    RowIndex<(int, int), TrustNodeCharacterCompatibility> Positions => field ??= new(this, row => (row.characterProfileId, row.positionNumber));

    public TrustNodeCharacterCompatibility? Find(int profileId, int positionNumber) => Positions.First((profileId, positionNumber));

    /// How well a supporter gets along with a girl, and the part of her strength that counts. Even the girl's own cards need a row for their position.
    public (int Tier, int Value) Get(int baseProfileId, ICharacter? targetCharacter) =>
        targetCharacter == null ? (0, 0) : Get(baseProfileId, targetCharacter, new SceneEvaluationRankCalculator(targetCharacter).EvaluationScore);

    /// <summary>
    /// SupporterPool calls this directly with a strength that it keeps for each card, to avoid
    /// calculating it for every place.
    /// </summary>
    public (int Tier, int Value) Get(int baseProfileId, ICharacter targetCharacter, int strength)
    {
        if (targetCharacter.CharacterMaster is not { } target) return (0, 0);
        if (Find(baseProfileId, target.thumbnailPrimaryPosition) is not { } row)
        {
            Log.ErrorOnce("No table knows how these two get on");
            return (0, 0);
        }
        var rules = SharedConstants.I.trustNode;
        // The girl's own cards get the highest tier, whatever the row says.
        int tier = target.characterProfileId == baseProfileId ? rules.compatibilityMaxTier : row.compatibility;
        // Rounded up: with a factor of 0.5, a strength of 101 counts as 51.
        return (tier, (int)MathF.Ceiling(rules.characterCompatibility.Convert(tier) * strength));
    }
}
