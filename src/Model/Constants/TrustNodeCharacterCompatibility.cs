namespace Quorvin.Model.Constants;

/// How much of a supporter's strength counts, by how well the girls get on.
public class TrustNodeCharacterCompatibility
{
    public float tier1;
    public float tier2;
    public float tier3;

    public float Convert(int compatibility) => compatibility switch { 1 => tier1, 2 => tier2, 3 => tier3, _ => 0 };
}
