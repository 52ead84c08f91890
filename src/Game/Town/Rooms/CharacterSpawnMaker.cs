namespace Quorvin.WanderingSpace;

/// A position for a girl in a room. Its lower edge is on the floor.
public sealed class CharacterSpawnMaker : Component
{
    /// The id of a seat, which only girls with the same id use. 0 is for everybody.
    [Layout] public int PositionId { get; private set; }

    /// The range in which she can walk.
    [Layout] public float LeftLimit { get; private set; }
    [Layout] public float RightLimit { get; private set; }
    [Layout] public bool FacesLeft { get; private set; }

}
