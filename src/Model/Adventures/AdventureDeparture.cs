namespace Quorvin.Model;

/// The start of a journey: first with slips to invite girls, then on the first map.
public sealed class AdventureDeparture
{
    public string state = "";
    public FirstScoutInfo[] firstScouts = [];
    public List<AdventureSquaresInfo> squares = [];
    public List<AdventureCharacterInfo> orderCharacters = [];
    public AdventureInfo? resource;
}
