namespace Quorvin.WanderingSpace;

/// Somewhere in a room where a girl can be. Its lower edge is the floor.
public sealed class CharacterSpawnMaker : Component
{
    /// Seats have one: only those who name it come here. 0 is for anybody.
    [Layout] public int PositionId { get; private set; }

    /// How far she walks.
    [Layout] public float LeftLimit { get; private set; }
    [Layout] public float RightLimit { get; private set; }
    [Layout] public bool FacesLeft { get; private set; }

}
