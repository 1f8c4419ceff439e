namespace Trovano;

/// <summary>The way from "Play" to the first second of a ride, as a series of pictures.</summary>
sealed class CannonScenes : GameScenes
{
    const float Apart = 0.16f;
    const int Count = 24;

    [Scene] void OffTheAirship() => ShootOff(ZooAirshipType.REGULAR);
    [Scene] void OffTheRocket() => ShootOff(ZooAirshipType.SPACE);

    void ShootOff(ZooAirshipType ship)
    {
        const float atTheLatest = 60, aLook = 0.6f;
        if (ship == ZooAirshipType.REGULAR) OpenZoo(6, skins: 1);
        else OpenZoo(ship, firstShip: 20, [3, 2], skins: 1);
        OnBoard(ship, (aLook, () =>
        {
            GM.Instance.TransitionZooToGame();
            Seconds = (float)Time.Real + (Count - 1) * Apart;
        }));
        Moments = (Count, Apart);
        Seconds = atTheLatest;
    }
}
