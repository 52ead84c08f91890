/*
 * Turns the state text of AdventureDetail into the enum; an unknown text throws when
 * AdventureManager.CurrentState is read.
 */
namespace Quorvin.Adventure;

public static class AdventureStateConverter
{
    public static AdventureState Convert(string state) => state switch
    {
        AdventureDetail.SetUp => AdventureState.SetUp,
        AdventureDetail.FirstScout => AdventureState.FirstScout,
        AdventureDetail.InPlay => AdventureState.InPlay,
        _ => throw new ArgumentOutOfRangeException(nameof(state), state, null),
    };
}
