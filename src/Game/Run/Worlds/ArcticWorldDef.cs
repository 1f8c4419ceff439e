namespace Trovano;

/// <summary>The arctic world. When a piece is laid again, its broken ice is shown whole.</summary>
public sealed class ArcticWorldDef : WorldDef
{
    public Skin? iceMaterial;

    readonly List<MeshRenderer> renderers = [];

    public override void OnChunkSpawned(GameObject chunk)
    {
        renderers.Clear();
        chunk.GetAll(renderers, hidden: true);
        foreach (var renderer in renderers)
            if ((iceMaterial is not null && renderer.Skin == iceMaterial) || renderer.Get<Ice>() is not null) renderer.Object.On = true;
    }
}
