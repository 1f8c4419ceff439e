/*
 * Leads the bot to the seasons page and through it. IsDue decides whether the errand applies, and
 * Way then lists the controls it would like to touch, with weights, for the first season not yet
 * won. Both read the live event through Event, so they follow tokens and wins as these change.
 */
namespace Trovano;

/// <summary>Every other ride of the bot goes to the next season, until it has found enough tokens for the animal there.</summary>
sealed class RideTheSeasons : Errand
{
    static NewUserSaleSpecialEvent_SeasonEvent? Event => SpecialEventManager.Existing?.GetEvent<NewUserSaleSpecialEvent_SeasonEvent>();

    [Reported] static int SeasonTokens => Event is { } seasons ? Enumerable.Range(0, seasons.Seasons.Count).Sum(season => seasons.TokensOf(season).Value) : 0;

    /// <summary>
    /// The default is -1 because 0 is a valid season. IsDue must rule out -1 before Way uses it as
    /// an index.
    /// </summary>
    static int Next => Event is { } seasons ? Enumerable.Range(0, seasons.Seasons.Count).FirstOrDefault(season => !seasons.IsWon(season), -1) : -1;

    public override int Urgency => 40;
    /// <summary>
    /// An odd TotalGameCount makes the errand due; with an even one, ThingsToTake must be above 0.
    /// </summary>
    public override bool IsDue => GM.Instance.gameState == GameState.Zoo && Event?.IsEventUnlocked() == true && Next >= 0
        && (GM.Instance.TotalGameCount % 2 == 1 || Event.ThingsToTake > 0);

    public override Wish[] Way
    {
        get
        {
            var (seasons, next) = (Event!, Next);
            var season = seasons.Seasons[next];
            return
            [
                new($"Season{next}/Exchange", seasons.TokensOf(next).Value >= season.Cost ? 95 : 0), new(season.Name, 90), new("Footer/Start", 80),
                new($"HubWhile/SpecialEvent_{seasons.eventId}", 55), new("RightPanel/More", 25),
            ];
        }
    }
}
