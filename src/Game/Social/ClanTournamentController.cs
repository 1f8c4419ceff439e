/*
 * Answers false at each call, which makes ClansDay.Round null.
 */
namespace Trovano;

public sealed class ClanTournamentController
{
    public static bool IsTimeCanUpdateProgress() => false;
}
