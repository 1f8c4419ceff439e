namespace Engine;

/// <summary>Shows a mesh in the colours of a skin, bent by a rig if it has one.</summary>
public sealed class MeshRenderer : Component
{
    public Mesh? Mesh;

    /// <summary>A simpler one for the distance and for slow machines.</summary>
    public Mesh? FarMesh;

    public Skin? Skin;
    public Rig? Rig;

    /// <summary>The renderer's own switch: the object goes on working unseen.</summary>
    public bool Visible = true;

    public bool CastsShadow = true;

    /// <summary>Multiplies the colours.</summary>
    public Colour Tint = Colour.White;

    /// <summary>0 to 1 towards white, for hits and highlights.</summary>
    public float Flash;

    /// <summary>Below 1 it is drawn see-through.</summary>
    public float Alpha = 1;
}
