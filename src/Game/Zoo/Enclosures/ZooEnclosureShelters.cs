namespace Trovano;

/// <summary>The homes of a pen. Only the one for its level is shown.</summary>
public sealed class ZooEnclosureShelters : Component
{
    const float ShelterYaw = 240;

    public GameObject?[] shelters = [];

    /// <summary>The home that the player chose as a decoration. It stands in place of the others.</summary>
    public GameObject? tempHome;

    /// <summary>If true, the homes keep the direction in which they were built.</summary>
    public bool preventRotation;

    public int Count => shelters.Length;

    public override void OnStart() => Run(SetUp());

    Steps SetUp()
    {
        while (ZooAirshipManager.Instance.GetAirship() is null) yield return NextFrame;
        var pops = ZooAirshipManager.Instance.GetAirship()!.zooItemUpgradeAnimController;
        foreach (var shelter in shelters)
        {
            if (shelter is null) continue;
            SetUp(shelter, pops);
        }
        // Animals walk round the home, whatever it looks like.
        Object.Add<Collider>(static c => c.Size = new(4));
        Object.Layer = Layers.Obstacle;
        if (!preventRotation) Helper2D.SetEulerY(Object, 0);
    }

    void SetUp(GameObject shelter, AnimatorController? pops)
    {
        if (shelter.Get<Animator>() is null) shelter.Add<Animator>(a => (a.Controller, a.Enabled) = (pops, false));
        if (!preventRotation) shelter.LocalEuler = new(0, ShelterYaw, 0);
    }

    /// <summary>Shows the home that the player chose as a decoration. With the default decoration the pen's own home comes back.</summary>
    public GameObject? ShowShelterForChristmas(AnimalMeta? species, DecorationData decoration, int level, string path)
    {
        tempHome.Live?.DestroyNow();
        tempHome = null;
        if (decoration.IsDefault() || species?.enclosureBuilt.Value != true || Resources.Template(path) is not { } template) return ShowShelterForLevel(level);
        foreach (var shelter in shelters) shelter?.On = false;
        tempHome = template.Copy(parent: Object);
        SetUp(tempHome, ZooAirshipManager.Instance.GetAirship()?.zooItemUpgradeAnimController);
        return tempHome;
    }

    public GameObject? ShowShelterForLevel(int level)
    {
        if (Count == 0) return null;
        var chosen = shelters[Math.Clamp(level, 0, Count - 1)];
        foreach (var shelter in shelters) shelter?.On = shelter == chosen;
        return chosen;
    }

    public GameObject? GetShelterAtIdx(int idx) => Count == 0 ? null : shelters[Math.Clamp(idx, 0, Count - 1)];
}
