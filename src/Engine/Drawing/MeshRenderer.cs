namespace Engine;

/// <summary>Shows a mesh in the colours of a skin, bent by a rig if it has one.</summary>
public sealed class MeshRenderer : Component
{
    public Mesh? Mesh;

    /// <summary>A simpler one for the distance, for shadows and for slow machines.</summary>
    public Mesh? FarMesh;

    public Skin? Skin;
    public Rig? Rig;
    public Matter Matter;

    /// <summary>The renderer's own switch: the object goes on working unseen.</summary>
    public bool Visible = true;

    /// <summary>Nobody looks at it closely: it is drawn with as few triangles as from afar.</summary>
    public bool IsRough;

    public bool CastsShadow = true;

    /// <summary>Whether the shadows of others fall on it.</summary>
    public bool ReceivesShadow = true;

    /// <summary>Multiplies the colours; up to 2, which makes them lighter.</summary>
    public Colour Tint = Colour.White;

    /// <summary>Light of its own, added to what falls on it: the animal that a lasso would catch glows.</summary>
    public Colour Glow = Colour.Black;

    /// <summary>0 to 1 towards white, for hits and highlights.</summary>
    public float Flash;

    /// <summary>Below 1 it can be seen through.</summary>
    public float Alpha = 1;

    /// <summary>What somebody with joints was drawn with last. Who changes his clothes keeps the old ones on until the new ones are made.</summary>
    internal Mesh? Worn;
}
