/*
 * Resolves the three values of a square content to policies and tests girls against them.
 */
namespace Quorvin.Model;

/// A scouting slip: girls who meet all its conditions can be invited.
public sealed class AdventureScoutPolicyContent
{
    public readonly int contentId;
    public readonly List<Master.AdventureScoutPolicy> scoutPolicies = [];

    public AdventureScoutPolicyContent(Master.AdventureSquareContent? content)
    {
        if (content == null) return;
        contentId = content.id;
        // Values without a policy row are dropped, so a slip may have fewer than three conditions.
        scoutPolicies = [.. new[] { content.value1, content.value2, content.value3 }.Select(Manager.Master.AdventureScoutPolicy.Get)
            .OfType<Master.AdventureScoutPolicy>()];
    }

    /// <summary>
    /// A slip without conditions fits everyone.
    /// </summary>
    public bool Fits(Character girl) => scoutPolicies.TrueForAll(policy => policy.Fits(girl));
}
