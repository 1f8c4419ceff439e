namespace Trovano;

// The gates open, and the visitors stream in.
public sealed partial class VisitorPathManager
{
    const int VoiceEvery = 10;
    const float BeforeFirst = 0.2f, BetweenLast = 0.2f, CelebrityFollowsAfter = 1.81f;

    public Steps BoardPunters(int numberOfPunters, TourType tourType)
    {
        // Visitors who are still on board keep their carriages.
        if (!ZooManager.Instance.puntersActive) LayTheWay();
        if (Screen.IsSeen) _ = VisitorTemplates.Prepare();
        yield return Seconds(BeforeFirst);
        ZooAirshipManager.Instance.PlayConfettiPfx(true);
        yield return All(tourType switch
        {
            TourType.IAPMedium => EnterOneByOne(numberOfPunters),
            TourType.IAPLarge => EnterCelebrity(),
            _ => EnterInAStream(numberOfPunters, tourType),
        });
        ZooAirshipManager.Instance.PlayConfettiPfx(false);
        yield return NextFrame;
    }

    static bool MayEnter => ZooManager.Instance.puntersActive && GM.Instance.gameState != GameState.Transitioning;

    /// <summary>Most of them rush in together, the others follow one by one.</summary>
    Steps EnterInAStream(int count, TourType tour)
    {
        bool rushes = false;
        for (int i = 0; i < count && MayEnter; i++)
        {
            var visitor = Enter(punterPrefab, tour, enterFromShip: true, rushes);
            if (i % VoiceEvery == 0)
            {
                AudioGlobal.StartLoudPunter(visitor);
                loudPunters.Add(visitor);
            }
            rushes = i < 3 * count / 4;
            if (i >= 2 * count / 3) yield return Seconds(BetweenLast);
            // A hundred new visitors in one frame would stop the picture for half a second.
            else if (Loop.IsLate) yield return NextFrame;
        }
        AudioGlobal.StartCrowds();
    }

    Steps EnterOneByOne(int count)
    {
        for (int i = 0; i < count && MayEnter; i++)
        {
            Enter(punterPrefab, TourType.IAPMedium, enterFromShip: true);
            yield return Seconds(World.Dice.Range(0.1f, 0.4f));
        }
    }

    Steps EnterCelebrity()
    {
        Enter(bodyGuardPrefab, TourType.IAPLarge, enterFromShip: true);
        yield return Seconds(CelebrityFollowsAfter);
        Enter(celebPrefab, TourType.IAPLarge, enterFromShip: true);
        yield return Seconds(BeforeFirst);
    }
}
