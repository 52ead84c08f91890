/*
 * Wraps a grade as an immutable number from 0 to 7 that can be compared, raised and stored as
 * JSON. The constructor limits its input through IntToRank, so neither a sum nor a number from
 * JSON can leave that range. The nested converter AsNumber reads and writes the bare number.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// The grade of a hidden ability, from G to S.
[JsonConverter(typeof(AsNumber))]
public readonly struct PotentialRank(int value) : IEquatable<PotentialRank>
{
    public static readonly PotentialRank G = new(0);
    public static readonly PotentialRank F = new(1);
    public static readonly PotentialRank E = new(2);
    public static readonly PotentialRank D = new(3);
    public static readonly PotentialRank C = new(4);
    public static readonly PotentialRank B = new(5);
    public static readonly PotentialRank A = new(6);
    public static readonly PotentialRank S = new(7);

    /// <summary>
    /// The default value of the struct skips the constructor and has 0 here, which is G and so
    /// still a valid grade.
    /// </summary>
    readonly RankEnum rank = IntToRank(value);

    public int Value => (int)rank;

    public bool IsMax() => rank == RankEnum.S;

    /// <summary>
    /// Limits instead of failing: 9 becomes 7, S, and -3 becomes 0, G.
    /// </summary>
    public static RankEnum IntToRank(int value) => (RankEnum)Math.Clamp(value, 0, (int)RankEnum.S);

    /// <summary>
    /// Stops at the ends: A + 3 is 9 and becomes S, and S + 1 stays S.
    /// </summary>
    public static PotentialRank operator +(PotentialRank rank, int steps) => new(rank.Value + steps);

    public static bool operator ==(PotentialRank a, PotentialRank b) => a.rank == b.rank;
    public static bool operator !=(PotentialRank a, PotentialRank b) => a.rank != b.rank;
    public static bool operator <(PotentialRank a, PotentialRank b) => a.rank < b.rank;
    public static bool operator >(PotentialRank a, PotentialRank b) => a.rank > b.rank;

    public bool Equals(PotentialRank other) => this == other;
    public override bool Equals(object? other) => other is PotentialRank rank && this == rank;
    /// <summary>
    /// Equal grades have equal numbers, so the hash agrees with ==.
    /// </summary>
    public override int GetHashCode() => Value;
    public override string ToString() => rank.ToString();

    sealed class AsNumber : JsonConverter<PotentialRank>
    {
        public override bool HandleNull => true;

        /// <summary>
        /// Reads the number with the caller's options, so their settings for numbers apply here
        /// too.
        /// </summary>
        public override PotentialRank Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            new(JsonSerializer.Deserialize<int>(ref reader, options));

        public override void Write(Utf8JsonWriter writer, PotentialRank value, JsonSerializerOptions options) => writer.WriteNumberValue(value.Value);
    }
}
