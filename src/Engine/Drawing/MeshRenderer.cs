namespace Engine;

/// <summary>Shows a mesh in the colours of a skin. A rig, if it has one, bends it.</summary>
public sealed class MeshRenderer : Component
{
    public Mesh? Mesh;

    /// <summary>A simpler mesh (LOD) for the distance, for shadows and for slow machines.</summary>
    public Mesh? FarMesh;

    public Skin? Skin;
    public Rig? Rig;
    public Matter Matter;

    /// <summary>Hides the mesh, while the object itself goes on working.</summary>
    public bool Visible = true;

    /// <summary>Whether it is always drawn with few triangles, as if from afar, because nobody looks at it closely.</summary>
    public bool IsRough;

    public bool CastsShadow = true;

    /// <summary>Whether shadows of other things fall on it.</summary>
    public bool ReceivesShadow = true;

    /// <summary>Multiplies the colours. Values up to 2 make them lighter.</summary>
    public Colour Tint = Colour.White;

    /// <summary>Light added to what falls on it. The animal that the lasso would catch glows like that.</summary>
    public Colour Glow = Colour.Black;

    /// <summary>Turns the colours white, from 0 to 1, for hits and highlights.</summary>
    public float Flash;

    /// <summary>The opacity. Below 1 it is transparent.</summary>
    public float Alpha = 1;

    /// <summary>The mesh that was drawn last. A character who changes clothes keeps the old ones on until the new ones are built.</summary>
    internal Mesh? Worn;

    /// <summary>The box round the mesh in the pose that its rig has now, seen from elsewhere: "view" leads there from the world.</summary>
    public Bounds Posed(in Matrix4x4 view)
    {
        if (Mesh is null) return Bounds.Empty;
        var place = Object.World * view;
        if (Rig is null) return Mesh.Bounds.Through(place);
        var parts = Mesh.Joints;
        var joints = Rig.Joints;
        var seen = Bounds.Empty;
        for (int i = 0; i < parts.Length; i++)
            if (!parts[i].IsEmpty) seen = seen.With(parts[i].Through(joints[i] * place));
        return seen;
    }
}
