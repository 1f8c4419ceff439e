namespace Trovano;

/// <summary>What a mesh is painted with. Parts with the same paint can be joined.</summary>
readonly record struct PaintKey(Skin Skin, Matter Matter)
{
    public static PaintKey Of(MeshRenderer renderer) => new(renderer.Skin ?? Skin.Plain, renderer.Matter);
}
