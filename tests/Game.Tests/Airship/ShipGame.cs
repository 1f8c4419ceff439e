using Game.Tests.Zoo;
using Trovano;

namespace Game.Tests.Airship;

/// <summary>Tests with a player on the deck of his airship.</summary>
public abstract class ShipGame : ZooGame
{
    protected static ZooAirshipManager Ships => ZooAirshipManager.Instance;
    protected static ZooAirshipBase Ship => Ships.GetAirship()!;
    protected static CameraTargetZoo Eye => CameraTargetZoo.Instance;

    /// <summary>Prepares the ship with this level, these animals on board and these pens built.</summary>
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
        // New worlds come with a gift of coins, which these tests don't need.
        EconomyManager.Instance.ClearMoney();
    }

    protected static ZooEnclosureSection Pen(GenusName genus) => Ship.GetEnclosureForAnimalMeta(Species(genus))!;

    /// <summary>The species of the first world that have a place on the ship, in the order of their places.</summary>
    protected static IEnumerable<AnimalMeta> SpeciesWithASlot() => AnimalManager.Instance.GetAnimalsMeta()
        .Where(static species => species.area == Area.Savannah && species.hasZooSlot.Value).OrderBy(static species => species.zooSlot);

    protected static List<ZooEnclosureSection> Chain() => [.. Ship.PenChain];

    /// <summary>The same pens as <see cref="Chain"/>, but found from the last one backwards.</summary>
    protected static List<ZooEnclosureSection> ChainFromItsEnd()
    {
        var chain = new List<ZooEnclosureSection>();
        for (var pen = Ship.LastEnclosure; pen is not null; pen = pen.Prev) chain.Insert(0, pen);
        return chain;
    }

    protected static void Wait(float seconds)
    {
        for (double end = Time.Now + seconds; Time.Now < end;) Loop.Frame();
    }

    /// <summary>The times at which the count rose, in seconds from now.</summary>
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

    /// <summary>Touches this place of the deck.</summary>
    protected static void Tap(Vector3 place) => Tap(Camera.Main!.ToScreen(place).AsVector2());
}
