namespace Quorvin.GUI;

/// The player's rank, as it is just now.
public sealed class YouthRank : Component
{
    [Layout] readonly Text value = null!;

    protected override void OnCreated() => Watch(() => Player.User.User?.youthRank, rank =>
    {
        if (rank != null) value.Value = $"{rank}";
    });
}
