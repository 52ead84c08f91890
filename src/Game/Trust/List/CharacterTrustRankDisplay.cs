namespace Quorvin.Scene;

/// A rank of trust, wherever a layout wants it.
public sealed class CharacterTrustRankDisplay : Component
{
    [Layout] readonly Text? rankText;

    public void SetRankText(int rank) => rankText?.Value = $"{rank}";
}
