namespace Trovano;

// What the visitor looks like, which is drawn anew each time.
public sealed partial class Punter
{
    const float Hasty = 1.5f;

    void Dress(TourType tourType)
    {
        helmet?.On = Helmet.IsWornOn(ZooAirshipManager.Instance.lastAirshipLoaded);
        switch (tourType)
        {
            case TourType.OpenBusiness:
                bool isKid = World.Dice.Chance(0.5f);
                Wear(isKid ? kidArray : adultArray, isKid ? Stroll.Skip : Stroll.Walk, isKid ? Hasty : 1, photographs: false);
                break;
            case TourType.IAPSmall: Wear(segwayArray, Stroll.Segway, Hasty, photographs: true); break;
            case TourType.IAPMedium: Wear(execArray, Stroll.Walk, 1, photographs: true); break;
            // The celebrity and his guard always look the same.
            default: isAdultSpeedMult = 1; break;
        }
    }

    /// <summary>Hides the visitor while he stands close in front of the camera and the player looks at an animal. Otherwise his hat would cover it.</summary>
    void StandOutOfTheWay(ZooAirshipBase ship)
    {
        const float near = 0.6f;
        bool isInTheWay = (ship.selectedBabyAnimal.Live?.Object ?? ship.selectedAdultAnimal.Live?.Object) is { } seen && Camera.Main is { } eye
            && Vector3.Distance(eye.Position, Position) < near * Vector3.Distance(eye.Position, seen.Position);
        modelObject?.Get<MeshRenderer>()?.Enabled = !isInTheWay;
        helmet?.On = !isInTheWay && Helmet.IsWornOn(ship.airshipType);
    }

    void Wear(string[] people, Stroll stroll, float haste, bool photographs)
    {
        isAdultSpeedMult = haste;
        if (modelObject?.Get<MeshRenderer>() is { } body && people.Length > 0) PeopleLook.Dress(body, World.Dice.Pick(people));
        moves?.Controller = VisitorTemplates.MovesOf(stroll);
        cameraPFX?.Object.On = photographs;
    }
}
