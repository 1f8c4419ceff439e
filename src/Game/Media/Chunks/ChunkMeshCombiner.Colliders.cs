namespace Trovano;

public sealed partial class ChunkMeshCombiner
{
    /// <summary>Tags of parts that are always kept, or always left out.</summary>
    public const string KeptTag = "DontDestroyInMerge", DroppedTag = "DestroyInMerge";

    readonly List<GameObject> kept = [];

    void KeepBehaviour(GameObject builtChunk, GameObject combined)
    {
        var group = combined.Add(new GameObject(CollidersName));
        kept.Clear();
        Gather(builtChunk);
        foreach (var source in kept)
        {
            var copy = CopyOf(source, group);
            LeaveOut(source, copy);
            if (Strip(copy)) StripBelow(copy);
        }
    }

    GameObject CopyOf(GameObject source, GameObject group)
    {
        var copy = source.Copy(parent: group);
        (copy.Name, copy.LocalPosition, copy.LocalRotation, copy.LocalScale) = (source.Name, source.Position - Position, source.Rotation, source.LossyScale);
        return copy;
    }

    /// <summary>Collects the parts to keep, children before their parents, each once.</summary>
    void Gather(GameObject part)
    {
        foreach (var child in part.Children) Gather(child);
        if (part.Tag != DroppedTag && (part.Tag == KeptTag || part.Get<Collider>() is not null)) kept.Add(part);
    }

    /// <summary>Removes some parts from a copy: those that are kept by themselves, which would be there twice, and those that are to be left out.</summary>
    void LeaveOut(GameObject source, GameObject copy)
    {
        for (int i = source.ChildCount - 1; i >= 0; i--)
        {
            var child = source.Child(i);
            if (kept.Contains(child) || child.Tag == DroppedTag) copy.Child(i).DestroyNow();
            else LeaveOut(child, copy.Child(i));
        }
    }

    void StripBelow(GameObject part)
    {
        for (int i = part.ChildCount - 1; i >= 0; i--)
            if (Strip(part.Child(i))) StripBelow(part.Child(i));
    }

    /// <summary>Removes the meshes of a part, because the joined ones contain them. If nothing else is left the whole part is removed.</summary>
    static bool Strip(GameObject part)
    {
        while (part.Get<MeshRenderer>() is { Rig: null } renderer) renderer.DestroyNow();
        if (part.Get<Component>() is not null) return true;
        part.DestroyNow();
        return false;
    }
}
