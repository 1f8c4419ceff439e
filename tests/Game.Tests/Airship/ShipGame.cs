using Game.Tests.Zoo;
using Trovano;

namespace Game.Tests.Airship;

/// <summary>A player on the deck of his airship.</summary>
public abstract class ShipGame : ZooGame
{
    protected static ZooAirshipManager Ships => ZooAirshipManager.Instance;
    protected static ZooAirshipBase Ship => Ships.GetAirship()!;
    protected static CameraTargetZoo Eye => CameraTargetZoo.Instance;

    /// <summary>The airship as it is after so many levels, with these animals on board and these pens built.</summary>
    protected static void Board(int airshipLevel, string[] animals, params ReadOnlySpan<GenusName> pens)
    {
        Grow(airshipLevel);
        Own(animals);
        foreach (var genus in pens) Owned.UpgradeGenus(genus, prepaidUpgrade: true);
        Ships.UnloadAirship();
        Frames(2);
        Ships.LoadAirship(ZooAirshipType.REGULAR, ZooTransitionReason.None);
        Ship.currentState = ZooAirshipState.INTERACTABLE;
        Eye.ResetCameraToDefaultPos();
        // New worlds come with a gift.
        EconomyManager.Instance.ClearMoney();
    }

    protected static ZooEnclosureSection Pen(GenusName genus) => Ship.GetEnclosureForAnimalMeta(Species(genus))!;

    protected static void Wait(float seconds)
    {
        for (double end = Time.Now + seconds; Time.Now < end;) Loop.Frame();
    }

    /// <summary>When each of these things happened, in seconds from now.</summary>
    protected static List<float> Times(float during, Func<int> count)
    {
        var times = new List<float>();
        double start = Time.Now;
        for (int seen = count(); Time.Now - start < during;)
        {
            Loop.Frame();
            for (; seen < count(); seen++) times.Add((float)(Time.Now - start));
        }
        return times;
    }

    /// <summary>A finger on this place of the deck.</summary>
    protected static void Tap(Vector3 place)
    {
        var at = Camera.Main!.ToScreen(place);
        Tap(new Vector2(at.X, at.Y));
    }

    protected static void TapButton(string path)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        var button = UIController.Instance.uiAnim!.Object.Find(path)!;
        Assert.True(button.Shown, path + " is not to be seen");
        button.Rect.Corners(corners);
        var at = UIController.Instance.uiCamera!.ToScreen((corners[0] + corners[2]) / 2);
        Tap(new Vector2(at.X, at.Y));
    }

    static void Tap(Vector2 at)
    {
        Input.Feed(0, at, true);
        Frames(3);
        Input.Feed(0, at, false);
        Frames(2);
    }
}
