using Quorvin.Model.Constants;

namespace Quorvin.Manager;

public static class SharedConstants
{
    /// What the server last sent; before that a record of zeros.
    public static Constants I { get; set; } = new();
}
