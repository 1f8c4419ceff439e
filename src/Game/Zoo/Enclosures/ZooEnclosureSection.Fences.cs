namespace Trovano;

public partial class ZooEnclosureSection
{
    /// <summary>The pieces of the fence, one for each side of the pen, two for a long side.</summary>
    public GameObject?[] fences = [];

    /// <summary>If set, this fence stands here in place of the ship's fences, which grow with the level.</summary>
    public GameObject? ownFence;

    static readonly (Vector3 Place, float Yaw)[]
        small = [(new(0, 0, 0), -90), (new(10, 0, 10), 0), (new(20, 0, 0), 90), (new(10, 0, -10), 180)],
        big = [(new(0, 0, 0), -90), (new(10, 0, 10), 0), (new(30, 0, 10), 0), (new(40, 0, 0), 90), (new(30, 0, -10), 180), (new(10, 0, -10), 180)];

    public virtual void SpawnFences(int fenceLevel)
    {
        var places = isBig ? big : small;
        for (int i = 0; i < places.Length; i++) SpawnFence(i, fenceLevel, places[i].Place, places[i].Yaw);
        ChooseMiddleFence();
    }

    protected void SpawnFence(int slot, int fenceLevel, Vector3 place, float yaw)
    {
        if (slot >= fences.Length || ZooAirshipManager.Instance.GetAirship() is not { fencePrefabs: { Length: > 0 } prefabs }) return;
        RemoveFence(slot);
        var decoration = IsBuilt && IsDecorated ? DecorationManager.Instance.GetCurrentEquipedDecorationFencePrafeb(areaNameEnum, LooksLike) : null;
        if ((decoration ?? ownFence ?? prefabs[Math.Clamp(fenceLevel, 0, prefabs.Length - 1)]) is not { } template) return;
        var piece = template.Copy(parent: Object);
        (piece.LocalPosition, piece.LocalEuler) = (place, new(0, yaw, 0));
        fences[slot] = piece;
    }

    public virtual void DestroyFences()
    {
        for (int i = 0; i < fences.Length; i++) RemoveFence(i);
    }

    void RemoveFence(int slot)
    {
        if (slot >= fences.Length) return;
        fences[slot].Live?.Destroy();
        fences[slot] = null;
    }

    /// <summary>Two neighbours share a line, where only the better fence may stand.</summary>
    void ChooseMiddleFence()
    {
        if (adjacentEnclosure.Live is not { } other || !fences[SharedSlot].Alive || !other.fences[other.SharedSlot].Alive) return;
        if (!IsBuilt && !other.IsBuilt) (isRightEnclosure ? this : other).RemoveFence(0);
        else if (IsBuilt && Level >= other.Level) other.RemoveFence(other.SharedSlot);
        else RemoveFence(SharedSlot);
    }

    int SharedSlot => isRightEnclosure ? 0 : 2;
}
