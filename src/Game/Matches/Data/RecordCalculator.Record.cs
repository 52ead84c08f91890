namespace Quorvin.Match.Data;

public sealed partial class RecordCalculator
{
    /// The results of a player in one match or in several. The names of the counters are stored.
    public sealed class Record
    {
        const int LongInnings = 5, InningsForHit = 2, HitsForRun = 2;

        public int PlateAppearances;
        public int TotalBases;
        public int Hits;
        public int HomeRun;
        public int Rbi;
        public int WalkedIn;        // runs among them that were walked in
        public int StruckOut;
        public int FourBall;
        public int BaseSteal;
        public int CaughtStealing;
        public int DoublePlay;
        public int SacrificeBunt;
        public int SacrificeFly;
        public List<int> InningsPitched = []; // the numbers of the innings
        public List<int> GetOutInInnings = [.. new int[MatchCommon.InningMax]];
        public int TotalBattersFaced;
        public int HitsAllowed;
        public int HomeRunsAllowed;
        public int Strikeouts;
        public int BasesOnBalls;
        public int IntentionalWalks;
        public int RunsAllowed;
        public int EarnedRun;
        public TeamCharacter? TeamCharacter;

        public int Outs => GetOutInInnings.Sum();

        public int Bats => PlateAppearances - FourBall - SacrificeFly - SacrificeBunt;
        public double BattingAverage => Share(Hits, Bats);
        public double SluggingPercentage => Share(TotalBases, Bats);
        public double BasePercentage => Share(Hits + FourBall, PlateAppearances);
        public double Ops => SluggingPercentage + BasePercentage;
        public int FullPitchedInningCount => Outs / 3;
        public string InningsInWords => InningsOf(Outs);
        public static string InningsOf(int outs) =>
            Localize.I.Format(outs % 3 == 0 ? "MatchResultInningsWhole" : "MatchResultInningsThirds", outs / 3, outs % 3);

        public string InningsOnMound => Outs % 3 == 0 ? $"{FullPitchedInningCount}" : $"{FullPitchedInningCount} {Outs % 3}/3";

        public bool IsLongOnMound => FullPitchedInningCount >= LongInnings;

        /// She allowed few hits and hardly any runs.
        public bool RulesFromMound => IsLongOnMound && (HitsAllowed + RunsAllowed * HitsForRun) * InningsForHit <= FullPitchedInningCount;

        /// Her pitching, measured in bases like a batter's results. Only counts for pitchers who stay long.
        public double WorthOnMound => IsLongOnMound ? Math.Max(0, FullPitchedInningCount - 2 * RunsAllowed - 0.3 * HitsAllowed) : 0;

        /// Her pitching was better than her batting.
        public bool ShinesOnMound => RulesFromMound || Outs > 0 && (Rbi == 0 || WorthOnMound >= TotalBases + 2 * Rbi);

        /// The statistic "runs created".
        public double RC
        {
            get
            {
                double onBase = Hits + FourBall - CaughtStealing - DoublePlay;
                double advance = TotalBases + 0.26 * FourBall + 0.53 * SacrificeFly + 0.64 * BaseSteal - 0.03 * StruckOut;
                double chances = PlateAppearances - SacrificeBunt;
                return chances == 0 ? 0 : (onBase + 2.4 * chances) * (advance + 3 * chances) / (9 * chances) - 0.9 * chances;
            }
        }

        /// Infinity or NaN without an out, like the next one.
        public double ERA => Math.Round(EarnedRun * 9 / (double)(Outs / 3f), 2);

        /// The sum of a card's results in several matches. The team character is null if the card was in none of them.
        public static Record SumOf(ulong characterId, IEnumerable<List<Record>> matches)
        {
            var sum = new Record();
            foreach (var match in matches)
            {
                if (match.Find(record => record.TeamCharacter?.id == characterId) is not { } record) continue;
                sum.TeamCharacter = record.TeamCharacter;
                sum.AddRecordValue(record);
            }
            return sum;
        }

        public void AddRecordValue(Record other)
        {
            PlateAppearances += other.PlateAppearances;
            TotalBases += other.TotalBases;
            Hits += other.Hits;
            HomeRun += other.HomeRun;
            Rbi += other.Rbi;
            WalkedIn += other.WalkedIn;
            StruckOut += other.StruckOut;
            FourBall += other.FourBall;
            BaseSteal += other.BaseSteal;
            CaughtStealing += other.CaughtStealing;
            DoublePlay += other.DoublePlay;
            SacrificeBunt += other.SacrificeBunt;
            SacrificeFly += other.SacrificeFly;
            InningsPitched.AddRange(other.InningsPitched);
            GetOutInInnings.AddRange(other.GetOutInInnings);
            TotalBattersFaced += other.TotalBattersFaced;
            HitsAllowed += other.HitsAllowed;
            HomeRunsAllowed += other.HomeRunsAllowed;
            Strikeouts += other.Strikeouts;
            BasesOnBalls += other.BasesOnBalls;
            IntentionalWalks += other.IntentionalWalks;
            RunsAllowed += other.RunsAllowed;
            EarnedRun += other.EarnedRun;
        }

        static double Share(int part, int whole) => whole == 0 ? 0 : (double)part / whole;
    }
}
