namespace Quorvin.GUI;

/// Who could have a place of a line-up, beside whoever has it now.
public sealed class ReplaceTargetCharacter : TargetCharacterBase
{
    Character? beforeCharacter;
    uint currentRankingId;

    public Position.Index TargetPositionIndex { get; set; }

    /// Nobody has the place, so that everything about her is a gain.
    public bool IsNullMember { get; set; }

    public void Initialize(Character? character, uint rankingId)
    {
        (beforeCharacter, currentRankingId) = (character, rankingId);
        ShowPlace(null, Position.Index.None);
    }

    public void SetTarget(Character? character, int competitionId)
    {
        bool shown = character is { characterId: not 0 };
        ShowCharacter(shown ? character : null, currentRankingId, competitionId);
        ShowPlace(shown && TargetPositionIndex != Position.Index.Bench ? new(character!) : null, TargetPositionIndex);
        var before = IsNullMember || beforeCharacter == null ? null : StatusesOf(beforeCharacter, TargetPositionIndex);
        ShowFigures(shown ? character : null, TargetPositionIndex, !shown ? null : (i, value) => before == null ? 1 : value.CompareTo(before[i]));
    }
}
