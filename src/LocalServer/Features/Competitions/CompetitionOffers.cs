namespace Quorvin.LocalServer;

/// The possible next opponents in the tournament: nearby schools, others for money, or the one that was chosen.
sealed class CompetitionOffers : Feature
{
    public CompetitionOffers()
    {
        Get("/competitions/{0}/matches", c => Open(c).Offer());
        Put("/competitions/{0}/matches/rematch", c => Open(c).OfferOthers());
        Patch("/competitions/{0}/matches", c => Open(c).Fix());
    }

    static OfferBook Open(Call c)
    {
        var book = new CompetitionBook(c);
        return new(c, book, book.Playing(c.Number(0)));
    }
}
