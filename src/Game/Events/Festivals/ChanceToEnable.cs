namespace Trovano;

/// <summary>
/// A sleigh that some animals pull on the map of the Christmas festival. It hangs on an object of its own that is always on, so that
/// the animal may get a sleigh in any ride.
/// </summary>
public sealed class ChanceToEnable : Component
{
    const float NoneBeforeMetres = 50, Behind = 1.9f, FlightSeconds = 1.6f;
    const int Types = 3;

    /// <summary>Whether the animal pulls a sleigh in this ride, and whether the rider has taken the presents.</summary>
    public bool wasEnabled, captured;

    /// <summary>Set by a revive, so that the new animal pulls the sleigh of the fallen one.</summary>
    public bool forceEnabled;

    /// <summary>Which sleigh it is, from 0. It carries one present more than this number.</summary>
    public int sleighType;

    GameObject?[] sleighs = [];

    public static ChanceToEnable HangOn(Animal animal)
    {
        if (animal.Object.GetInChildren<ChanceToEnable>(hidden: true) is { } known) return known;
        var bounds = animal.Object.GetInChildren<MeshRenderer>(hidden: true)?.Mesh?.Bounds ?? default;
        var holder = animal.Object.Add(new GameObject("sleighHolder") { LocalPosition = new(0, 0, bounds.Min.Z - Behind) }).Add<ChanceToEnable>();
        animal.subRenderers.AddRange(holder.Object.All<MeshRenderer>(hidden: true));
        return holder;
    }

    public override void OnCreate() => sleighs = [.. Enumerable.Range(1, Types).Select(presents =>
    {
        var sleigh = Scenery.Build(ThemePlan.Place, ThemePlan.Zone, $"sleigh{presents}");
        sleigh.On = false;
        return Object.Add(sleigh);
    })];

    public void Trigger()
    {
        wasEnabled = captured = false;
        if (SpecialEventManager.Instance.GetEvent<SpecialEvent_Christmas2>() is { } festival && festival.IsThemeActive() && Position.Z >= NoneBeforeMetres)
        {
            if (forceEnabled) wasEnabled = true;
            // The smaller of two draws, because a full sleigh should be a rare find.
            else if (wasEnabled = festival.DrawSleigh(Position.Z)) sleighType = Math.Min(World.Dice.Range(0, Types), World.Dice.Range(0, Types));
        }
        forceEnabled = false;
        Show();
    }

    void Show()
    {
        StopRoutines();
        for (int i = 0; i < sleighs.Length; i++)
        {
            sleighs[i]!.On = wasEnabled && !captured && i == sleighType;
            (sleighs[i]!.LocalPosition, sleighs[i]!.LocalRotation) = (default, Quaternion.Identity);
        }
    }

    /// <summary>Gives the number of presents to the rider, and lets the sleigh fly off.</summary>
    public int Take()
    {
        captured = true;
        Run(FlyOff(sleighs[sleighType]!));
        return sleighType + 1;
    }

    Steps FlyOff(GameObject sleigh)
    {
        const float up = 14, ahead = 30;
        for (float time = 0; time < FlightSeconds; time += Time.Step)
        {
            float part = time / FlightSeconds;
            (sleigh.LocalPosition, sleigh.LocalEuler) = (new(0, up * part * part, ahead * part * part), new(-35 * part, 0, 0));
            yield return NextFrame;
        }
        sleigh.On = false;
    }
}
