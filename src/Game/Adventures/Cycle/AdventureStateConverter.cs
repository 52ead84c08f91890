namespace Quorvin.Adventure;

public static class AdventureStateConverter
{
    public static AdventureState Convert(string state) => state switch
    {
        "support_item" => AdventureState.SetUp,
        "first_scout" => AdventureState.FirstScout,
        "playing" => AdventureState.InPlay,
        _ => throw new ArgumentOutOfRangeException(nameof(state), state, null),
    };
}
